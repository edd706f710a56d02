/*
 * Lays out a dialog with frame, title, close button and an empty list box; the hint stands at y
 * 1000, below the 980 high frame and so outside it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class BeastSixiangAlertUI extends layout(BaseDialog, { width: 680, height: 980 }, [
  { ...dialogFrame, width: 680, height: 980 },
  { ...dialogTitle, text: "四象神兽", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Box", var: "listBox", x: 30, y: 90, width: 620, height: 850 },
  { ...dialogHint, x: 140, y: 1000, width: 400 },
]) {}
