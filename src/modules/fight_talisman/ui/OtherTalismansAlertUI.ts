/*
 * Lays out the dialog for another player's talismans. The listBox is empty here and gets its list
 * from OtherTalismansAlert. That list is created at the same 601 by 724, so both sizes have to
 * change together.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class OtherTalismansAlertUI extends layout(BaseDialog, { width: 680, height: 860 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "战符", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Box", var: "listBox", x: 40, y: 104, width: 601, height: 724 },
  { ...dialogHint, x: 140, bottom: -44, width: 400 },
]) {}
