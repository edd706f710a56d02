/*
 * Lays out a small upright card for a ware, with item, name, limit and price one below the other,
 * and a mark for sold out that starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Ware } from "../wares";

/**
 * Narrower than the card's 159, which leaves 11 pixels to spare around the name.
 */
export const NAME_ROOM = 148;
export const NAME_SIZE = 22;
/**
 * Texts let the mouse through, so they don't take taps meant for the card.
 */
const text = { type: "Text", width: 159, align: "center", valign: "middle", mouseEnabled: false } as const;

/**
 * The price row has no x or width of its own, as coin and digits together vary in length.
 */
export class StoreItemUI extends layout(ItemRender<Ware>, { width: 159, height: 231 }, [
  { type: BaseItem, var: "item", x: 30, y: 4 },
  { ...text, var: "nameTxt", y: 112, height: 32, fontSize: NAME_SIZE, bold: true, stroke: 3, strokeColor: "#0a1416" },
  { ...text, var: "limitTxt", y: 144, height: 26, fontSize: 20, color: "#b8bfc9" },
  {
    type: "Image",
    skin: "common/tips_common_bg3.png",
    sizeGrid: "12,12,12,12",
    x: 12,
    y: 178,
    width: 135,
    height: 40,
    mouseEnabled: false,
  },
  {
    type: "HBox",
    var: "priceBox",
    y: 180,
    height: 36,
    space: 4,
    align: "middle",
    mouseEnabled: false,
    child: [
      { type: "Image", var: "currencyImg", width: 34, height: 34 },
      { type: "Text", var: "priceTxt", fontSize: 24, bold: true, color: "#ffd592" },
    ],
  },
  {
    type: "Image",
    var: "soldOutImg",
    skin: "common/txt_common_ygm.png",
    x: 24,
    y: 28,
    width: 111,
    height: 56,
    visible: false,
  },
]) {}
