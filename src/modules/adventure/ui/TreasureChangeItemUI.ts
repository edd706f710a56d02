/*
 * Defines the tuple for an exchange and lays out the cell that shows it. AdventureShopItem extends
 * the cell and fills the parts that have a var. The icon and the price have no x here, because it
 * follows from the width of the price's text.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/** [id, item, price] as the shop's table has them. */
export type Exchange = readonly [id: number, item: readonly number[], price: readonly number[]];

/**
 * Both tick pictures get the same place and size, so triggerT, listed later, hides triggerF
 * whenever it is visible.
 */
const tick = { type: "Image", width: 34, height: 34, mouseEnabled: true } as const;

/**
 * The button ends at y 92 + 56 = 148, just where the tick box begins. Their x ranges overlap
 * between 144 and 156, so moving either one up or down can make them fight over taps.
 */
export class TreasureChangeItemUI extends layout(ItemRender<Exchange>, { width: 322, height: 190 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 322, height: 190 },
  { type: BaseItem, var: "item", x: 18, y: 20 },
  { type: "Box", var: "effectBox", x: 18, y: 20 },
  { type: "Text", var: "itemName", x: 126, y: 20, width: 184, align: "center", fontSize: 22 },
  { type: "Image", var: "currencyIcon", y: 52, width: 30, height: 30 },
  { type: "Text", var: "priceTxt", y: 56, fontSize: 22 },
  {
    ...goldButton,
    var: "puchaseBtn",
    label: "兑换",
    langCode: 1077001,
    x: 144,
    y: 92,
    width: 150,
    height: 56,
    labelSize: 24,
  },
  {
    type: "Box",
    var: "trigger",
    x: 16,
    y: 148,
    width: 140,
    height: 34,
    mouseEnabled: true,
    child: [
      { ...tick, var: "triggerF", skin: "lanyuan/img_vq_gouxuan0.png" },
      { ...tick, var: "triggerT", skin: "lanyuan/img_vq_gouxuan1.png" },
      { type: "Text", text: "兑换提醒", langCode: 1077002, x: 40, y: 6, fontSize: 20, color: "#b8bfc9" },
    ],
  },
]) {}
