/*
 * Lays out the matching dialog as two mirrored sides, each with head, name and power, around a
 * picture in the middle. A state line and the cancel button sit below; there is no close button
 * here.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, dialogFrame, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompHead } from "../../widgets/CompHead";

const text = { type: "Text", width: 240, align: "center", fontSize: 24, color: "#ffffff" } as const;
const power = { ...text, fontSize: 20, color: "#ffd592" } as const;

/**
 * The right side is the left one moved by 320, half the dialog's width: the heads go from 112 to
 * 432, the names from 40 to 360. Move both together to keep the mirror.
 */
export class LadderMatchUI extends layout(BaseDialog, { width: 640, height: 430 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "天梯匹配", x: 120, width: 400 },
  { type: "Image", skin: "qingyuan/img_qingyuan_vs.png", x: 260, y: 120, width: 120, height: 120 },
  { type: CompHead, var: "head1", x: 112, y: 116 },
  { ...text, var: "name1", x: 40, y: 232 },
  { ...power, var: "fight1", x: 40, y: 264 },
  { type: CompHead, var: "head2", x: 432, y: 116 },
  { ...text, var: "name2", x: 360, y: 232 },
  { ...power, var: "fight2", x: 360, y: 264 },
  { ...text, var: "stateTxt", x: 40, y: 304, width: 560, color: "#2be45c" },
  { ...cinnabarButton, var: "stopBtn", label: "取消匹配", x: 220, y: 340, height: 66 },
]) {}
