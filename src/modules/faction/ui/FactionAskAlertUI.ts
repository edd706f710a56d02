/*
 * Lays out the dialog where applications to join are handled: the entry condition and its button,
 * a checkbox for automatic approval, the list of applicants, and a recruit button with room for a
 * cooldown text.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { FactionAskItem } from "../FactionAskItem";
import { body, emptyHint } from "./parts";

/**
 * The list is 610 wide to match its row layout. A row takes 122 + 6 = 128, so 620 shows four whole
 * rows and 108 pixels of a fifth. The closing hint gets no text here and relies on what dialogHint
 * brings.
 */
export class FactionAskAlertUI extends layout(BaseDialog, { width: 670, height: 960 }, [
  { ...dialogFrame, width: 670, height: 960 },
  { ...dialogTitle, text: "入会申请", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...body, var: "limitTxt", x: 36, y: 96, width: 360, height: 40 },
  { ...jadeButton, var: "limitBtn", label: "设定条件", x: 486, y: 88, width: 148, height: 56, labelSize: 24 },
  {
    type: "CheckBox",
    var: "examineBox",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 36,
    y: 148,
    width: 34,
    height: 34,
    label: "无需审批，自动通过申请",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 200,
    width: 610,
    height: 620,
    repeatX: 1,
    spaceY: 6,
    vScrollBarSkin: "",
    cell: FactionAskItem,
  },
  { ...emptyHint("暂无申请"), x: 135, y: 390 },
  { ...goldButton, var: "recruitBtn", label: "发布招募", x: 235, y: 846 },
  { ...body, var: "cdTxt", x: 446, y: 868, width: 180, color: "#ef432c" },
  { ...dialogHint, x: 135, y: 976, width: 400 },
]) {}
