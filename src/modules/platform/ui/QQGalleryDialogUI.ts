/*
 * Lays out a dialog with a picture, a box for awards and one button; HWGalleryDialog extends it
 * with behaviour. bgClick comes first and so lies beneath the rest, and it reaches 400 beyond each
 * side to catch clicks outside the frame.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Hidden like btnpanel around it, so both have to be switched on before a box can be seen.
 */
const box = { type: "Box", width: 80, height: 80, visible: false } as const;

export class QQGalleryDialogUI extends layout(BaseDialog, { width: 720, height: 900 }, [
  { type: "Image", var: "bgClick", x: -400, y: -400, width: 1520, height: 1700, mouseEnabled: true },
  { ...dialogFrame, x: 40, y: 60, width: 640, height: 780 },
  { ...dialogTitle, text: "添加到桌面", x: 160, y: 80, width: 400 },
  { type: "Image", var: "centerImg", skin: "shequ/img_sq_beijing02.png", x: 110, y: 170, width: 500, height: 380 },
  {
    type: "Box",
    var: "btnpanel",
    width: 720,
    height: 80,
    visible: false,
    child: [
      { ...box, var: "box0" },
      { ...box, var: "box1" },
      { ...box, var: "box2" },
      { ...box, var: "box3" },
      { ...box, var: "box4" },
      { ...box, var: "box5" },
      { ...box, var: "box6" },
    ],
  },
  { type: "Box", var: "items", x: 60, y: 590, width: 600, height: 100 },
  { ...goldButton, var: "goBtn", label: "添加桌面", x: 250, y: 714, width: 220 },
]) {}
