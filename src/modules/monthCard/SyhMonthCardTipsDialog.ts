/*
 * Compares the month pass with the discounted season pass and sells either one. The rows come from
 * MonthCardModel, their prices from RechargeCfg through the offer ids in each row. Prices are set
 * on opening; a tap closes the dialog and hands the offer to the first-payment check.
 */
import { RechargeCfg } from "../config/RechargeCfg";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { setBtnPrize } from "../recharge/prices";
import { MonthCardModel } from "./MonthCardModel";
import { SyhMonthCardTipsDialogUI } from "./ui/SyhMonthCardTipsDialogUI";

const [MONTH, SEASON] = [1, 2];
/**
 * Takes a missing id as 0, so the callers needn't check whether the row exists.
 */
const offerOf = (index = 0) => RechargeCfg.instance.getRecharCfgByIndex(index);

/** Whoever wants the month pass hears that the season pass is cheap now. */
export class SyhMonthCardTipsDialog extends SyhMonthCardTipsDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.btnClose.on("click", this, () => this.close());
    this.btnMonth.on("click", this, () => this.buy(this.month?.rechargeId));
    // The season button buys the discounted offer, matching the price it shows, not the full one.
    this.btnTotle.on("click", this, () => this.buy(this.season?.discountId));
  }

  override onOpened(): void {
    super.onOpened();
    const [month, season, cheap] = [
      offerOf(this.month?.rechargeId),
      offerOf(this.season?.rechargeId),
      offerOf(this.season?.discountId),
    ];
    this.tipTxt.text = `季令原价${season?.price ?? 0}元，现仅需${cheap?.price ?? 0}元\n奖励可领${this.season?.days ?? 0}天，更加划算`;
    setBtnPrize(this.btnMonth, null, month?.price ?? 0, "月令", "元");
    setBtnPrize(this.btnTotle, null, cheap?.price ?? 0, "季令", "元");
  }

  private get month() {
    return MonthCardModel.instance.getMonthlyPassByID(MONTH);
  }

  private get season() {
    return MonthCardModel.instance.getMonthlyPassByID(SEASON);
  }

  /**
   * Closes first, so that this dialog doesn't stay over what the purchase opens. Index 0 stands
   * for a missing row or offer and just closes.
   */
  private buy(index = 0): void {
    this.close();
    if (index > 0) buyAfterFirstPay(index);
  }
}
