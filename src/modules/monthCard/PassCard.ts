/*
 * Shows one pass with its rewards, its remaining days and a button that claims, buys or renews.
 * show draws the fixed parts and hands over to showState, which decides from the model's record
 * what the button is for; offer then sets price and action. Once a second showDiscount keeps the
 * countdown going. Taps end in MonthCardCtrl for claims, and in the first-payment check or the
 * dialog for both passes for purchases.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { COLOR_RED } from "../common/colours";
import { getNameById } from "../common/items";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { afterFirstPay, buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { setBtnPrize } from "../recharge/prices";
import { MonthCardCtrl } from "./MonthCardCtrl";
import { MonthCardModel } from "./MonthCardModel";
import { PassCardUI } from "./ui/PassCardUI";

const [MONTH, SEASON] = [1, 2];
const BOTH = 101;
/** With fewer days left the month pass can be bought again. */
const RENEWED_FROM = 86005;
const SECOND = 1000;

/**
 * Pairs from the tables are filled up to the four fields of an item record, which the list cells
 * take.
 */
const slots = (pairs: readonly (readonly [number, number])[]): ItemRecord[] =>
  pairs.map(([id, count]) => [id, count, 0, null]);

/** A pass that pays each day; its button buys it, or claims what has come. */
export class PassCard extends PassCardUI {
  private passId = MONTH;
  /**
   * What the button does now, set together with its label.
   */
  private tapped: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    // One listener for good, which looks up tapped at the time of the tap. Adding a listener on
    // each redraw would pile them up.
    this.buyBtn.on("click", this, () => this.tapped?.());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showDiscount);
  }

  protected override removeListeners(): void {
    // Must name the same owner and method as timerLoop did, so that the loop ends with the view.
    this.clearTimer(this, this.showDiscount);
    super.removeListeners();
  }

  /**
   * Compared with the server's time, not the device's. The month pass has no discount.
   */
  private get hasDiscount(): boolean {
    return this.passId === SEASON && MonthCardModel.instance.discountTimeOver > GlobalData.serverTime;
  }

  show(passId: number): void {
    this.passId = passId;
    const model = MonthCardModel.instance;
    const row = model.getMonthlyPassByID(passId);
    const offer = row && RechargeCfg.instance.getRecharCfgByIndex(row.rechargeId);
    // Without a row or an offer the card keeps what it showed before, although passId has already
    // changed.
    if (!row || !offer) return;
    const name = passId === MONTH ? "month" : "season";
    this.bgImg.skin = `monthCard/bg_pass_${name}.jpg`;
    this.nameImg.skin = `monthCard/name_pass_${name}.png`;
    this.aboutTxt.text = passId === MONTH ? `连续${row.days}天，日日有礼` : `整季${row.days}天，豪礼不断`;
    this.onceList.array = slots(offer.rewards);
    this.dailyList.array = slots(row.award);
    // The daily count times the days: 10 a day for 30 days shows ×300. What the purchase brings at
    // once isn't included.
    const totals = row.award.map(([id, count]) => `${getNameById(id)}×${count * row.days}`);
    this.totalTxt.text = `共计可得：${totals.join("、")}`;
    this.showState();
  }

  /**
   * Draws the state anew from the record; with no record all numbers are 0 and the pass is for
   * sale.
   */
  private showState(): void {
    const [, bought = 0, claimed = 0, claimable = 0, today = 0] =
      MonthCardModel.instance.getMonthlyPassResByID(this.passId) ?? [];
    // Paid days not yet claimed: 30 bought and 12 claimed leave 18.
    const left = bought - claimed;
    const canClaim = claimable > claimed;
    const renewedFrom = BlendCfg.instance.getIntParam(RENEWED_FROM)?.[0] ?? 0;
    // Claiming comes before buying. If the limit is 5, a month pass with 4 days left can be
    // renewed and one with 5 can't; the season pass must run out first.
    const canBuy = !canClaim && (left <= 0 || (this.passId === MONTH && left < renewedFrom));
    this.dotImg.visible = canClaim;
    // Nothing to claim and nothing to buy means the pass is running and waits for its next day.
    this.gotImg.visible = !canClaim && !canBuy;
    this.buyBtn.visible = canClaim || (canBuy && !DeviceInfoManager.isIOSShenhe());
    this.stateTxt.text = left > 0 ? `剩余${left}天` : "";
    this.stateTxt.color = "#2be45c";
    // Cleared before offer may fill them again. showDiscount takes an empty old price as the sign
    // that no discount is on display.
    this.oldPriceTxt.text = "";
    this.priceHtml.innerHTML = "";
    if (canClaim) {
      // When today's reward is already claimed, whatever is still claimable comes from earlier
      // days.
      this.buyBtn.label = today === 1 ? "补领" : "领取";
      this.tapped = () => MonthCardCtrl.instance.c2sMonthlyPassGetAwardRes(this.passId);
    } else if (canBuy) this.offer(left > 0);
  }

  private offer(isRenewal: boolean): void {
    const row = MonthCardModel.instance.getMonthlyPassByID(this.passId);
    if (!row) return;
    const priceOf = (index: number): number => RechargeCfg.instance.getRecharCfgByIndex(index)?.price ?? 0;
    // Chosen at drawing time, and the tap below buys this very index. A renewal is possible for
    // the month pass alone, so it doesn't meet a discount.
    const index = this.hasDiscount ? row.discountId : row.rechargeId;
    if (isRenewal) this.buyBtn.label = "续费";
    else if (this.hasDiscount) {
      setBtnPrize(this.buyBtn, this.priceHtml, priceOf(index), "特价", "元");
      this.oldPriceTxt.text = `原价${priceOf(row.rechargeId)}元`;
      this.stateTxt.text = `优惠倒计时:${timeStampToHHMMSS(MonthCardModel.instance.discountTimeOver)}`;
      this.stateTxt.color = "#ffffff";
    } else setBtnPrize(this.buyBtn, this.priceHtml, priceOf(index), "", "元抢购");
    this.tapped = () => this.buy(index);
  }

  /** While the season pass is cheap, both are offered together. */
  private buy(index: number): void {
    const model = MonthCardModel.instance;
    // The season pass counts as cheap here while its discount runs and the player has no record of
    // it.
    const isCheap = model.discountTimeOver > GlobalData.serverTime && !model.getMonthlyPassResByID(SEASON);
    // The month card then opens the dialog with both passes instead of paying, behind the same
    // first-payment check. The season card goes straight to its purchase.
    if (this.passId === MONTH && isCheap) afterFirstPay(() => WindowManager.instance.openDialog(BOTH));
    else buyAfterFirstPay(index);
  }

  private showDiscount(): void {
    // Cards without a discount on display skip the work each second.
    if (this.oldPriceTxt.text === "") return;
    this.showState();
    // showState has just redrawn the card at full price, so this is the tick on which the discount
    // ended. The old price is empty now, so later ticks return early and leave the message
    // standing.
    if (this.hasDiscount) return;
    this.stateTxt.text = "活动已结束";
    this.stateTxt.color = COLOR_RED;
  }
}
