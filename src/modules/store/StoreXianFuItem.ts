/*
 * Fills one card of the estate's shop and keeps it current. The data setter writes what depends on
 * the ware alone, then hands over to a second step for what also depends on the player's money and
 * purchases. The listeners repeat only that second step, so a purchase or a change of money
 * doesn't lay out the name and price again.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { fitLine } from "../common/fitLine";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { NAME_ROOM, NAME_SIZE, StoreXianFuItemUI } from "./ui/StoreXianFuItemUI";
import { isLimited, isSoldOut, leftOf, openWare, type Ware } from "./wares";

const PAYABLE = "#ffd592";

/** A ware of the estate's shop, with what it cost before if it is cheaper now. */
export class StoreXianFuItem extends StoreXianFuItemUI {
  protected override initialize(): void {
    super.initialize();
    // The ware is read at the tap, not when the handler is made, so a card that has been given
    // another ware opens that one.
    this.puchaseBtn.on("click", this, () => this.data && openWare(this.data));
    this.zeKouHTml.style.align = "center";
    this.zeKouHTml.style.fontSize = 18;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "STORE_JIUMEN_UPDATE", this, this.showState);
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_UPDATE_MONEY", this, this.showState);
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_ITEM_SCORE", this, this.showState);
  }

  override setData(ware: Ware | null): void {
    super.setData(ware);
    if (!ware) return;
    const {
      itemId,
      count,
      price: [currency = 0, price = 0],
      fullPrice,
    } = ware;
    this.item.dataSource = [itemId, count, 0, null];
    fitLine(this.itemName, getNameById(itemId), NAME_ROOM, NAME_SIZE);
    this.itemName.color = getColorById(itemId);
    this.priceImg.skin = this.nowPriceImg.skin = getIconById(currency, true);
    this.nowPriceTxt.text = `${price}`;
    this.price.visible = this.zeKouImg.visible = fullPrice > price;
    this.priceTxt.text = `${fullPrice}`;
    // The line starts left of the coin and ends 4 pixels past the digits. With the layout's 80 and
    // 46, a text 40 wide gives 80 + 40 + 4 - 46 = 78. The text must be set first, or the old width
    // is measured.
    this.underLine.width = this.priceTxt.x + this.priceTxt.textWidth + 4 - this.underLine.x;
    // Tenths of the full price, to one decimal: 75 of 100 gives 75 / 10 = 7.5. The lower bound of
    // 1 avoids a division by zero.
    const tenths = Math.round((price / Math.max(1, fullPrice)) * 100) / 10;
    this.zeKouHTml.innerHTML = formatHtmlStrByColor("#ffffff", `${tenths}折`);
    this.showState();
  }

  private showState(): void {
    const ware = this.data;
    if (!ware) return;
    const [currency = 0, price = 0] = ware.price;
    const [, most = 0] = ware.limit;
    this.limit.visible = isLimited(ware);
    // Shows what has been bought, not what is left: with a limit of 5 and 3 left it reads 2/5.
    this.limitCount.text = `${most - leftOf(ware)}/${most}`;
    this.nowPriceTxt.color = getPropCountById(currency) >= price ? PAYABLE : COLOR_RED;
    this.maxCountTxt.visible = this.puchaseBtn.disabled = isSoldOut(ware);
  }
}
