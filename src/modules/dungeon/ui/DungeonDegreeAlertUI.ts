/*
 * Lays out the dialog that compares two degrees of difficulty: the current one at the left, the
 * next at the right, with an arrow between them. Both columns are built from the same text and
 * star styles, and a condition and a description stand below.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const label = { type: "Text", width: 260, align: "center", fontSize: 24, color: "#b8bfc9" } as const;
const name = { ...label, fontSize: 30, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Three stars at offsets 37, 102 and 167 end at 167 + 56 = 223, which leaves 37 on both sides of a
 * column 260 wide.
 */
const star = { type: "Image", skin: "lilian/icon_shilian_nandu2.png", y: 212, width: 56, height: 56 } as const;
const [LEFT, RIGHT] = [54, 354];

/**
 * Keys after a spread replace those of the style, so conTxt is 580 wide, not 260. The hint at y
 * 630 lies below the dialog's height of 609.
 */
export class DungeonDegreeAlertUI extends layout(BaseDialog, { width: 668, height: 609 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "难度", x: 134, width: 400 },
  { ...dialogClose, x: 622, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 34,
    y: 98,
    width: 600,
    height: 248,
  },
  { ...label, text: "当前难度", x: LEFT, y: 122 },
  { ...name, var: "curDegreeTxt", x: LEFT, y: 160 },
  { ...star, var: "curStar1", x: LEFT + 37 },
  { ...star, var: "curStar2", x: LEFT + 102 },
  { ...star, var: "curStar3", x: LEFT + 167 },
  { type: "Image", skin: "common/icon_zongzi_jiantougreen.png", x: 352, y: 184, width: 36, height: 36, rotation: 90 },
  { ...label, var: "nextTxt", text: "下一难度", x: RIGHT, y: 122 },
  { ...name, var: "nextDegreeTxt", x: RIGHT, y: 160 },
  { ...star, var: "nextStar1", x: RIGHT + 37 },
  { ...star, var: "nextStar2", x: RIGHT + 102 },
  { ...star, var: "nextStar3", x: RIGHT + 167 },
  { ...label, var: "conTxt", x: 44, y: 296, width: 580, fontSize: 22, color: "#ffd592" },
  { type: "HTMLDivElement", var: "descTxt", x: 54, y: 376, width: 560, height: 190 },
  { ...dialogHint, var: "tipTxt", text: "点击空白处退出", x: 134, y: 630, width: 400 },
]) {}
