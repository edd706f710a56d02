/*
 * Lays out the table of daily honor, with headings that stay above the list while its rows move.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { HonorAwardItem } from "../HonorAwardItem";

/**
 * The list starts at 42, so the headings at 292 and 412 match the row's columns at 250 and 370 in
 * `HonorAwardItemUI`. A change to one needs the other.
 */
const column = { type: "Text", y: 110, align: "center", fontSize: 24, bold: true, color: "#ffd592" } as const;

/**
 * Rows are 73 high without gaps, so 600 shows eight whole ones.
 */
export class HonorAwardAlertUI extends layout(BaseDialog, { width: 663, height: 800 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "每日荣誉奖励", langCode: 491001, x: 111, width: 440 },
  { ...dialogClose, x: 617, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 41,
    y: 96,
    width: 580,
    height: 668,
  },
  { ...column, text: "段位", langCode: 491003, x: 52, width: 240 },
  { ...column, text: "积分", langCode: 491004, x: 292, width: 120 },
  { ...column, text: "每日荣誉奖励", langCode: 491001, x: 412, width: 200 },
  {
    type: "List",
    var: "list",
    x: 42,
    y: 154,
    width: 578,
    height: 600,
    repeatX: 1,
    vScrollBarSkin: "",
    cell: HonorAwardItem,
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 491002, x: 131, y: 816, width: 400 },
]) {}
