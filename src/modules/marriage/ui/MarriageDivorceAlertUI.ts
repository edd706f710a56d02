/*
 * Lays out the dialog in which a couple parts, with a banner, a line of lettering and a single
 * button that confirms.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The cross is hidden; the hint, at y 574 below the 560 high frame, points to the blank area
 * instead.
 */
export class MarriageDivorceAlertUI extends layout(BaseDialog, { width: 620, height: 560 }, [
  { ...dialogFrame, width: 620, height: 560 },
  { ...dialogTitle, text: "相忘", x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12, visible: false },
  { type: "Image", skin: "qingyuan/banner_qingyuan_8.png", x: 30, y: 92, width: 560, height: 260 },
  { type: "Image", skin: "qingyuan/img_qingyuan_zi.png", x: 80, y: 366, width: 460, height: 70 },
  { ...cinnabarButton, var: "divorceBtn", label: "相忘", x: 210, y: 452 },
  { ...dialogHint, text: "点击空白区域关闭", x: 110, y: 574, width: 400 },
]) {}
