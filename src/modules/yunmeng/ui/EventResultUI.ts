/*
 * Builds the result dialogs of two timed events from one list of nodes, which takes the height of
 * the dialog and of its inner field. The variables emptyTxt and okBtn are what EventResult needs
 * from such a dialog.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/** What a timed event has brought; the realm's is a little higher than that of the treasures. */
const nodes = (height: number, inner: number) =>
  [
    { ...dialogFrame, width: 661, height },
    { ...dialogTitle, text: "活动结束,获得以下奖励", x: 80, width: 500 },
    { ...dialogClose, x: 616, y: -12 },
    {
      type: "Image",
      skin: "common/img_common_tongyonghd.png",
      sizeGrid: "24,24,24,24",
      x: 40,
      y: 100,
      width: 581,
      height: inner,
    },
    {
      type: "Text",
      var: "emptyTxt",
      text: "本次未获得奖励",
      x: 40,
      y: 100 + inner / 2 - 14,
      width: 581,
      align: "center",
      fontSize: 22,
      color: "#8795a3",
    },
    { ...goldButton, var: "okBtn", label: "确定(10)", x: 230, y: height - 100 },
    { ...dialogHint, text: "点击空白处退出", x: 130, y: height + 16, width: 400 },
  ] as const;

/**
 * The field runs from 100 to 422, the button stands at 490, the hint at 606 below the frame, and
 * the empty text at 100 + 161 - 14 = 247.
 */
export class YunMengMiJingResultAlertUI extends layout(BaseDialog, { width: 661, height: 590 }, nodes(590, 322)) {}
/**
 * Here the field ends at 360, the button stands at 420 and the empty text at 216.
 */
export class DayDropTreasureResultAlertUI extends layout(BaseDialog, { width: 661, height: 520 }, nodes(520, 260)) {}
