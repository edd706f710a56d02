/*
 * Sets out the dialog around a `ClaimList`: the frame, title and close button, then a ground with
 * the list 12 pixels inside its sides and 16 inside its top and bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";
import { rowGround } from "./parts";

/**
 * The hint's y of 820 is beyond the height of 800, so it stands below the frame.
 */
export class SixSectsLevelRewardUI extends layout(BaseDialog, { width: 670, height: 800 }, [
  { ...dialogFrame, width: 670, height: 800 },
  { ...dialogTitle, text: "等级奖励", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...rowGround, x: 40, y: 92, width: 590, height: 668 },
  { type: ClaimList, var: "list", x: 52, y: 108, width: 566, height: 636 },
  { ...dialogHint, x: 135, y: 820, width: 400 },
]) {}
