/*
 * Lays out the dialog of the dial: the wheel, an empty box for the prizes, the light, two texts in
 * the middle and the spin button. RuneDial fills the box and moves the light.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", height: 34, align: "center", valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * The picture and prizeBox share one rectangle, so slots placed in the box match the wheel. The
 * light comes after the box and is thus drawn over the prizes.
 */
export class RuneDialUI extends layout(BaseDialog, { width: 640, height: 850 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "灵宝转盘", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "rune_copy/img_dial.png", x: 40, y: 104, width: 560, height: 560 },
  { type: "Box", var: "prizeBox", x: 40, y: 104, width: 560, height: 560 },
  { type: "Image", var: "lightImg", skin: "rune_copy/img_dial_light.png", width: 120, height: 120, visible: false },
  { ...text, var: "roundTxt", x: 220, y: 350, width: 200, fontSize: 28, bold: true, color: "#ffd592" },
  { ...text, var: "countTxt", x: 220, y: 388, width: 200 },
  { ...goldButton, var: "spinBtn", label: "转动", x: 220, y: 684 },
  { ...text, text: "每登五层可转一次，已得的奖励不再出现", x: 60, y: 768, width: 520, fontSize: 20 },
  { ...dialogHint, y: 870, width: 640 },
]) {}
