/*
 * Shows one item record in a cell of 100 by 100 by handing it to the slot that the layout creates;
 * null is passed on as well.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";

/** One thing that the party has given. */
export class KunLunItme extends layout(ItemRender<ItemRecord>, { width: 100, height: 100 }, [
  { type: BaseItem, var: "slot" },
]) {
  override setData(item: ItemRecord | null): void {
    super.setData(item);
    this.slot.data = item;
  }
}
