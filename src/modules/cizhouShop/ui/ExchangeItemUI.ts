/*
 * Lays out one article of the shop: name, item, remaining count, a button with the price inside
 * and the sold-out stamp. ActivityCizhouExchangeCommodityItem fills it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Goods } from "../ActivityCizhouExchangeModel";

/**
 * Exported with NAME_SIZE because the item fits each name to this width. The text box is 8 wider:
 * from x 4 it spans 204 and ends at 208 of 212.
 */
export const NAME_ROOM = 196;
export const NAME_SIZE = 22;
const text = {
  type: "Text",
  x: 4,
  width: NAME_ROOM + 8,
  align: "center",
  valign: "middle",
  mouseEnabled: false,
} as const;

/**
 * priceBox has no x, as the item centres it once the price is known. It ignores the mouse so that
 * taps on the price go to the button.
 */
export class ExchangeItemUI extends layout(ItemRender<Goods>, { width: 212, height: 262 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "30,30,30,30", width: 212, height: 262 },
  { ...text, var: "nameTxt", y: 12, height: 30, fontSize: NAME_SIZE, bold: true, stroke: 3, strokeColor: "#0a1416" },
  { type: BaseItem, var: "item", x: 56, y: 48 },
  { ...text, var: "limitTxt", y: 156, height: 26, fontSize: 20, color: "#b8bfc9" },
  {
    ...goldButton,
    var: "buyBtn",
    x: 26,
    y: 188,
    width: 160,
    height: 60,
    child: [
      {
        type: "HBox",
        var: "priceBox",
        y: 10,
        height: 36,
        space: 4,
        align: "middle",
        mouseEnabled: false,
        child: [
          { type: "Image", var: "currencyImg", width: 36, height: 36 },
          { type: "Text", var: "priceTxt", fontSize: 26, bold: true },
        ],
      },
    ],
  },
  {
    type: "Image",
    var: "soldOutImg",
    skin: "common/txt_common_ygm.png",
    x: 50,
    y: 68,
    width: 111,
    height: 56,
    visible: false,
  },
]) {}
