/*
 * Lays out a ranking as a dialog: a subtitle, three column heads, a scrolling list and two lines
 * of text at the foot. The rows come from CommonRankResultItem.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CommonRankResultItem } from "../CommonRankResultItem";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
const column = { ...text, y: 138, align: "center", bold: true, color: "#ffd592" } as const;

/**
 * The heads have to match the cells: the list starts at x 30 and a row's parts at about 0, 120 and
 * 310, hence 30, 150 and 340. Move a column here and in the row together. The hint lies below the
 * dialog's height of 860.
 */
export class CommonRankResultAlertUI extends layout(BaseDialog, { width: 660, height: 860 }, [
  { ...dialogFrame, width: 660, height: 860 },
  { ...dialogTitle, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...text, var: "subtitleTxt", x: 30, y: 92, width: 600, align: "center" },
  { ...column, var: "column0", x: 30, width: 120 },
  { ...column, var: "column1", x: 150, width: 190 },
  { ...column, var: "column2", x: 340, width: 280 },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 178,
    width: 600,
    height: 600,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: CommonRankResultItem,
  },
  { ...text, var: "rankTxt", x: 40, y: 796, width: 290, color: "#2be45c" },
  { ...text, var: "pointsTxt", x: 330, y: 796, width: 290, align: "right", color: "#2be45c" },
  { ...dialogHint, x: 130, y: 876, width: 400 },
]) {}
