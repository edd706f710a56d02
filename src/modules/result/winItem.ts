/*
 * Shows one reward by passing the record of its cell on to the item inside.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";

/** One reward of a victory. */
export class winItem extends layout(ItemRender<ItemRecord>, { width: 100, height: 100 }, [
  { type: BaseItem, var: "item" },
]) {
  /**
   * A null record is passed on too, so a cell without data doesn't keep the item it showed before.
   */
  override setData(value: ItemRecord | null): void {
    super.setData(value);
    this.item.dataSource = value;
  }
}
