/*
 * Lays out one row of the pop-up's list, with the item at 0.7 of its size and its name wrapping in
 * the 160 pixels beside it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";
import { ComposeItem } from "../ComposeItem";

export class ComposeAddItemUI extends layout(ItemRender<ItemRecord>, { width: 240, height: 78 }, [
  { type: ComposeItem, var: "item", scaleX: 0.7, scaleY: 0.7 },
  { type: "Text", var: "nameText", x: 80, width: 160, height: 70, valign: "middle", fontSize: 20, wordWrap: true },
]) {}
