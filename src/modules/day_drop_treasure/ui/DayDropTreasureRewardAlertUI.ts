/*
 * Lays out a preview dialog around `boxList`, an empty box to be filled with rewards. The close
 * button is hidden, and the hint under the frame tells the player to tap the blank area instead.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class DayDropTreasureRewardAlertUI extends layout(BaseDialog, { width: 640, height: 400 }, [
  { ...dialogFrame, width: 640, height: 400 },
  { ...dialogTitle, text: "产出奖励预览", x: 120, width: 400 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 32,
    y: 96,
    width: 576,
    height: 260,
  },
  { type: "Box", var: "boxList", x: 32, y: 112, width: 576, height: 232 },
  { ...dialogClose, visible: false },
  { ...dialogHint, text: "点击空白区域关闭", y: 416, x: 120, width: 400 },
]) {}
