/*
 * Lays out the tasks dialog: points on top, the list of rewards below and the week's tasks at the
 * bottom. WeekTasks fills pointsTxt, list and taskLines, and the rest is fixed.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";
import { RecordLines } from "../../widgets/RecordLines";

/**
 * Shared by both headings; each adds its own y, and either a var or a fixed text.
 */
const heading = { type: "Text", x: 40, width: 600, height: 34, fontSize: 24, bold: true, color: "#ffd592" } as const;

/**
 * The task lines lie inside the image behind them, 26 in from either side, so the two have to be
 * moved together.
 */
export class WeekTasksUI extends layout(BaseDialog, { width: 720, height: 960 }, [
  { ...dialogFrame, width: 720, height: 960 },
  { ...dialogTitle, text: "每周狂欢", x: 160, width: 400 },
  { ...dialogClose, x: 674, y: -12 },
  { ...heading, var: "pointsTxt", y: 96 },
  { type: ClaimList, var: "list", x: 30, y: 140, width: 660, height: 500 },
  { ...heading, text: "本周任务", y: 660 },
  {
    type: "Image",
    skin: "common/img_claim_row.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 702,
    width: 660,
    height: 226,
  },
  { type: RecordLines, var: "taskLines", x: 56, y: 718, width: 608, height: 196 },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, y: 982, width: 400 },
]) {}
