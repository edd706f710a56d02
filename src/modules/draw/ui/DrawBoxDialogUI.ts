/*
 * Lays out the dialog that previews what a box holds and offers to open it. The layout only sets
 * places and looks; the class that extends it fills the title, the list, and the picture and text
 * above the button through the names given as var.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The list area leaves 44 on both sides of the 640 wide frame (44 + 552 + 44). The hint at y 820
 * lies below the frame, which ends at 800.
 */
export class DrawBoxDialogUI extends layout(BaseDialog, { width: 640, height: 800 }, [
  { ...dialogFrame, width: 640, height: 800 },
  { ...dialogTitle, var: "nameBox", x: 120, width: 400 },
  { type: "Image", skin: "draw/img_xunfang_baoxiang.png", x: 220, y: 84, width: 200, height: 200 },
  {
    type: "Text",
    text: "奖励预览",
    x: 120,
    y: 292,
    width: 400,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { type: "Box", var: "listBox", x: 44, y: 336, width: 552, height: 300 },
  { type: "Image", var: "openImg", x: 248, y: 650, width: 40, height: 40 },
  { type: "Text", var: "openTex", x: 296, y: 654, width: 200, height: 34, valign: "middle", fontSize: 24, bold: true },
  { ...goldButton, var: "openBtn", label: "一键开启", x: 220, y: 700 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 820, width: 400 },
]) {}
