/*
 * Declares the reward preview dialog: a frame with title, close button and hint, and a scrolling
 * grid of SignRewardCell that the dialog class fills through `list`.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { SignRewardCell } from "../SignRewardCell";

/**
 * The hint at y 682 lies below the 660 high frame, on the blank area it speaks of.
 */
export class GuangHuanSignRewardShowUI extends layout(BaseDialog, { width: 660, height: 660 }, [
  { ...dialogFrame, width: 660, height: 660 },
  { ...dialogTitle, text: "奖励预览", x: 80, width: 500 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Text", text: "下阶奖励", x: 40, y: 96, width: 580, align: "center", fontSize: 26, color: "#ffd592" },
  {
    type: "List",
    var: "list",
    x: 36,
    y: 144,
    width: 588,
    height: 470,
    repeatX: 6,
    spaceX: 4,
    spaceY: 24,
    cell: SignRewardCell,
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 682, width: 400 },
]) {}
