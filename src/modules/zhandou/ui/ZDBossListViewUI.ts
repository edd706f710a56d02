/*
 * Lays out the dialog around an empty listBox that code has to fill; the hint at 876 lies below
 * the frame, which ends at 860.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class ZDBossListViewUI extends layout(BaseDialog, { width: 634, height: 860 }, [
  { ...dialogFrame, width: 634, height: 860 },
  { ...dialogTitle, text: "首领列表", x: 117, width: 400 },
  { ...dialogClose, x: 590, y: -12 },
  { type: "Box", var: "listBox", x: 32, y: 92, width: 569, height: 742 },
  { ...dialogHint, y: 876, x: 117, width: 400 },
]) {}
