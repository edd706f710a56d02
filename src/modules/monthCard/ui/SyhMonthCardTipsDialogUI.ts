/*
 * Lays out a 600 by 370 dialog with a title, a close button, centred wrapping text and two buttons
 * side by side.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Keys written after a spread win over the shared part. The hint's y of 392 puts it below the 370
 * high frame.
 */
export class SyhMonthCardTipsDialogUI extends layout(BaseDialog, { width: 600, height: 370 }, [
  { ...dialogFrame, width: 600, height: 370 },
  { ...dialogTitle, text: "季令限时特惠", x: 80, width: 440 },
  { ...dialogClose, var: "btnClose", x: 554, y: -12 },
  {
    type: "Text",
    var: "tipTxt",
    x: 50,
    y: 106,
    width: 500,
    height: 120,
    align: "center",
    wordWrap: true,
    leading: 12,
    fontSize: 26,
    color: "#ffffff",
  },
  { ...jadeButton, var: "btnMonth", x: 60, y: 250, width: 220 },
  { ...goldButton, var: "btnTotle", x: 320, y: 250, width: 220 },
  { ...dialogHint, x: 100, y: 392, width: 400 },
]) {}
