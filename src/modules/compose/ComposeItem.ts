import { BaseItem } from "../item/BaseItem";

const EMPTY_PIT = "compose/btn_tanchuang_01.png";

/** An item slot of recipes; without an item it is an empty pit. */
export class ComposeItem extends BaseItem {
  protected override initialize(): void {
    super.initialize();
    this._qualityBg.skin = EMPTY_PIT;
  }

  override setData(value: Parameters<BaseItem["setData"]>[0]): void {
    super.setData(value);
    if (!value) this._qualityBg.skin = EMPTY_PIT;
  }
}
