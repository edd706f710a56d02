/*
 * Lays out the page of join requests on the shared team page, with a list of TeamJoinItem rows, a
 * placeholder that starts hidden, and a tick box for accepting requests automatically.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { TeamJoinItem } from "../TeamJoinItem";
import { nothing, teamPage, tickBox } from "./teamParts";

export class TeamJoinViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...teamPage("入队申请"),
  {
    type: "List",
    var: "list",
    x: 34,
    y: 196,
    width: 653,
    height: 850,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: TeamJoinItem,
  },
  nothing("imgNone", "暂无入队申请", 210, 460),
  { ...tickBox, var: "autoBox", label: "自动同意入队申请", x: 250, y: 1070 },
]) {}
