/*
 * Asks how many tries to buy and sends that number to the server. Each opening reads the daily
 * limit and the price anew, then either refuses with a message or sets the stepper's range. The
 * stepper's changes drive the total, and buying closes the dialog without waiting for an answer.
 */
import { Channel } from "../../net/Channel";
import { getPropCountById, goldNotEnoughAlert } from "../common/costs";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { INGOT } from "../player/currencies";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { storeFacts } from "./facts";
import { buyTries } from "./messages";
import { QuickAlertUI } from "./ui/QuickAlertUI";

const TRIES = 310002;

/** Sells more tries of the festival's games, so many a day. */
export class QuickBuyDialog extends QuickAlertUI {
  private stepper!: NumInputCtrl;
  private unitPrice = 0;

  protected override initialize(): void {
    super.initialize();
    this.stepper = new NumInputCtrl(this.numInput, this.addBtn, this.reduceBtn, this.addTenBtn, this.reduceTenBtn);
    this.priceImg.skin = this.totalPriceImg.skin = getIconById(INGOT, true);
    this.purchaseBtn.on("click", this, this.buy);
  }

  protected override addListeners(): void {
    super.addListeners();
    // The stepper keeps listeners of its own, so they are added and removed along with the
    // dialog's.
    this.stepper.addListeners();
    this.addAutoListener(this.stepper, "change", this, this.showTotal);
  }

  protected override removeListeners(): void {
    this.stepper.removeListeners();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Without the parameter both are 0, so nothing is left to buy and the dialog refuses.
    const [perDay = 0, unitPrice = 0] = BlendCfg.instance.getIntParam(TRIES) ?? [];
    // Stored before the stepper is touched, because `showTotal` multiplies by it on every change.
    this.unitPrice = unitPrice;
    this.priceTxt.text = `${unitPrice}`;
    const left = perDay - storeFacts.triesBought();
    // The 1 keeps a price of 0 from dividing by zero.
    const affordable = Math.floor(getPropCountById(INGOT) / Math.max(1, unitPrice));
    // The daily limit comes first, so a player who lacks both tries and ingots hears of the limit
    // alone.
    if (left <= 0) this.refuse(() => SystemNoticeManager.instance.addNotice("今日购买次数已用完", true));
    else if (affordable < 1) this.refuse(goldNotEnoughAlert);
    else {
      this.leftTxt.text = `今日还可购买${left}次`;
      this.stepper.notice = "";
      this.stepper.min = 1;
      // With 3 tries left and 500 ingots at 200 each, 2 are affordable, so the stepper ends at 2.
      this.stepper.max = Math.min(affordable, left);
      this.stepper.value = 1;
      this.stepper.notice = "购买数量";
    }
  }

  private refuse(tell: () => void): void {
    tell();
    this.close();
  }

  private showTotal(): void {
    this.totalPriceTxt.text = `${this.stepper.value * this.unitPrice}`;
  }

  private buy(): void {
    Channel.instance.publish(buyTries, [this.stepper.value]);
    this.close();
  }
}
