/*
 * Lays out a 640 by 960 dialog whose middle, lineBox, is declared without children, while the hint
 * sits just below the 920-high frame.
 */
import { layout } from "../../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../../common/ui/dialogParts";
import { BaseDialog } from "../../../core/BaseDialog";

export class FengshuiAttAlertUI extends layout(BaseDialog, { width: 640, height: 960 }, [
  { ...dialogFrame, width: 640, height: 920 },
  { ...dialogTitle, text: "风水总览", width: 640 },
  { ...dialogClose, x: 572, y: 14 },
  { type: "Box", var: "lineBox", x: 36, y: 90, width: 568, height: 800 },
  { ...dialogHint, y: 930, width: 640 },
]) {}
