/*
 * Lays out a ware's card whose data is a plain number and not the ware itself, so the code that
 * fills it has to look up what to show.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

const text = { type: "Text", width: 156, align: "center", valign: "middle", mouseEnabled: false } as const;

/**
 * Coin and price are placed by hand: the coin ends at 66 and the price starts at 70, aligned left
 * in place of the shared centring.
 */
export class StoreWareItemUI extends layout(ItemRender<number>, { width: 156, height: 216 }, [
  { type: "Image", skin: "common/floor_common_liebiao.png", width: 156, height: 216, sizeGrid: "20,20,20,20" },
  { type: BaseItem, var: "item", x: 28, y: 14 },
  { ...text, var: "nameTxt", y: 118, height: 30, fontSize: 20 },
  { ...text, var: "limitTxt", y: 146, height: 26, fontSize: 18, color: "#b8bfc9" },
  { type: "Image", var: "currencyImg", x: 34, y: 174, width: 32, height: 32, mouseEnabled: false },
  { ...text, var: "priceTxt", x: 70, y: 174, width: 80, height: 32, align: "left", fontSize: 22, color: "#ffd592" },
]) {}
