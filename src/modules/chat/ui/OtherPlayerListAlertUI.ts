/*
 * Lays out a plain list dialog with a title, a close button, a hint below the frame and an empty
 * list box with 40 free on either side.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class OtherPlayerListAlertUI extends layout(BaseDialog, { width: 660, height: 840 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, var: "txtTitle", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Box", var: "listBox", x: 40, y: 100, width: 580, height: 710 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
