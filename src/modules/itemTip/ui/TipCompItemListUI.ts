/*
 * Lays out the item grid at its full width of five cells, 5*100 + 4*12 = 548; TipCompitemList
 * narrows it for fewer items.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";

/**
 * The size must agree with SLOT in TipCompitemList. The corner image comes after the item so that
 * it is drawn on top.
 */
export class TipItemCell extends layout(ItemRender<ItemRecord>, { width: 100, height: 100 }, [
  { type: BaseItem, var: "item", name: "item" },
  {
    type: "Image",
    var: "img",
    name: "img",
    skin: "common/icon_common_jiaobiao.png",
    width: 46,
    height: 46,
    visible: false,
  },
]) {}

export class TipCompItemListUI extends layout(
  ItemRender<ItemRecord | readonly ItemRecord[]>,
  { width: 600, height: 120 },
  [{ type: "List", var: "list", width: 548, height: 100, spaceX: 12, spaceY: 12, repeatX: 5, cell: TipItemCell }],
) {}
