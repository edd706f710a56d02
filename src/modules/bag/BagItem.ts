import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";

/** A cell of the bag. */
export class BagItem extends BaseItem {
  override setData(value: ItemRecord | null): void {
    // Cells are used again: nothing of another item may stay.
    if (value && value[0] !== this.itemData?.[0]) super.setData(null);
    super.setData(value);
    this.showSelection();
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.showSelection();
  }

  private showSelection(): void {
    this.frameImg.visible = this.selected && this.itemData !== null;
  }
}
