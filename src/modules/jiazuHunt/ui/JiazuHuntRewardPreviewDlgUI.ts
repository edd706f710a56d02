/*
 * Lays out the reward preview as a one-column list whose rows are JiazuHuntRewardPreviewItem
 * cells.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { JiazuHuntRewardPreviewItem } from "../JiazuHuntRewardPreviewItem";

/**
 * Five rows of 128 with four gaps of 15 take 700 of the list's 706. The hint at y 870 stands below
 * the frame, which ends at 850.
 */
export class JiazuHuntRewardPreviewDlgUI extends layout(BaseDialog, { width: 640, height: 850 }, [
  { ...dialogFrame, width: 640, height: 850 },
  { ...dialogTitle, text: "奖励预览", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  {
    type: "List",
    var: "listReward",
    x: 39,
    y: 104,
    width: 562,
    height: 706,
    repeatX: 1,
    spaceY: 15,
    vScrollBarSkin: "",
    cell: JiazuHuntRewardPreviewItem,
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 870, width: 400 },
]) {}
