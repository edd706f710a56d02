/*
 * Lays out the dialog about lost titles, with a scrolling panel for the lines, a box that hides
 * the notice for today and a button to close it. contentTxt has no height here, because
 * PlayerTitleChangeAlert measures the text and sets it. The panel's height of 170 is repeated
 * there for centring short text.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class PlayerTitleChangeAlertUI extends layout(BaseDialog, { width: 598, height: 460 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "称号变动", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  {
    type: "Text",
    text: "风云雷动，您的称号产生如下变动",
    y: 92,
    width: 598,
    align: "center",
    fontSize: 24,
    color: "#ffd592",
  },
  {
    type: "Panel",
    var: "contentPanel",
    x: 49,
    y: 136,
    width: 500,
    height: 170,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "contentTxt", width: 500, mouseEnabled: false }],
  },
  {
    type: "CheckBox",
    var: "checkBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 210,
    y: 318,
    width: 36,
    height: 36,
    label: "今日不再提示",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...goldButton, var: "okBtn", label: "确定", x: 199, y: 368 },
]) {}
