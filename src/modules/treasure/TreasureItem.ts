/*
 * Adds an item's record to the model's selectItem at a tap, or takes it out, and shows the tick to
 * match. The choice lives in the model, so a cell that gets another record reads its tick from
 * there.
 */
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { TreasureModel } from "./TreasureModel";

/** A thing that a tap picks or lets go. Its record may be another object after each news of the bag. */
export class TreasureItem extends BaseItem {
  protected override initialize(): void {
    super.initialize();
    this.needTip = false;
    this.on("click", this, this.toggle);
  }

  override setData(record: ItemRecord | null): void {
    super.setData(record);
    this.showTick();
  }

  private get isPicked(): boolean {
    const uid = this.itemData?.[2];
    // Records are matched by their third entry, as comparing the objects would lose the pick once
    // the bag sends new ones.
    return uid !== undefined && TreasureModel.instance.selectItem.some((record) => record[2] === uid);
  }

  private toggle(): void {
    const { itemData, isPicked } = this;
    if (!itemData) return;
    const { instance: model } = TreasureModel;
    model.selectItem = isPicked
      ? model.selectItem.filter((record) => record[2] !== itemData[2])
      : [...model.selectItem, itemData];
    this.showTick();
  }

  private showTick(): void {
    if (this.isPicked) this.select.visible = true;
    else if (this.itemData) this.select.visible = false;
  }
}
