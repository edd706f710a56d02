/*
 * Lays out the daily gift dialog, with sureBtn and receiveImg over the same spot because just one
 * of them is visible at a time.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The list has no x or width because VipMeiRiRewordAlert works both out from the number of
 * rewards.
 */
export class VipMeiRiRewordAlertUI extends layout(BaseDialog, { width: 661, height: 370 }, [
  { ...dialogFrame, width: 661, height: 370 },
  { ...dialogTitle, text: "获得奖励", x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  { type: "List", var: "list", y: 118, height: 110, repeatY: 1, spaceX: 30, hScrollBarSkin: "", cell: BaseItem },
  { ...goldButton, var: "sureBtn", label: "领取", x: 230, y: 258 },
  { type: "Image", var: "receiveImg", skin: "common/img_common_yilingqu.png", x: 267, y: 248, width: 126, height: 92 },
  { ...dialogHint, text: "点击空白处退出", x: 130, y: 392, width: 400 },
]) {}
