/*
 * Lays out the reservation dialog from top to bottom: picture, heading, rewards and the button
 * that reserves. The named parts are filled and wired by the dialog class built on it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";

/**
 * The list has no x or width here, since both depend on the number of rewards and are set on
 * opening. Its spaceX of 10 and the dialog's width of 720 must agree with GAP and STAGE there.
 */
export class ActivityCommonStrategyAlertUI extends layout(BaseActivityDialog, { width: 720, height: 820 }, [
  { ...dialogFrame, x: 20, width: 680, height: 780 },
  { ...dialogTitle, text: "盛会预约", x: 160, width: 400 },
  { ...dialogClose, x: 656, y: -12 },
  { type: "Image", var: "pictureImg", x: 50, y: 100, width: 620, height: 360 },
  {
    type: "Text",
    text: "预约即得",
    x: 160,
    y: 484,
    width: 400,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { type: "List", var: "list", y: 530, height: 110, spaceX: 10, cell: BaseItem },
  { ...goldButton, var: "reserveBtn", label: "立即预约", x: 260, y: 666 },
  { ...dialogHint, x: 160, y: 796, width: 400 },
]) {}
