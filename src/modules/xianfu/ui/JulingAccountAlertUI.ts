/*
 * Lays out a dialog that accounts for what a building has yielded: its picture, the money held,
 * the time worked and three yield columns above a collect button. The columns come from one table,
 * while the icons and amounts are left blank for other code to fill by var name.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { field, strong, text } from "./dialogTexts";

const YIELD = [
  [0, "基础产出"],
  [1, "额外加成"],
  [2, "累计产出"],
] as const;

/**
 * The hint at y 640 runs across the button that starts at y 620, and neither is hidden here, so
 * the code that fills the dialog has to choose between them. The exit hint at y 780 lies below the
 * 760 high frame.
 */
export class JulingAccountAlertUI extends layout(BaseDialog, { width: 620, height: 760 }, [
  { ...dialogFrame, width: 620, height: 760 },
  { ...dialogTitle, x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  { type: "Image", var: "buildImg", x: 150, y: 92, width: 320, height: 274 },
  { type: "Image", skin: "common/tips_common_bg3.png", x: 424, y: 96, width: 164, height: 44 },
  { type: "Image", var: "moneyImg", x: 430, y: 98, width: 40, height: 40 },
  { ...strong, var: "moneyTxt", x: 474, y: 105, width: 110, fontSize: 22 },
  { ...strong, var: "continueTimeTxt", y: 374, width: 620, align: "center", color: "#ffd592" },
  { ...field, x: 32, y: 418, width: 556, height: 176 },
  ...YIELD.flatMap(([i, label]) => {
    // Columns start at 48, 224 and 400; at 168 wide they leave gaps of 8.
    const x = 48 + i * 176;
    return [
      { type: "Image", skin: "pankou/img_pk_chanchu.png", x, y: 434, width: 168, height: 100 },
      { ...text, text: label, x, y: 440, width: 168, align: "center", fontSize: 21, color: "#ffd592" },
      { type: "Image", var: `IconImg_${i}`, x: x + 10, y: 474, width: 46, height: 46 },
      { ...strong, var: `valueTxt_${i}`, x: x + 60, y: 484, width: 104 },
    ] as const;
  }),
  { ...text, var: "typeTxt", x: 176, y: 550, width: 60, align: "right", fontSize: 22 },
  { ...text, text: "最长可持续", x: 240, y: 550, fontSize: 22 },
  { ...strong, var: "timeTxt", x: 356, y: 550, fontSize: 22 },
  { ...strong, var: "hintTxt", y: 640, width: 620, align: "center", color: "#ff7462" },
  { ...goldButton, var: "getBtn", label: "领取收益", x: 200, y: 620, width: 220 },
  { ...dialogHint, var: "backTxt", text: "点击空白处退出", x: 110, y: 780, width: 400 },
]) {}
