/*
 * Lays out the question dialog as it looks before an answer: both marks and both notes are hidden
 * until PreventFoolAlert shows them. The answers lie 102 apart and the marks follow in the same
 * step, each 18 below the top of its button, which centres a mark of 48 in a height of 84.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Shared by both answers. The button ends at x 600 and the mark at 588, so a narrower button needs
 * the marks moved too.
 */
const answer = {
  type: "Button",
  skin: "common/btn_common_yeqian.png",
  stateNum: 2,
  sizeGrid: "16,30,16,30",
  x: 60,
  width: 540,
  height: 84,
  labelSize: 24,
  labelColors: "#ffffff,#ffffff,#382b25",
} as const;
/**
 * This skin is only a start value; showAnswer sets tick or cross before the mark is seen.
 */
const mark = { type: "Image", skin: "common/icon_dl_gou.png", x: 540, width: 48, height: 48, visible: false } as const;
const note = { type: "Text", x: 60, width: 540, align: "center", fontSize: 22, visible: false } as const;

export class PreventFoolAlertUI extends layout(BaseDialog, { width: 660, height: 580 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "防诈骗", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Text", var: "placeTxt", y: 104, width: 660, align: "center", fontSize: 22, color: "#b8bfc9" },
  {
    type: "Text",
    var: "question",
    x: 60,
    y: 146,
    width: 540,
    height: 96,
    wordWrap: true,
    valign: "middle",
    leading: 10,
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { ...answer, var: "answerA", label: "A.", y: 264 },
  { ...answer, var: "answerB", label: "B.", y: 366 },
  { ...mark, var: "icon1", y: 282 },
  { ...mark, var: "icon2", y: 384 },
  { ...note, var: "tipTxt", text: "答错了，注意", y: 474, color: "#ff7462" },
  { ...note, var: "secondTxt", text: "5秒后跳转下一题", y: 508, color: "#b8bfc9" },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
