/*
 * Lays out the dialog for changing a team's target: the current target on top, a list of
 * TeamTargetSelectItem rows to choose from, and a separate button to confirm.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TeamTargetSelectItem } from "../TeamTargetSelectItem";
import { teamText } from "./teamParts";

/**
 * A row of 66 and a space of 6 make a step of 72, so the list's height of 490 shows six whole rows
 * and part of a seventh.
 */
export class TeamTargetAlertUI extends layout(BaseDialog, { width: 560, height: 760 }, [
  { ...dialogFrame, width: 560, height: 760 },
  { ...dialogTitle, text: "更改目标", langCode: 1037001, x: 80, width: 400 },
  { ...dialogClose, x: 514, y: -12 },
  { ...teamText, text: "当前目标：", langCode: 1037002, x: 80, y: 92 },
  { ...teamText, var: "txtTarget", x: 200, y: 92, width: 300, bold: true, color: "#ffd592" },
  {
    type: "List",
    var: "listDiff",
    x: 80,
    y: 146,
    width: 400,
    height: 490,
    repeatX: 1,
    spaceY: 6,
    vScrollBarSkin: "",
    cell: TeamTargetSelectItem,
  },
  { ...goldButton, var: "btnSure", label: "确认", langCode: 1037003, x: 180, y: 658 },
  { ...dialogHint, text: "点击空白区域关闭", x: 80, y: 780, width: 400 },
]) {}
