/*
 * Shows the packs of one cycle at a time, day or week, with the time until the next ones. The
 * field cycle decides what showPacks and showTime read from LiBaoModel; a tab sets it,
 * LIBAO_UPDATE redraws the list and a timer the countdown. Purchases go out through LiBaoCtrl or
 * the recharge, and the list changes when the model announces new data.
 */
import { GlobalData } from "../../base/GlobalData";
import { useCurrencyConfirm } from "../common/costs";
import { getNameById } from "../common/items";
import { timeStampToDayHourMin, timeStampToHHMMSS } from "../common/timeFormats";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { getPrizeStr } from "../recharge/prices";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { LiBaoCtrl } from "./LiBaoCtrl";
import { LiBaoModel } from "./LiBaoModel";
import { SyhDailyWeekGiftViewUI } from "./ui/SyhDailyWeekGiftViewUI";

/**
 * These match the argument of getIDS, not the cycle values 1 and 2 of the table.
 */
const [DAY, WEEK] = [0, 1];
const SECOND = 1000;

/** Packs for the day and for the week: free ones, for ingots, and for money. */
export class SyhDailyWeekGiftView extends SyhDailyWeekGiftViewUI {
  private cycle = DAY;

  protected override initialize(): void {
    super.initialize();
    this.daily_BTN.on("click", this, this.showCycle, [DAY]);
    this.week_BTN.on("click", this, this.showCycle, [WEEK]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LIBAO_UPDATE", this, this.showPacks);
    this.addAutoRegisteRedPoint(this.redDotDay, ["libaoDayRp"]);
    this.addAutoRegisteRedPoint(this.redDotWeek, ["libaoWeekRp"]);
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // Must name the same caller and method as timerLoop, or the countdown would go on after
    // closing.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Each opening starts with the day, whichever tab was shown before.
    this.showCycle(DAY);
  }

  private showCycle(cycle: number): void {
    // Set first, because showPacks and showTime below read it.
    this.cycle = cycle;
    this.day.visible = this.daily_BTN.selected = cycle === DAY;
    this.week.visible = this.week_BTN.selected = cycle === WEEK;
    this.showPacks();
    // Called at once, or the other cycle's countdown would stay until the next tick.
    this.showTime();
    this.list.scrollToTop();
  }

  private showTime(): void {
    const { dailyCD, weeklyCD } = LiBaoModel.instance;
    this.time_counter_down_TXT.text = this.cycle === DAY ? timeStampToHHMMSS(dailyCD) : timeStampToDayHourMin(weeklyCD);
  }

  private showPacks(): void {
    // A row may come back as an empty array, which flatMap leaves out of the list.
    this.list.rows = LiBaoModel.instance.getIDS(this.cycle).flatMap(rowOf);
  }
}

/**
 * Turns a pack into a list entry, or into none if the table has no row for it.
 */
function rowOf(id: number): Claimable[] {
  const row = LiBaoModel.instance.getCfgByID(id);
  if (!row) return [];
  const { name, limit, rewards, costType, cost, rechargeId } = row;
  // An unknown count is -1 and is raised to 0: with a limit of 5 this gives 5 left, not 6.
  const left = limit - Math.max(0, LiBaoModel.instance.GetUsedCount(id));
  // A rechargeId above 0 means real money and decides both the price text and the way to pay;
  // otherwise the cost is followed by the currency's name.
  const price = rechargeId > 0 ? getPrizeStr(cost) : `${cost}${getNameById(costType)}`;
  const buy = (): void => {
    if (rechargeId > 0) buyAfterFirstPay(rechargeId);
    else useCurrencyConfirm(costType, cost, () => LiBaoCtrl.instance.buy(id));
  };
  // The state is chosen in order: nothing left counts as claimed even for a free pack, then a free
  // one is ready, and a paid one is notYet. With a limit of 3 and 3 bought, left is 0, hence
  // claimed.
  return [
    {
      id,
      rewards,
      text: `${name}（剩余${left}/${limit}）`,
      state: left <= 0 ? ClaimState.claimed : costType <= 0 ? ClaimState.ready : ClaimState.notYet,
      // Buys directly, without the currency confirmation or payment that buy goes through.
      claim: () => LiBaoCtrl.instance.buy(id),
      go: [price, buy],
    },
  ];
}
