/*
 * Lays out a log dialog for up to two pages. Title and tabs carry no text here, since they depend
 * on the pages shown, and the lines go into listBox.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * listBox starts at y 84, level with the tabs, so its content must leave room for them when they
 * show.
 */
export class CommonLogDialogueUI extends layout(BaseDialog, { width: 660, height: 800 }, [
  { ...dialogFrame, width: 660, height: 800 },
  { ...dialogTitle, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...pageTab, var: "tab1", x: 174, y: 82 },
  { ...pageTab, var: "tab2", x: 334, y: 82 },
  { type: "Box", var: "listBox", x: 40, y: 84, width: 580, height: 680 },
  {
    type: "Text",
    var: "emptyTxt",
    text: "暂无记录",
    x: 130,
    y: 390,
    width: 400,
    height: 36,
    align: "center",
    fontSize: 26,
    color: "#8795a3",
  },
  { ...dialogHint, x: 130, y: 816, width: 400 },
]) {}
