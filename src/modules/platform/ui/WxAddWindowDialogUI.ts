/*
 * Declares the layout of a dialog with two pictures, a reward row and one button, and adds no
 * behaviour of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Both pictures fill the same rectangle, centred by 70 + 500 + 70 = 640, so they cover each other
 * unless code that uses img1 and img2 shows one at a time.
 */
export class WxAddWindowDialogUI extends layout(BaseDialog, { width: 640, height: 820 }, [
  { ...dialogFrame, width: 640, height: 820 },
  { ...dialogTitle, text: "添加到桌面", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Text", text: "首次完成发送奖励", y: 96, width: 640, align: "center", fontSize: 26, color: "#ffd592" },
  { type: "Image", var: "img1", skin: "shequ/img_sq_beijing01.png", x: 70, y: 146, width: 500, height: 380 },
  { type: "Image", var: "img2", skin: "shequ/img_sq_beijing02.png", x: 70, y: 146, width: 500, height: 380 },
  { type: "Box", var: "items", x: 20, y: 556, width: 600, height: 100 },
  { ...goldButton, var: "goBtn", label: "添加桌面", x: 210, y: 694, width: 220 },
]) {}
