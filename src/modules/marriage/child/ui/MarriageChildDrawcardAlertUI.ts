/*
 * Lays out a dialog with two ways of drawing side by side, each with a picture, a name, a cost
 * with its icon, a button and a red dot. What both columns have in common sits in shared
 * fragments, and each entry adds its own x, counted from the left edge of its column. There is no
 * behaviour here: the parts are only exposed under their var names.
 */
import { layout } from "../../../../engine/layout/layout";
import {
  dialogClose,
  dialogFrame,
  dialogHint,
  dialogTitle,
  goldButton,
  jadeButton,
} from "../../../common/ui/dialogParts";
import { redDot } from "../../../common/ui/panelParts";
import { BaseDialog } from "../../../core/BaseDialog";
import { plateText } from "../../../ride/ui/pageParts";

/**
 * Left edges of the columns. Each column is 292 wide, so the left one ends at 332, 16 before the
 * right one, which ends at 640 and leaves a margin of 40 like the left.
 */
const [LEFT, RIGHT] = [40, 348];
const pool = { type: "Image", y: 92, width: 292, height: 440 } as const;
const name = {
  ...plateText,
  y: 100,
  width: 292,
  height: 44,
  fontSize: 28,
  color: "#ffe9b8",
  stroke: 4,
  strokeColor: "#2a1608",
} as const;
const icon = { type: "Image", y: 546, width: 50, height: 50, mouseEnabled: true } as const;
const cost = { type: "Text", y: 556, width: 130, fontSize: 26, bold: true, stroke: 3, strokeColor: "#14100c" } as const;

export class MarriageChildDrawcardAlertUI extends layout(BaseDialog, { width: 680, height: 720 }, [
  { ...dialogFrame, width: 680, height: 720 },
  { ...dialogTitle, text: "送子", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 34, y: 20, width: 48, height: 48 },
  { ...pool, skin: "marriageChild/img_lianchi.jpg", x: LEFT },
  { ...pool, skin: "marriageChild/img_qilin.jpg", x: RIGHT },
  { ...name, var: "nameTxt1", x: LEFT },
  { ...name, var: "nameTxt2", x: RIGHT },
  { ...icon, var: "iconCost1", x: LEFT + 74 },
  { ...icon, var: "iconCost2", x: RIGHT + 74 },
  { ...cost, var: "txtCost1", x: LEFT + 134 },
  { ...cost, var: "txtCost2", x: RIGHT + 134 },
  { ...jadeButton, var: "btnDraw1", x: LEFT + 46, y: 610, label: "许愿" },
  { ...goldButton, var: "btnDraw2", x: RIGHT + 46, y: 610, label: "祈请" },
  { ...redDot, var: "dot1", x: LEFT + 232, y: 604 },
  { ...redDot, var: "dot2", x: RIGHT + 232, y: 604 },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 742, width: 400 },
]) {}
