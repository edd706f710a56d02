/*
 * Lays out the deposit dialog: a text for what is held, a number input between its step buttons,
 * and the button that confirms. The input takes digits only, so neither a sign nor a decimal point
 * can be typed.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const step = {
  type: "Button",
  skin: "common/btn_common_xiaolv.png",
  y: 264,
  width: 76,
  height: 44,
  labelSize: 24,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;

/**
 * The step row is even about the middle: it starts at 62 and ends at 502 + 76 = 578, which is 62
 * short of 640. The hint at y 482 lies below the 460 high frame.
 */
export class VIRUZStoreAlertUI extends layout(BaseDialog, { width: 640, height: 460 }, [
  { ...dialogFrame, width: 640, height: 460 },
  { ...dialogTitle, text: "存入", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "HTMLDivElement", var: "infoTxt", x: 60, y: 120, width: 520, height: 110, mouseEnabled: false },
  { ...step, var: "minusTenBtn", x: 62, label: "-10" },
  { ...step, var: "minusBtn", x: 146, label: "-1" },
  { type: "Image", skin: "common/tips_common_bg3.png", x: 240, y: 258, width: 160, height: 56 },
  {
    type: "TextInput",
    var: "numInput",
    x: 240,
    y: 258,
    width: 160,
    height: 56,
    fontSize: 28,
    align: "center",
    valign: "middle",
    color: "#ffffff",
    restrict: "0-9",
  },
  { ...step, var: "addBtn", x: 418, label: "+1" },
  { ...step, var: "addTenBtn", x: 502, label: "+10" },
  { ...goldButton, var: "okBtn", label: "存入", x: 210, y: 352, width: 220 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 482, width: 400 },
]) {}
