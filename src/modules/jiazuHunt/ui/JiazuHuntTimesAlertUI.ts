/*
 * Lays out the dialog of rewards for the total number of hunts: two column heads above a list of
 * huntItem cells, each of which turns a number of hunts into a row.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { heading, label } from "../../jiazu/ui/guildParts";
import { huntItem } from "../huntItem";

/**
 * The first head spans x 60 to 280. The cell's timesTex falls at 59 to 279 once the list's x of 39
 * is added, so moving one means moving the other.
 */
export class JiazuHuntTimesAlertUI extends layout(BaseDialog, { width: 640, height: 650 }, [
  { ...dialogFrame, width: 640, height: 650 },
  { ...dialogTitle, text: "奖励", x: 120, width: 400 },
  { ...dialogClose, var: "closeBtn", x: 594, y: -12 },
  { ...heading, text: "累计挑战次数", x: 60, y: 104, width: 220, align: "center" },
  { ...heading, text: "奖励", x: 330, y: 104, width: 250, align: "center" },
  {
    type: "List",
    var: "list",
    x: 39,
    y: 146,
    width: 562,
    height: 451,
    repeatX: 1,
    spaceY: 6,
    vScrollBarSkin: "",
    cell: huntItem,
  },
  { ...label, text: "达到次数后，奖励自动发放", x: 40, y: 596, width: 560, align: "center", fontSize: 20 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 670, width: 400 },
]) {}
