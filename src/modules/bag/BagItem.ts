import { BaseItem } from "../item/BaseItem";

/** A cell of the bag. */
export class BagItem extends BaseItem {
  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.frameImg.visible = on;
  }
}
