import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/** Asks whether missing material is to be bought by itself. */
export class AutomaticPayAlertUI extends layout(BaseDialog, { width: 598, height: 500 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "提示", langCode: 174002, x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  {
    type: "Text",
    text: "勾选后材料不足时将自动从商城购买",
    langCode: 174006,
    x: 49,
    y: 104,
    width: 500,
    align: "center",
    fontSize: 24,
    color: "#e6ebf0",
  },
  { type: BaseItem, var: "itemView", x: 170, y: 160 },
  { type: "Text", text: "单价:", langCode: 174007, x: 296, y: 196, fontSize: 24, color: "#b8bfc9" },
  { type: "Image", var: "coinImg", x: 362, y: 188, width: 44, height: 44 },
  { type: "Text", var: "moneyTxt", x: 412, y: 196, fontSize: 26, bold: true, color: "#ffffff" },
  {
    type: "CheckBox",
    var: "toggleBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 180,
    y: 310,
    width: 36,
    height: 36,
    label: "本次登录不再提醒",
    langCode: 174005,
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...jadeButton, var: "qXBtn", x: 70, y: 378, label: "取消", langCode: 174004 },
  { ...goldButton, var: "okBtn", x: 328, y: 378, label: "确定", langCode: 174003 },
  { ...dialogHint, langCode: 174001, text: "点击空白处退出", x: 99, y: 520, width: 400 },
]) {}
