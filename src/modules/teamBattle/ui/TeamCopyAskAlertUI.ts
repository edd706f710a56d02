/*
 * Lays out the page of invitations received: the list, a text for when it is empty, and the
 * controls below.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { TeamCopyAskItem } from "../TeamCopyAskItem";
import { nothing, teamPage, tickBox } from "./teamParts";

/**
 * Five cells of 148 with gaps of 5 take 760 of the list's 770. It ends at 966, just above the tick
 * box.
 */
export class TeamCopyAskAlertUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...teamPage("组队邀请"),
  {
    type: "List",
    var: "list",
    x: 34,
    y: 196,
    width: 653,
    height: 770,
    repeatX: 1,
    spaceY: 5,
    vScrollBarSkin: "",
    cell: TeamCopyAskItem,
  },
  nothing("noBox", "暂无组队邀请", 210, 460),
  { ...tickBox, var: "autoBox", label: "自动接受组队邀请", x: 250, y: 980 },
  { ...cinnabarButton, var: "btn", label: "一键拒绝", x: 260, y: 1030 },
]) {}
