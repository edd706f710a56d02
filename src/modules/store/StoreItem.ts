/*
 * Shows one ware in a cell and keeps it current while it is on display. `setData` fills what is
 * fixed for the ware, then `showState` adds what depends on purchases and purse. Events about
 * either run `showState` again on its own, so the fixed parts are not rebuilt.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { fitLine } from "../common/fitLine";
import { getColorById, getIconById, getNameById } from "../common/items";
import { NAME_ROOM, NAME_SIZE, StoreItemUI } from "./ui/StoreItemUI";
import { isLimited, isSoldOut, leftOf, openWare, type Ware } from "./wares";

const PAYABLE = "#ffd592";
/**
 * By `limit[0]`. Other periods find no word here, and the text then starts with the remaining
 * count.
 */
const PERIODS: Readonly<Record<number, string>> = { 1: "今日", 2: "本周" };

/** What a shop sells, for how much, and how often yet. A tap leads to the counter. */
export class StoreItem extends StoreItemUI {
  protected override initialize(): void {
    super.initialize();
    // Lets the tap through to the cell, whose `clickHandler` opens the counter.
    this.item.mouseEnabled = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["STORE_JIUMEN_UPDATE", "PLAYER_UPDATE_MONEY", "UPDATE_ITEM_SCORE", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.showState);
    }
  }

  override setData(ware: Ware | null): void {
    super.setData(ware);
    if (!ware) return;
    const { itemId, count, price } = ware;
    this.item.dataSource = [itemId, count, 0, null];
    fitLine(this.nameTxt, getNameById(itemId), NAME_ROOM, NAME_SIZE);
    this.nameTxt.color = getColorById(itemId);
    this.currencyImg.skin = getIconById(price[0] ?? 0, true);
    this.priceTxt.text = `${price[1]}`;
    // The box has to take in the new price before its width is read for centring: a box of 90 in a
    // cell of 150 goes to 30.
    this.priceBox.refresh();
    this.priceBox.x = (this.width - this.priceBox.width) / 2;
    this.showState();
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.data) openWare(this.data);
  }

  private showState(): void {
    const ware = this.data;
    // The listeners also run in cells that hold no ware.
    if (!ware) return;
    const [currency = 0, price = 0] = ware.price;
    const period = PERIODS[ware.limit[0] ?? 0] ?? "";
    // Never shows less than 0, even if more was bought than the limit allows.
    this.limitTxt.text = isLimited(ware) ? `${period}剩余 ${Math.max(0, leftOf(ware))}` : "";
    // Having exactly the price is enough: 50 for a ware of 50 is not red.
    this.priceTxt.color = getPropCountById(currency) >= price ? PAYABLE : COLOR_RED;
    this.soldOutImg.visible = this.item.gray = isSoldOut(ware);
  }
}
