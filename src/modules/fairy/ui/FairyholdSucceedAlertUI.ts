/*
 * Lays out a dialog that shows a single log entry, with two buttons to step through the rest, so
 * the code behind it must keep track of the position.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { FairyLogItem } from "../FairyLogItem";

/**
 * Both buttons differ only in var, label and x: at 150 and 360, with 140 px each, they leave 150
 * px on either side of the 650.
 */
const turn = { ...jadeButton, y: 274, width: 140, height: 56, labelSize: 24 } as const;

export class FairyholdSucceedAlertUI extends layout(BaseDialog, { width: 650, height: 360 }, [
  { ...dialogFrame, width: 650, height: 360 },
  { ...dialogTitle, text: "协助信息", x: 125, width: 400 },
  { ...dialogClose, x: 604, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 88,
    width: 590,
    height: 172,
  },
  { type: FairyLogItem, var: "logItem", x: 50, y: 102 },
  { ...turn, var: "newerBtn", label: "上一条", x: 150 },
  { ...turn, var: "olderBtn", label: "下一条", x: 360 },
  { ...dialogHint, text: "点击空白区域关闭", x: 125, y: 376, width: 400 },
]) {}
