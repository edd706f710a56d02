/*
 * Lays out a question with a scrolling text, a small tip, a box to tick and two buttons to answer
 * with.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "./dialogParts";

/**
 * The text has a panel of 500 by 100, and what is taller scrolls. The tip, the tick box, the
 * buttons and the hint name no y here, so their height in the dialog is not fixed by this layout.
 */
export class ConfirmDialogUI extends layout(BaseDialog, { width: 598, height: 360 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  {
    type: "Panel",
    var: "contentPanel",
    x: 49,
    y: 104,
    width: 500,
    height: 100,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "contentTxt", width: 500, mouseThrough: true }],
  },
  { type: "Text", var: "tipTxt", x: 49, width: 500, align: "center", fontSize: 20, color: "#b8bfc9", wordWrap: true },
  {
    type: "CheckBox",
    var: "muteBox",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    width: 36,
    height: 36,
    label: "不再提示",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...jadeButton, var: "cancelBtn" },
  { ...goldButton, var: "okBtn" },
  { ...dialogHint, x: 99, width: 400 },
]) {}
