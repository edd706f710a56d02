/*
 * Fills one row of the add dialog from an item id and sends that item to the appraiser on a click.
 * Null, 0 or an item without an appraisal row ends setData before it writes any text.
 */
import { getPropCountById } from "../common/costs";
import { getColorById, getNameById } from "../common/items";
import { collectionIdentifyCfg } from "../config/collectionIdentifyCfg";
import { collectionCtrl } from "./collectionCtrl";
import { CollectionAddItemUI } from "./ui/CollectionAddItemUI";

const DAY = 24;

/** Something that can be appraised: what it teaches, and how long it takes. */
export class CollectionAddItem extends CollectionAddItemUI {
  protected override initialize(): void {
    super.initialize();
    this.addBtn.on("click", this, () => collectionCtrl.instance.AddCollection(this.data ?? 0));
  }

  override setData(itemId: number | null): void {
    super.setData(itemId);
    const row = itemId === null ? null : collectionIdentifyCfg.instance.getCfgByItem(itemId);
    if (!itemId || !row) return;
    this.item.dataSource = [itemId, getPropCountById(itemId), 0, null];
    this.item.nameVisible = false;
    this.itemName.text = getNameById(itemId);
    this.itemName.color = getColorById(itemId);
    this.num.text = `+${row.points}`;
    // From 24 hours on only whole days are shown and the rest is dropped: 36 becomes 1天, while 23
    // stays 23时.
    this.time.text = row.hours >= DAY ? `${Math.floor(row.hours / DAY)}天` : `${row.hours}时`;
  }
}
