/*
 * Shows one of four payment tiers with its rewards on three days, and lets the player pay or
 * claim. A tab leads to select, which calls refresh; that reads the state of the tier from
 * FirstPayModel, sets buttons, dots and stamps, and ends with showRewards for the items and sums.
 * FIRST_PAY_UPDATE runs refresh again, so a payment or a claim shows on the open dialog. A loop of
 * one second renews just the countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { TimeUtil } from "../common/TimeUtil";
import { FirstPayCfg } from "../config/FirstPayCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { NOTHING_CHARGED } from "../recharge/localStore";
import { getPrizeStr, setBtnPrize } from "../recharge/prices";
import { ClaimState } from "../widgets/Claimable";
import { FirstPayCtrl } from "./FirstPayCtrl";
import { FirstPayModel } from "./FirstPayModel";
import { FirstPayUI } from "./ui/FirstPayUI";

const [RECHARGE, FIRST_PRODUCT, FIRST_PRICE] = [111, 110, 8];
const SECOND = 1000;
const [ENOUGH, MISSING] = ["#00ff00", "#ef432c"];
const UNIT_GAP = 3;
/** The light round a tab reaches beyond it. */
const BEYOND = 4;
/**
 * Parts of image names in the order of the tabs, first for the caption and then for the large
 * picture: tab 1, when chosen, uses btn_syh_30yuan1.png and bg_syh_30bg.png.
 */
const TABS = [
  ["shouchong", "bg"],
  ["30yuan", "30bg"],
  ["98yuan", "98bg"],
  ["198yuan", "198bg"],
] as const;

/** What the first payments bring, each on three days. */
export class FirstPayPanel extends FirstPayUI {
  override closeOnSide = false;
  private tab = 0;

  protected override initialize(): void {
    super.initialize();
    this.chargeTxt.text = NOTHING_CHARGED;
    this.bgClick.on("click", this, () => this.close());
    for (const [tab, button] of this.tabs.entries()) button.on("click", this, this.select, [tab]);
    this.sureBtn.on("click", this, this.sureTapped);
    this.btnGoPay.on("click", this, () => {
      this.close();
      WindowManager.instance.open(RECHARGE);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIRST_PAY_UPDATE", this, this.refresh);
    this.timerLoop(SECOND, this, this.showCountdown);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showCountdown);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const tiers = FirstPayModel.instance.getFirstInfo();
    // The dialog opens on the first tier with something to claim. When none waits, findIndex gives
    // -1, which the max below turns into tab 0.
    const waiting = tiers.findIndex((tier) => FirstPayModel.instance.isCanResive(tier));
    this.select(Math.max(0, waiting));
    this.showCountdown();
  }

  private get tabs() {
    return [this.select_0, this.select_1, this.select_2, this.select_3];
  }

  private select(tab: number): void {
    this.tab = tab;
    const words = [this.select_teximg_0, this.select_teximg_1, this.select_teximg_2, this.select_teximg_3];
    for (const [i, [word]] of TABS.entries()) {
      const state = i === tab ? 1 : 0;
      const [frame, text] = [this.tabs[i], words[i]];
      if (frame) frame.skin = `shangyehua/btn_syh_yeqian${state}.png`;
      if (text) text.skin = `shangyehua/btn_syh_${word}${state}.png`;
    }
    this.bg.skin = `shangyehua/bg_syh_${TABS[tab]?.[1]}.png`;
    this.refresh();
  }

  private showRewards(): void {
    // Tabs count from 0 and the rows from 1. Without a row the items and texts stay as they are.
    const row = FirstPayCfg.instance.getCfgById(this.tab + 1);
    if (!row) return;
    const slots = [this.reward_1, this.reward_2, this.reward_3, this.reward_4, this.reward_5, this.reward_6];
    for (const [day, rewards] of [row.dayOne, row.dayTwo, row.dayThree].entries()) {
      for (const place of [0, 1]) {
        // Each day has two slots in a row: day index 1 with place 0 gives slots[2], which is
        // reward_3.
        const [slot, reward] = [slots[2 * day + place], rewards[place]];
        if (!slot) continue;
        slot.visible = reward !== undefined;
        if (reward) slot.data = [reward[0], reward[1], 0, null];
      }
    }
    // The tier tied to product 110 asks for that purchase, the others for a total sum of
    // recharges.
    const asked = row.rechargeId === FIRST_PRODUCT ? "购买首充" : `累计充值${row.amount}元`;
    this.infotext.text = `${asked}可获得${row.worth}元的超值福利`;
    this.moneyTxt.text = row.value;
    const paid = FirstPayModel.instance.getAllMoney();
    this.lj_recharge.text = `${getPrizeStr(paid, false)}/${getPrizeStr(row.amount, false)}`;
    this.lj_recharge.color = paid >= row.amount ? ENOUGH : MISSING;
    // The width is read after the new text is set, so the unit stands 3 behind the last digit
    // however long the sums are.
    this.price_dw.x = this.lj_recharge.x + this.lj_recharge.textWidth + UNIT_GAP;
  }

  private refresh(): void {
    const model = FirstPayModel.instance;
    const tiers = model.getFirstInfo();
    const tier = tiers[this.tab];
    const hasPaid = model.giveState === 1;
    const dots = [this.red_0, this.red_1, this.red_2, this.red_3];
    const words = [this.select_teximg_0, this.select_teximg_1, this.select_teximg_2, this.select_teximg_3];
    for (const [i, frame] of this.tabs.entries()) {
      frame.visible = hasPaid;
      const [word, dot] = [words[i], dots[i]];
      if (word) word.visible = hasPaid;
      if (dot) dot.visible = hasPaid && model.isCanResive(tiers[i]);
      // After the first payment, tabs whose tier is still out of reach get a light as the next
      // goals. It starts 4 up and left of the tab and takes no mouse, so that taps still go to the
      // tab.
      const isNext = i > 0 && hasPaid && !model.isReached(tiers[i]);
      if (isNext) this.addEffect(`effect${i}`, "paytab", frame).pos(-BEYOND, -BEYOND).mouseEnabled = false;
      else this.removeEffect(`effect${i}`);
    }
    // Without the tier id, days[0] is the first day and matches receivedImg_1.
    const [, ...days] = model.mathFirstState(tier);
    for (const [i, stamp] of [this.receivedImg_1, this.receivedImg_2, this.receivedImg_3].entries()) {
      stamp.visible = days[i] === ClaimState.claimed;
    }

    const [isReached, canClaim, isOver] = [model.isReached(tier), model.isCanResive(tier), model.isResiveAll(tier)];
    const isFirst = this.tab === 0;
    // The progress line shows while the tier is out of reach or a gift is ready, and goes away
    // between the days.
    this.leichong.visible = !isFirst && (canClaim || !isReached);
    // This button and sureBtn share one place in the layout, so their conditions must not both
    // hold. After the first tab an unreached tier shows this one and a reached tier sureBtn; on
    // the first tab sureBtn also sells, unless isIOSShenhe says otherwise.
    this.btnGoPay.visible = !isFirst && !isReached;
    this.sureBtn.visible = isReached || (isFirst && !DeviceInfoManager.isIOSShenhe());
    this.sureBtn.disabled = isOver;
    this.recvRP.visible = canClaim;
    // Meant for the wait between days: with days [2, 0, 0] the countdown shows, with [2, 1, 0] it
    // does not, because a gift is ready, and with [2, 2, 2] nothing is left to wait for.
    this.djstime.visible = isReached && !canClaim && !isOver;
    // Emptied before the label is chosen, so that no price from another tab stays over a claim
    // label.
    this.txtTTIOs.innerHTML = "";
    if (isReached) this.sureBtn.label = isOver ? "已领取" : "点击领取";
    else setBtnPrize(this.sureBtn, this.txtTTIOs, FIRST_PRICE, "", "元购买");
    this.showRewards();
  }

  /**
   * One button both pays and claims. An unreached tier starts the payment for product 110;
   * otherwise a request goes out for each ready day, so days [2, 1, 1] ask for day 2 and day 3.
   */
  private sureTapped(): void {
    const model = FirstPayModel.instance;
    const tier = model.getFirstInfo()[this.tab];
    if (!model.isReached(tier)) {
      PlatParams.pay(FIRST_PRODUCT);
      return;
    }
    const [id, ...days] = model.mathFirstState(tier);
    if (!model.isCanResive(tier)) SystemNoticeManager.instance.addNotice("奖励已经领取了明天再来吧", true);
    for (const [i, state] of days.entries()) {
      if (state === ClaimState.ready) FirstPayCtrl.instance.getFirstPayReward(id, i + 1);
    }
  }

  /**
   * The text is renewed even while djstime is hidden, so it is current when refresh reveals it.
   */
  private showCountdown(): void {
    this.djstime.text = `${TimeUtil.getServerTimeforNextDay()}后可继续领奖`;
  }
}
