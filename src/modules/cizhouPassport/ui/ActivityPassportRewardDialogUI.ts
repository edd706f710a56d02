/*
 * Lays out the reward preview of a chest. The dialog class writes labDesc and fills listReward
 * each time it is given a row, so neither has content here.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";

/**
 * Changing this means moving the title and hint too: their x of 120 is fixed so that 120 + 400 / 2
 * = 320, the middle.
 */
const WIDTH = 640;

/** The rewards stand in the middle; a dialog says how wide their row is. */
export class ActivityPassportRewardDialogUI extends layout(BaseActivityDialog, { width: WIDTH, height: 420 }, [
  { ...dialogFrame, width: WIDTH, height: 420 },
  { ...dialogTitle, text: "奖励预览", x: 120, width: 400 },
  { ...dialogClose, var: "btnClose", x: WIDTH - 46, y: -12 },
  {
    type: "Text",
    var: "labDesc",
    x: 30,
    y: 104,
    width: WIDTH - 60,
    align: "center",
    fontSize: 26,
    color: "#ffd592",
  },
  { type: "List", var: "listReward", y: 160, height: 110, spaceX: 10, cell: BaseItem },
  { ...goldButton, var: "btnGetted", label: "领取", x: 220, y: 306 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 440, width: 400 },
]) {}
