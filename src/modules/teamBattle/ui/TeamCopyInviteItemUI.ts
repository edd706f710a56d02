/*
 * Lays out one row of the invite list, typed for an Invitable: head, name, fighting power and an
 * invite button, with the values left for the extending code to fill in.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Invitable } from "../messages";
import { teamRow, teamText } from "./teamParts";

/**
 * The ground is 104 high in a cell of 106, which leaves a thin gap between rows on top of the
 * list's own spacing.
 */
export class TeamCopyInviteItemUI extends layout(ItemRender<Invitable>, { width: 554, height: 106 }, [
  { ...teamRow, width: 554, height: 104 },
  { type: CompHead, var: "compHead", x: 16, y: 10, scaleX: 0.75, scaleY: 0.75 },
  { ...teamText, var: "nameTxt", x: 114, y: 34, width: 160, color: "#ffffff" },
  { ...teamText, var: "fightTxt", x: 280, y: 34, width: 120, color: "#ffd592" },
  { ...goldButton, var: "btn", label: "邀请", langCode: 1027001, x: 408, y: 20, width: 130, height: 62 },
]) {}
