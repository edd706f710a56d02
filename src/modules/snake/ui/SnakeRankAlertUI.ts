/*
 * Lays out the ranking dialog, in which two page tabs, for players and for guilds, share one list.
 * The extending class has to exchange the list's data when the tab changes, and the player's own
 * place has a line below the list.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CommonRankResultItem } from "../../result/CommonRankResultItem";

const text = { type: "Text", height: 34, valign: "middle", align: "center", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * The text emptyTxt at 420 lies within the list's area, 162 to 772, so it must be hidden as soon
 * as there are rows.
 */
export class SnakeRankAlertUI extends layout(BaseDialog, { width: 660, height: 860 }, [
  { ...dialogFrame, width: 660, height: 860 },
  { ...dialogTitle, text: "龙晶排行", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...pageTab, var: "playersBtn", label: "个人", x: 170, y: 92 },
  { ...pageTab, var: "guildsBtn", label: "帮会", x: 340, y: 92 },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 162,
    width: 600,
    height: 610,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: CommonRankResultItem,
  },
  { ...text, var: "emptyTxt", text: "暂无排名", x: 30, y: 420, width: 600, fontSize: 26 },
  { ...text, var: "ownTxt", x: 40, y: 794, width: 580, color: "#2be45c" },
  { ...dialogHint, x: 130, y: 876, width: 400 },
]) {}
