/*
 * Lays out the dialog that shows rewards won, as a grid of items, with the cost and a button for
 * ten more draws.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { ground, strong } from "./parts";

/**
 * Five columns with four gaps of 16 leave (564 - 64) / 5 = 100 for a cell, so ten rewards make two
 * lines. The cost icon is drawn at half size, 40 wide, and ends at 302, before the amount at 310.
 */
export class FactionRewardAlertUI extends layout(BaseDialog, { width: 660, height: 520 }, [
  { ...dialogFrame, width: 660, height: 520 },
  { ...dialogTitle, text: "获得奖励", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...ground, x: 30, y: 90, width: 600, height: 280 },
  {
    type: "List",
    var: "list",
    x: 48,
    y: 112,
    width: 564,
    height: 240,
    repeatX: 5,
    spaceX: 16,
    spaceY: 16,
    vScrollBarSkin: "",
    cell: BaseItem,
  },
  { type: "Image", var: "costImg", x: 262, y: 378, width: 80, height: 80, scaleX: 0.5, scaleY: 0.5 },
  { ...strong, var: "costVal", x: 310, y: 382, width: 160 },
  { ...goldButton, var: "cj10", label: "抽奖十次", x: 230, y: 426 },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 536, width: 400 },
]) {}
