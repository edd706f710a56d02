/*
 * Fills a cell from the id of a ware: the configuration gives item, price and limit, `StoreModel`
 * what was bought.
 */
import { getColorById, getIconById, getNameById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import { StoreModel } from "./StoreModel";
import { StoreWareItemUI } from "./ui/StoreWareItemUI";

/** What a shop sells, for how much, and how often yet. */
export class StoreWareItem extends StoreWareItemUI {
  override setData(mallId: number | null): void {
    super.setData(mallId);
    const ware = StoreCfg.instance.getCfgByitemId(mallId ?? 0);
    if (!ware) return;
    const { itemId, count, price, limit } = ware;
    const [, most = 0] = limit;
    // No record of purchases counts as 0 bought.
    const [, bought = 0] = StoreModel.instance.getLimitById(ware.id) ?? [];
    this.item.dataSource = [itemId, count, 0, null];
    this.item.mouseEnabled = false;
    this.nameTxt.text = getNameById(itemId);
    this.nameTxt.color = getColorById(itemId);
    // A limit of 5 with 2 bought leaves 3; a limit of 0 means none, and the text stays empty.
    this.limitTxt.text = most > 0 ? `今日剩余 ${most - bought}` : "";
    this.currencyImg.skin = getIconById(price[0] ?? 0);
    this.priceTxt.text = `${price[1]}`;
  }
}
