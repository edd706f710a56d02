/*
 * Draws one article of a festival's shop and sends its purchase. setData derives everything shown
 * from the table row and the times bought, and buy reads the same row again when the button is
 * tapped.
 */
import { COLOR_RED } from "../common/colours";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { fitLine } from "../common/fitLine";
import { getColorById, getIconById, getNameById } from "../common/items";
import { ActivityCizhouExchangeCtrl } from "./ActivityCizhouExchangeCtrl";
import type { Goods } from "./ActivityCizhouExchangeModel";
import { ExchangeItemUI, NAME_ROOM, NAME_SIZE } from "./ui/ExchangeItemUI";

const PAYABLE = "#382b25";

/** Something that a festival's shop gives, for how much, and how often yet. */
export class ActivityCizhouExchangeCommodityItem extends ExchangeItemUI {
  protected override initialize(): void {
    super.initialize();
    this.buyBtn.on("click", this, this.buy);
  }

  override setData(goods: Goods | null): void {
    super.setData(goods);
    if (!goods) return;
    const { item, cost, limit } = goods.row;
    // Only the first item and the first cost count; a missing one falls back to zeros.
    const [[id = 0, count = 0] = [], [currency = 0, price = 0] = []] = [item[0], cost[0]];
    // A limit of 0 means unlimited. With a limit of 5 and 3 bought, 2 remain; at 5 bought it is
    // sold out.
    const isSoldOut = limit > 0 && goods.bought >= limit;
    this.item.dataSource = [id, count, 0, null];
    fitLine(this.nameTxt, getNameById(id), NAME_ROOM, NAME_SIZE);
    this.nameTxt.color = getColorById(id);
    this.limitTxt.text = limit > 0 ? `剩余 ${Math.max(0, limit - goods.bought)}` : "不限次数";
    this.currencyImg.skin = getIconById(currency, true);
    this.priceTxt.text = `${price}`;
    this.priceTxt.color = getPropCountById(currency) >= price ? PAYABLE : COLOR_RED;
    // The box must be laid out anew before its width is read, as the price text has just changed.
    // A 100 wide box in the 160 wide button lands at x 30.
    this.priceBox.refresh();
    this.priceBox.x = (this.buyBtn.width - this.priceBox.width) / 2;
    this.soldOutImg.visible = this.item.gray = isSoldOut;
    this.buyBtn.disabled = isSoldOut;
  }

  private buy(): void {
    if (!this.data) return;
    const { id, func, cost } = this.data.row;
    const [currency = 0, price = 0] = cost[0] ?? [];
    useCurrencyConfirm(currency, price, () => ActivityCizhouExchangeCtrl.instance.sendExchangeBuy(func, id));
  }
}
