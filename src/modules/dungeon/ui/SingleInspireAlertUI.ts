/*
 * Lays out a dialog for a single way to pay: the current state on top, two rows of caption and
 * value, the button, and two check boxes at the bottom. The captions are aligned right and end at
 * x 280, while the values start from 292, so the rows meet at a common gap. The hint at y 440 lies
 * below the frame, which is 420 high.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const line = { type: "Text", width: 598, align: "center", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Shared by both check boxes, which add only their name, label and x.
 */
const tick = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  width: 36,
  height: 36,
  labelSize: 22,
  labelColors: "#b8bfc9",
} as const;

export class SingleInspireAlertUI extends layout(BaseDialog, { width: 598, height: 420 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "鼓舞", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { ...line, var: "curInspireTxt", y: 108, fontSize: 28, color: "#ffd592" },
  { ...line, text: "鼓舞上限", x: 150, y: 168, width: 130, align: "right" },
  { type: "Image", var: "coinImg", skin: "common/icon_tongyong_1.png", x: 292, y: 158, width: 46, height: 46 },
  { ...line, var: "coinTxt", x: 344, y: 168, width: 110, align: "left", color: "#ffffff" },
  { ...line, text: "剩余次数", x: 150, y: 214, width: 130, align: "right" },
  { ...line, var: "coinNum", x: 294, y: 214, width: 130, align: "left" },
  { ...goldButton, var: "inspireBtn", label: "鼓舞", x: 199, y: 258 },
  { ...tick, var: "autoBtn", label: "自动鼓舞", x: 96, y: 356 },
  { ...tick, var: "autoSpire", label: "单人副本自动鼓舞", x: 300, y: 356 },
  { ...dialogHint, x: 99, y: 440, width: 400 },
]) {}
