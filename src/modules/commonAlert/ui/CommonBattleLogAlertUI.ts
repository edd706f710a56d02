/*
 * Lays out the battle log as a framed dialog with one column of rows.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CommonBattleLogAlertItem } from "../CommonBattleLogAlertItem";

/**
 * The list is as wide as its 560 wide rows, with 40 left on both sides. `emptyTxt` lies over the
 * list's area, so it must be hidden while there are rows.
 */
export class CommonBattleLogAlertUI extends layout(BaseDialog, { width: 640, height: 800 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 104,
    width: 560,
    height: 660,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: CommonBattleLogAlertItem,
  },
  {
    type: "Text",
    var: "emptyTxt",
    text: "暂无记录",
    y: 232,
    width: 640,
    align: "center",
    fontSize: 26,
    color: "#b8bfc9",
  },
  { ...dialogHint, text: "点击空白处退出", x: 120, bottom: -44, width: 400 },
]) {}
