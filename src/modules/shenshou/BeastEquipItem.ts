import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";

const BEAST_TIP = 900804;

/** A piece for a slot: while it is worn, its tip counts with the strengthening of its part. */
export class BeastEquipItem extends BaseItem {
  slotId = 0;

  override clickHandler(): void {
    const record = this.itemData;
    const isWorn = record?.[2] === 0;
    if (record) WindowManager.instance.openDialog(BEAST_TIP, [record, isWorn ? this.slotId : 0]);
  }
}
