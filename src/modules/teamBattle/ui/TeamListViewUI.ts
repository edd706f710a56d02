/*
 * Lays out the team hall on the shared team page. A bar on top names the current target and has a
 * button to change it, the list below shows TeamListItem rows, and refresh and create stand at the
 * bottom. The placeholder imgNone starts hidden, so the using code must show it when no team is
 * waiting.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { TeamListItem } from "../TeamListItem";
import { nothing, teamPage, teamRow, teamText } from "./teamParts";

export class TeamListViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...teamPage("组队大厅"),
  { ...teamRow, x: 34, y: 192, width: 652, height: 66 },
  { ...teamText, text: "队伍目标", x: 60, y: 208, fontSize: 22 },
  { ...teamText, var: "txtTarget", x: 160, y: 208, width: 300, bold: true, color: "#ffd592" },
  { ...jadeButton, var: "btnChange", label: "更改", x: 534, y: 196, width: 140, height: 58, labelSize: 24 },
  {
    type: "List",
    var: "list",
    x: 34,
    y: 270,
    width: 653,
    height: 740,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: TeamListItem,
  },
  nothing("imgNone", "暂无等待中的队伍", 210, 480),
  { ...jadeButton, var: "btnRefresh", label: "刷新", x: 130, y: 1030 },
  { ...goldButton, var: "btnCreate", label: "创建队伍", x: 390, y: 1030 },
]) {}
