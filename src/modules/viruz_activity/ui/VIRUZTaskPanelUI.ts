/*
 * Lays out the task list above the store's text and button. The list is one column of
 * VIRUZGiftBuyItem cells; with 110 for a row and 10 between rows, its height of 860 holds seven
 * whole rows, 7 * 110 + 6 * 10 = 830.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { wholeScreen } from "../../ride/ui/pageParts";
import { VIRUZGiftBuyItem } from "../VIRUZGiftBuyItem";

export class VIRUZTaskPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "渠道福利", bold: true },
  {
    type: "List",
    var: "taskList",
    x: 30,
    y: 136,
    width: 660,
    height: 860,
    repeatX: 1,
    spaceY: 10,
    vScrollBarSkin: "",
    cell: VIRUZGiftBuyItem,
  },
  { type: "Text", var: "storeTxt", x: 40, y: 1034, width: 430, fontSize: 24, color: "#ffd592" },
  { ...goldButton, var: "storeBtn", label: "存入本金", x: 490, y: 1014 },
]) {}
