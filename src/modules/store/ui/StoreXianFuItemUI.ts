/*
 * Lays out the wide card that StoreXianFuItem fills: item at the left, name and prices beside it,
 * limit and button below, and a discount badge in the corner. The old price and the limit are
 * boxes of their own, so that one switch hides each with all its parts.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Ware } from "../wares";

/**
 * Used for the field's width and also for fitting the name, so the two can't drift apart. The name
 * starts at 126 and ends at 292 of the card's 303 pixels.
 */
export const NAME_ROOM = 166;
export const NAME_SIZE = 22;
const text = { type: "Text", valign: "middle", mouseEnabled: false } as const;
const coin = { type: "Image", width: 28, height: 28 } as const;

/**
 * The old price's text and the line through it have no width here: the line is measured from the
 * text once the price is known. `maxCountTxt` is a picture in spite of its name, hidden until the
 * ware is sold out. The `price` box is not the ware's price but the row with the old one. The
 * badge's text turns by -45 degrees to follow the corner.
 */
export class StoreXianFuItemUI extends layout(ItemRender<Ware>, { width: 303, height: 169 }, [
  { type: "Image", skin: "store/bg.png", width: 303, height: 169, sizeGrid: "30,30,30,30" },
  { type: BaseItem, var: "item", x: 16, y: 14 },
  { ...text, var: "itemName", x: 126, y: 14, width: NAME_ROOM, height: 30, fontSize: NAME_SIZE, bold: true },
  {
    type: "Box",
    var: "price",
    x: 126,
    y: 46,
    width: 160,
    height: 28,
    child: [
      { type: "Image", var: "discountImg", skin: "store/txt_shangcheng_yuanjia.png", y: 2, width: 44, height: 24 },
      { ...coin, var: "priceImg", x: 48 },
      { ...text, var: "priceTxt", x: 80, height: 28, fontSize: 20, color: "#b8bfc9" },
      { type: "Image", var: "underLine", skin: "store/line_shangcheng_yuanjia.png", x: 46, y: 13, height: 3 },
    ],
  },
  {
    type: "Box",
    var: "nowPrice",
    x: 126,
    y: 76,
    width: 160,
    height: 30,
    child: [
      { ...coin, var: "nowPriceImg" },
      { ...text, var: "nowPriceTxt", x: 32, width: 120, height: 28, fontSize: 24, bold: true, color: "#ffd592" },
    ],
  },
  {
    type: "Box",
    var: "limit",
    x: 16,
    y: 124,
    width: 120,
    height: 30,
    child: [
      {
        ...text,
        var: "limitTxt",
        text: "限购：",
        langCode: 974001,
        width: 64,
        height: 30,
        fontSize: 20,
        color: "#b8bfc9",
      },
      { ...text, var: "limitCount", x: 60, width: 60, height: 30, fontSize: 20, color: "#ffffff" },
    ],
  },
  {
    ...goldButton,
    var: "puchaseBtn",
    label: "购买",
    langCode: 974002,
    x: 164,
    y: 112,
    width: 124,
    height: 48,
    labelSize: 24,
  },
  {
    type: "Image",
    var: "maxCountTxt",
    skin: "common/txt_common_ygm.png",
    x: 20,
    y: 36,
    width: 91,
    height: 46,
    visible: false,
  },
  {
    type: "Image",
    var: "zeKouImg",
    skin: "store/icon_shangcheng_zhekou.png",
    width: 70,
    height: 70,
    child: [
      {
        type: "HTMLDivElement",
        var: "zeKouHTml",
        x: -6,
        y: 40,
        width: 70,
        height: 24,
        rotation: -45,
        mouseEnabled: false,
      },
    ],
  },
]) {}
