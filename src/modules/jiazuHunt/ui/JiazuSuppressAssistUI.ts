/*
 * Lays out the dialog for helping other members in the hunt: a line of text at the top, then a
 * one-column list of JiazuSuppressAssistItem cells.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { label, nobody } from "../../jiazu/ui/guildParts";
import { JiazuSuppressAssistItem } from "../JiazuSuppressAssistItem";

/**
 * emptyBox, at y 330 to 520, lies inside the list's area of 146 to 810, so it would cover the rows
 * unless it is hidden when there are members.
 */
export class JiazuSuppressAssistUI extends layout(BaseDialog, { width: 660, height: 850 }, [
  { ...dialogFrame, width: 660, height: 850 },
  { ...dialogTitle, text: "围猎助力", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...label, var: "leftTxt", x: 30, y: 104, width: 600, align: "center", fontSize: 22 },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 146,
    width: 600,
    height: 664,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: JiazuSuppressAssistItem,
  },
  { type: "Box", var: "emptyBox", x: 130, y: 330, width: 400, height: 190, child: nobody("帮会中还没有其他成员") },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 870, width: 400 },
]) {}
