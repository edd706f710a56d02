/*
 * Lays out a row of the invitation dialog, typed for an Invitable, with head, name, power, a count
 * and the invite button.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Invitable } from "../messages";
import { teamRow, teamText } from "./teamParts";

/**
 * Common left edge and width of the row's texts; txtNum overrides both to stand to the right of
 * its label.
 */
const line = { ...teamText, x: 156, width: 240 } as const;

/**
 * btn1 and labTips share x 440 and width 152, since one says "invite" and the other "already
 * invited". Neither is declared hidden, so the extending code has to choose between them.
 */
export class TeamInviteItemUI extends layout(ItemRender<Invitable>, { width: 612, height: 148 }, [
  { ...teamRow, width: 612, height: 148 },
  { type: CompHead, var: "compHead", x: 20, y: 16 },
  { ...line, var: "nameTxt", y: 16, bold: true, color: "#ffffff" },
  { ...line, var: "fightTxt", y: 56, fontSize: 22, color: "#ffd592" },
  { ...line, var: "labTimes", text: "副本次数：", langCode: 1030001, y: 94, width: 110, fontSize: 20 },
  { ...line, var: "txtNum", x: 260, y: 94, width: 60, fontSize: 20, color: "#ffffff" },
  { ...goldButton, var: "btn1", label: "邀请", langCode: 1030002, x: 440, y: 38, width: 152, height: 68 },
  { ...teamText, var: "labTips", text: "已邀请", langCode: 1030003, x: 440, y: 56, width: 152, align: "center" },
  { type: "HTMLDivElement", var: "htmlContent", visible: false },
]) {}
