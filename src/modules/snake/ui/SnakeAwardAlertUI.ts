/*
 * Lays out the dialog of target awards, where a single ClaimList fills the frame between title and
 * lower edge. With 40 pixels free on both sides it is 590 of 670 wide.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";

export class SnakeAwardAlertUI extends layout(BaseDialog, { width: 670, height: 860 }, [
  { ...dialogFrame, width: 670, height: 860 },
  { ...dialogTitle, text: "目标奖励", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { type: ClaimList, var: "list", x: 40, y: 98, width: 590, height: 728 },
  { ...dialogHint, x: 135, y: 876, width: 400 },
]) {}
