/*
 * Lays out the dialog that offers the gold token: a scrolling grid of all that it would bring, a
 * line for the price and the button that unlocks it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { plateText } from "../../ride/ui/pageParts";

/**
 * Five cells with four gaps of 9 leave 100 for each cell: 5 * 100 + 4 * 9 = 536, the width of the
 * list.
 */
export class PassCheckBuyAlertUI extends layout(BaseDialog, { width: 640, height: 700 }, [
  { ...dialogFrame, width: 640, height: 700 },
  { ...dialogTitle, text: "解锁金令", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  {
    ...plateText,
    text: "解锁后，每级另得金令奖励，共计可得",
    x: 40,
    y: 86,
    width: 560,
    fontSize: 24,
    color: "#ffd592",
  },
  {
    type: "List",
    var: "list_reward1",
    x: 52,
    y: 150,
    width: 536,
    height: 320,
    repeatX: 5,
    spaceX: 9,
    spaceY: 9,
    vScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...plateText, var: "lb_zhekou", x: 120, y: 496, width: 400, fontSize: 28 },
  { type: "HTMLDivElement", var: "txtTTIOs", x: 230, y: 504, width: 300, height: 40, mouseEnabled: false },
  { ...goldButton, var: "btn_jiesuo", x: 220, y: 574, label: "立即解锁" },
]) {}
