/*
 * Lays out the team invitation dialog: three tabs choose whom to invite, and one list of
 * TeamInviteItem rows serves them all. The placeholder imgNone starts hidden and has to be shown
 * by the using code when the list is empty.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TeamInviteItem } from "../TeamInviteItem";
import { nothing } from "./teamParts";

/**
 * Tabs are 196 wide and start 208 apart, at 30, 238 and 446, so the last ends at 642 and leaves
 * the same margin of 30 on the right.
 */
const tab = { ...pageTab, y: 88, width: 196 } as const;

export class TeamInviteAlertUI extends layout(BaseDialog, { width: 672, height: 800 }, [
  { ...dialogFrame, width: 672, height: 800 },
  { ...dialogTitle, text: "组队邀请", langCode: 1029001, x: 136, width: 400 },
  { ...dialogClose, x: 626, y: -12 },
  { ...tab, var: "btnGroup1", label: "九龙邀请", langCode: 1029002, x: 30 },
  { ...tab, var: "btnGroup2", label: "家族邀请", langCode: 1029003, x: 238 },
  { ...tab, var: "btnGroup3", label: "情缘邀请", langCode: 1029004, x: 446 },
  {
    type: "List",
    var: "listTeam",
    x: 30,
    y: 160,
    width: 612,
    height: 608,
    repeatX: 1,
    spaceY: 10,
    vScrollBarSkin: "",
    cell: TeamInviteItem,
  },
  nothing("imgNone", "暂无队伍", 186, 330),
  { ...dialogHint, text: "点击空白区域关闭", x: 136, y: 820, width: 400 },
]) {}
