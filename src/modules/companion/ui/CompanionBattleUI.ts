/*
 * Lays out a dialog of three equal rows, in which a standing companion is set beside a better one.
 * A row runs from the first head over an arrow to the second head, then to a button with a red
 * dot. bestTxt spans x 180 to 546, the same ground as the arrow, the second head and the button,
 * so code that fills a row has to show either the text or those parts.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseView } from "../../core/BaseView";
import { PartnerHead } from "../PartnerHead";
import { outlined } from "./pageParts";

/**
 * The dialog below steps its rows by 188, which leaves 12 between them; a change of HEIGHT needs
 * new y values there.
 */
const [WIDTH, HEIGHT] = [570, 176];
/**
 * Each use adds its own var and x. At x 17 the middle is 17 + 75 = 92, the same as for a head 136
 * wide at x 24.
 */
const name = {
  ...outlined,
  type: "Text",
  y: 140,
  width: 150,
  align: "center",
  fontSize: 20,
  color: "#ffffff",
} as const;

/** A position: who stands there, and who should. */
export class BattleRowUI extends layout(BaseView, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
  { type: PartnerHead, var: "standing", x: 24, y: 2 },
  { ...name, var: "standingTxt", x: 17 },
  { type: "Image", var: "arrowImg", skin: "common/icon_common_jiantou.png", x: 172, y: 52, width: 44, height: 44 },
  { type: PartnerHead, var: "better", x: 226, y: 2 },
  { ...name, var: "betterTxt", x: 219 },
  {
    ...outlined,
    type: "Text",
    var: "bestTxt",
    text: "已是最佳人选",
    x: 180,
    y: 60,
    width: 366,
    align: "center",
    fontSize: 24,
    color: "#b8bfc9",
  },
  { ...goldButton, var: "goBtn", x: 382, y: 52, width: 166, height: 66, label: "上阵" },
  { ...redDot, var: "dotImg", x: 530, y: 44, visible: true },
]) {}

export class CompanionBattleUI extends layout(BaseDialog, { width: 640, height: 680 }, [
  { ...dialogFrame, width: 640, height: 680 },
  { ...dialogTitle, text: "上阵", x: 120, width: 400 },
  { ...dialogClose, x: 596, y: -10 },
  { type: BattleRowUI, var: "row1", x: 35, y: 88 },
  { type: BattleRowUI, var: "row2", x: 35, y: 276 },
  { type: BattleRowUI, var: "row3", x: 35, y: 464 },
  { ...dialogHint, x: 120, y: 700, width: 400 },
]) {}
