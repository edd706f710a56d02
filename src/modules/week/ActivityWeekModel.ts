/*
 * Keeps the last replies about paid logins, weekly activity and the fund, and works out from them
 * the state of every reward. Each reply replaces the former one whole, then sets a red point, then
 * sends an event, and the windows read the model again. Until a reply has come the getters fall
 * back to 0 or notYet, so windows can be opened before it.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { Fund, loginPay, weekTasks } from "./messages";

const OFFERS = 5600;

/**
 * Rows keep the order of the table. An unknown event gives an empty list, for which some is false
 * and every is true.
 */
export const tiersOf = (event: string): readonly RowOf<"pay_tier">[] =>
  DataCfg.rows("pay_tier").filter((tier) => tier.event === event);

/** What the week brings: for payments, for being active, and from the fund. */
export class ActivityWeekModel {
  static get instance(): ActivityWeekModel {
    return ModulesUtil.getInstance(ActivityWeekModel);
  }

  private logins: Replied<typeof loginPay> | null = null;
  private week: Replied<typeof weekTasks> | null = null;
  private kept: Fund = [0, 0, []];

  initData(state: Replied<typeof loginPay>): void {
    this.logins = state;
    RedPointCtrl.instance.setRPProperty(
      "activityPay",
      state[0].some(([, claim]) => claim === ClaimState.ready),
    );
    GlobalData.dispatcher.event("ACTIVITY_WEEK_UPDATE");
  }

  /**
   * The reply is stored first because itemState and isReady read it. The red point is set before
   * the event because the foot of WeekLoginPay reads it and that page names this event among its
   * changes.
   */
  initWeek(state: Replied<typeof weekTasks>): void {
    this.week = state;
    const waits = this.itemState === ClaimState.ready || tiersOf("weekPoints").some((t) => this.isReady(t));
    RedPointCtrl.instance.setRPProperty("activityWeek", waits);
    GlobalData.dispatcher.event("ACTIVITY_WEEK_KUANGHUAN_UPDATE");
  }

  getCfg(id: number): RowOf<"week_offer"> | null {
    return DataCfg.getCfgById("week_offer", id);
  }

  /** Whether anything is sold. */
  checkPay(): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(OFFERS);
  }

  /** Everything for this week's payments is claimed. */
  showState(): boolean {
    // False before the first reply, but true for a reply with no rewards in it.
    return this.logins?.[0].every(([, state]) => state === ClaimState.claimed) ?? false;
  }

  /** The same for being active. */
  isHide(): boolean {
    return (
      this.itemState === ClaimState.claimed && tiersOf("weekPoints").every(({ id }) => this.week?.[2].includes(id))
    );
  }

  loginState(id: number): ClaimState {
    // The cast checks nothing at run time, so the numbers in the reply have to match ClaimState.
    return (this.logins?.[0].find(([known]) => known === id)?.[1] ?? ClaimState.notYet) as ClaimState;
  }

  get yuan(): number {
    return this.logins?.[1] ?? 0;
  }

  get points(): number {
    return this.week?.[0] ?? 0;
  }

  progressOf(task: number): number {
    return this.week?.[1].find(([id]) => id === task)?.[2] ?? 0;
  }

  pointState({ id, need }: RowOf<"pay_tier">): ClaimState {
    // Claimed is tested first, since the points stay above the need after a claim. With 120 points
    // a tier that needs 100 is ready, and claimed once its id is in the list.
    if (this.week?.[2].includes(id)) return ClaimState.claimed;
    return this.points >= need ? ClaimState.ready : ClaimState.notYet;
  }

  get itemState(): ClaimState {
    return (this.week?.[3] ?? ClaimState.notYet) as ClaimState;
  }

  private isReady(tier: RowOf<"pay_tier">): boolean {
    return this.pointState(tier) === ClaimState.ready;
  }

  // ---- the fund

  get fund(): Fund {
    return this.kept;
  }

  /**
   * Assigning has effects beyond storing: fundState reads the kept value, so that is replaced
   * before the red point is worked out and the event sent.
   */
  set fund(fund: Fund) {
    this.kept = fund;
    const waits = tiersOf("weekFund").some(({ id }) => this.fundState(id) === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("weekFundRP", waits);
    GlobalData.dispatcher.event("WEEK_FUND_UPDATE");
  }

  /**
   * Days add up and do not lapse: with a fund of [1, 3, [1]], day 1 is claimed, days 2 and 3 are
   * ready and day 4 is not yet. Without payment an unclaimed day is never ready.
   */
  fundState(day: number): ClaimState {
    const [isPaid, today, claimed] = this.kept;
    if (claimed.includes(day)) return ClaimState.claimed;
    return isPaid === 1 && today >= day ? ClaimState.ready : ClaimState.notYet;
  }
}
