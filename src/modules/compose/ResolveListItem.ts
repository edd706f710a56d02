import { BaseItem } from "../item/BaseItem";

/** Something that can be dissolved; a tap marks it. */
export class ResolveListItem extends BaseItem {
  override needTip = false;

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.setSelectImg(on);
  }
}
