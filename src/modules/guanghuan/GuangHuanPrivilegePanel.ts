/*
 * Draws the halo's sale and reward page from GuangHuanModel and the privilege's config row, and
 * passes clicks to GuangHuanCtrl or to the platform's payment. Opening the page and the
 * "GuangHuanUpdate" event both run updateView, which fills the chest and the model and then takes
 * either the locked or the owned branch. That branch decides which button is visible and whether
 * it means renewal. countDown reads this state, so it must run after the branch; the timer then
 * repeats it each second to keep price and discount current.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { COLOR_RED, COLOR_WHITE } from "../common/colours";
import { getIconById } from "../common/items";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { DesignationCfg } from "../config/DesignationCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { GuangHuanRankCfg } from "../config/StarRankCfg";
import { checkShowCompImage } from "../item/ItemUtil";
import { PetStage } from "../magicPet/PetStage";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { setBtnPrize } from "../recharge/prices";
import { RechargeModel } from "../recharge/RechargeModel";
import { SyhModel } from "../shangyehua/SyhModel";
import { GuangHuanCtrl } from "./GuangHuanCtrl";
import { GuangHuanModel } from "./GuangHuanModel";
import { CHEST, GuanghuanPrivilegeViewUI } from "./ui/GuanghuanPrivilegeViewUI";

const DAY_MS = 86_400_000;
const SECOND = 1000;
const TITLE = 70139;
const FROM_BOSSES = 2;
const [KILL_TEXT, MOST_KILLS, KILL_ITEM, MODEL_NAME, RENEWED_FROM] = [99000, 99001, 99003, 99004, 99006];
/**
 * SLOT is one item together with the gap of 10 that the list's spaceX leaves after it, which is
 * why showSlots takes 10 off for the last item.
 */
const [WIDTH, SLOT, MOST_IN_LINE] = [720, 110, 4];
const FEET = 500;

/**
 * A missing row or an empty parameter gives 0, so callers have to cope with 0; showKills, for
 * instance, never divides by less than 1.
 */
const numberOf = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;
const textOf = (id: number): string => BlendCfg.instance.getCfgById(id)?.texts[0] ?? "";
const priceOf = (index: number): number => RechargeCfg.instance.getRecharCfgByIndex(index)?.price ?? 0;

/** Sells the halo and renews it; pays what it brings each day, and what its owner's bosses have left. */
export class GuangHuanPrivilegePanel extends GuanghuanPrivilegeViewUI {
  private readonly circle = PetStage.create().stand(FEET);
  private readonly row = SyhModel.instance.ProtagonistPrivilegeCfgClsTab.get(GuangHuanModel.instance.ID_GuangHuan);
  /**
   * Tells what btnReward means: paying again when true, claiming the daily reward when false.
   * showOwned sets it and showLocked leaves it as it was, so readers must also check that
   * btnReward is visible.
   */
  private isRenewal = false;

  protected override initialize(): void {
    super.initialize();
    if (!this.row) console.error("protagonist_privilege 特权配置错误 ", GuangHuanModel.instance.ID_GuangHuan);
    this.modelBox.addChild(this.circle);
    Object.assign(this.txtKillDesc.style, { fontSize: 20, color: "#fff3d6", align: "center", leading: 6 });
    this.btnPay.on("click", this, this.unlock);
    // The meaning is looked up at the click, so the handler stays bound once while showOwned
    // switches the button between claiming and renewing.
    this.btnReward.on("click", this, () => (this.isRenewal ? this.pay() : GuangHuanCtrl.instance.GetDailyReward()));
    this.btnBossReward.on("click", this, () => GuangHuanCtrl.instance.GetBossReward(FROM_BOSSES));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GuangHuanUpdate", this, this.updateView);
    this.timerLoop(SECOND, this, this.countDown);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.countDown);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
    // The page is drawn from what the model already holds before fresh data is requested, so the
    // player does not wait for the reply to see it.
    GuangHuanCtrl.instance.ReqProtagonistPrivilegeData();
  }

  private get discountEnd(): number {
    return GuangHuanModel.instance.GuanghuanTotleInfo?.[6] ?? 0;
  }

  private get hasDiscount(): boolean {
    // At the exact end time the discount is already over, since the comparison is strict.
    return this.discountEnd > GlobalData.serverTime;
  }

  /** The offer that is paid now. */
  private get offer(): number {
    // Slot 5 of the info holds the recharge index that counts during the discount; afterwards the
    // config row's own index applies. A missing index becomes 0.
    return (this.hasDiscount ? GuangHuanModel.instance.GuanghuanTotleInfo?.[5] : this.row?.rechargeId) ?? 0;
  }

  private updateView(): void {
    if (!this.row) return;
    this.showKills();
    const { rankInfo, guanghuanInfo } = GuangHuanModel.instance;
    const { showIds } = GuangHuanRankCfg.instance;
    // Ten stars share one look: star 37 gives index 3. Stars past the last look keep the last one,
    // and an empty list ends in look 0.
    this.circle.showLook(showIds[Math.min(showIds.length - 1, Math.floor(rankInfo[1] / 10))] ?? 0);
    this.txtModelName.text = textOf(MODEL_NAME);
    this.listPriviege.array = this.row.descList;
    // Slot 4 tells owned from locked, slot 3 is 1 once today's reward is claimed, and slot 9 is
    // the time at which the halo ends.
    if (guanghuanInfo?.[4]) this.showOwned(guanghuanInfo[3] === 1, guanghuanInfo[9]);
    else this.showLocked();
    this.countDown();
  }

  private showKills(): void {
    const kills = GuangHuanModel.instance.guanghuanInfo?.[11] ?? 0;
    const most = numberOf(MOST_KILLS);
    this.txtKill.text = `${kills}/${most}`;
    this.txtKillDesc.innerHTML = textOf(KILL_TEXT);
    this.imgItemProgress.skin = getIconById(numberOf(KILL_ITEM));
    // Height of the part of the chest that stays empty. With 30 of 120 kills it is 104 * 0.75 =
    // 78, so the lowest 26 pixels are filled; kills above the maximum count as the maximum.
    const empty = CHEST * (1 - Math.min(kills, most) / Math.max(1, most));
    this.imgFilled.scrollRect = { x: 0, y: empty, width: CHEST, height: CHEST - empty };
    // The crop draws its strip from the top of the sprite, so the sprite moves down by the same
    // amount to keep the filling on the chest's bottom.
    this.imgFilled.y = empty;
    this.rpBossReward.visible = GuangHuanModel.instance.flag && kills > 0;
  }

  private showLocked(): void {
    const rewards = RechargeCfg.instance.getRecharCfgByIndex(this.row?.rechargeId ?? 0)?.rewards ?? [];
    // Config rewards are pairs of id and count; the item cells take four-part records, so the rest
    // is padded.
    const items = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    const title = DesignationCfg.instance.getCfgById(TITLE);
    this.boxUnlock.visible = true;
    this.boxDaily.visible = false;
    // The title shows itself beside the halo.
    this.showSlots(
      this.listUnlock,
      items.filter((item) => !checkShowCompImage(item)[1]),
    );
    this.imgTitle.visible = title !== null;
    if (title) this.imgTitle.skin = `resources/icon/designation/${title.picture}.png`;
    // With the button hidden here, countDown finds no offer and hides the discount parts as well.
    this.btnPay.visible = !DeviceInfoManager.isIOSShenhe();
    this.btnReward.visible = this.imgGot.visible = false;
    this.txtRemainedDay.text = "";
  }

  private showOwned(isClaimed: boolean, end: number): void {
    const left = end - GlobalData.serverTime;
    // An expired halo has a negative remainder and can't be claimed, even if today's reward was
    // not taken.
    const canClaim = left >= 0 && !isClaimed;
    this.boxUnlock.visible = this.btnPay.visible = this.imgTitle.visible = false;
    this.boxDaily.visible = true;
    this.showSlots(
      this.listDaily,
      (this.row?.dailyAward ?? []).map(([id, count]): ItemRecord => [id, count, 0, null]),
    );
    // Claiming goes before renewing. With a limit of 172800000 ms, a player with one day left is
    // offered renewal only after today's claim; with five days left, the claimed mark shows
    // instead.
    this.isRenewal = !canClaim && left <= numberOf(RENEWED_FROM);
    this.btnReward.visible = canClaim || (this.isRenewal && !DeviceInfoManager.isIOSShenhe());
    if (canClaim) this.btnReward.label = "领取";
    this.rpReward.visible = canClaim;
    this.imgGot.visible = !this.btnReward.visible;
    // A started day counts as a whole one: 90000000 ms is 1.04 days and shows as 2. Expired time
    // shows as 0.
    this.txtRemainedDay.text = `剩余${Math.max(0, Math.ceil(left / DAY_MS))}天`;
  }

  /** In the middle, as many as a line takes. */
  private showSlots(list: typeof this.listDaily, items: readonly ItemRecord[]): void {
    const shown = items.slice(0, MOST_IN_LINE);
    // Three items take 3 * 110 - 10 = 320 pixels, which puts the list at x = 200 on the 720 wide
    // page.
    list.width = shown.length * SLOT - 10;
    list.x = (WIDTH - list.width) / 2;
    list.array = shown;
  }

  /** The price as it is at the moment, and how long it stays. */
  private countDown(): void {
    const isOffered = this.btnPay.visible || (this.btnReward.visible && this.isRenewal);
    const { hasDiscount } = this;
    this.boxDiscount.visible = isOffered && hasDiscount;
    // Unlike the discount box, this line stays after the discount has run out, to say that it is
    // over. Only an end time of 0 hides it.
    this.txtDiscountTime.visible = isOffered && this.discountEnd > 0;
    // Leaving here keeps the claim label that showOwned gave btnReward; the price label below
    // would replace it.
    if (!isOffered) return;
    const full = this.row?.rechargeId ?? 0;
    const button = this.btnPay.visible ? this.btnPay : this.btnReward;
    setBtnPrize(button, null, priceOf(this.offer), "", this.btnPay.visible ? "元解锁" : "元续费");
    this.txtOldPrice.text = `原价${priceOf(full)}元`;
    this.txtDiscountTime.text = hasDiscount ? `优惠倒计时:${timeStampToHHMMSS(this.discountEnd)}` : "活动已结束";
    this.txtDiscountTime.color = hasDiscount ? COLOR_WHITE : COLOR_RED;
  }

  private unlock(): void {
    const index = this.row?.rechargeId ?? 0;
    // A missing index is reported instead of paid, and a recharge count other than 0 makes the
    // click do nothing.
    if (!index) SystemNoticeManager.instance.addNotice(`充值id配置错误 ${this.row?.Id}`, true);
    else if (!RechargeModel.instance.getRechargeCountByIndex(index)) this.pay();
  }

  private pay(): void {
    // The offer is worked out at this moment, so a discount that ends while the page is open no
    // longer applies to the payment.
    PlatParams.pay(this.offer);
  }
}
