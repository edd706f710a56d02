/*
 * Lays out a 670 by 470 reward dialog around one scrolling list. The list is 572 wide with 5
 * columns and 18 between them, which leaves (572 - 4 * 18) / 5 = 100 for each column. The closing
 * hint sits at y 490, just below the frame.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";

export class ActivityCizhouWishAllRewardDialogUI extends layout(BaseActivityDialog, { width: 670, height: 470 }, [
  { ...dialogFrame, width: 670, height: 470 },
  { ...dialogTitle, text: "奖励一览", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  {
    type: "List",
    var: "listReward",
    x: 49,
    y: 104,
    width: 572,
    height: 330,
    repeatX: 5,
    spaceX: 18,
    vScrollBarSkin: "",
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 490, width: 400 },
]) {}
