/*
 * Holds the latest word from the server on the month card, the boss rewards and the passes. Each
 * method that takes a message stores it first, then renews the red points, then sends its event,
 * so listeners find the new state already in place. Views and facts read from here and don't
 * change anything.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { MonthCardInfo, PassRecord, passes } from "./messages";

const MONTH_PASS = 1;

/** The month card, and the passes that bring something each day. */
export class MonthCardModel {
  static get instance(): MonthCardModel {
    return ModulesUtil.getInstance(MonthCardModel);
  }

  /**
   * In the order held, days, end. Until the first reply the card counts as not held and there are
   * no days.
   */
  MonthCardInfoReply: MonthCardInfo = [0, [], 0];
  /** Rewards for bosses that were killed with the card, and how many of them were given. */
  totalMun = 0;
  giveNum = 0;
  /** When the season pass costs its full price again. */
  discountTimeOver = 0;
  /**
   * Replaced as a whole by each passes message, so a pass missing from it counts as not held.
   */
  private records: readonly PassRecord[] = [];

  /** 1 while the card is held. */
  get flag(): number {
    return this.MonthCardInfoReply[0];
  }

  isMonthCardActive(): boolean {
    return this.flag === 1;
  }

  /**
   * Held while paid days are left: 30 bought and 12 claimed is true, 30 and 30 is false. Without a
   * record both default to 0, which is false too.
   */
  hasMonthPass(): boolean {
    const [, bought = 0, claimed = 0] = this.getMonthlyPassResByID(MONTH_PASS) ?? [];
    return bought > claimed;
  }

  getMonthCardInfoReply(info: MonthCardInfo): void {
    this.MonthCardInfoReply = info;
    this.checkRP();
    GlobalData.dispatcher.event("GET_MONTH_CARD_INFO_REPLY");
  }

  /**
   * Stores the same data as the first reply does, under another event name; a view that shows the
   * card listens for both.
   */
  updateMonthCardInfo(info: MonthCardInfo): void {
    this.MonthCardInfoReply = info;
    this.checkRP();
    GlobalData.dispatcher.event("UPDATE_MONTH_CARD_INFO");
  }

  takeBossKills(earned: number, given: number): void {
    this.totalMun = earned;
    this.giveNum = given;
    this.checkRP();
    GlobalData.dispatcher.event("WEEK_BOSS_UPDATE");
  }

  s2cMontlyPassRes([records, discountEnd]: Replied<typeof passes>): void {
    this.records = records;
    this.discountTimeOver = discountEnd;
    this.checkRP();
    GlobalData.dispatcher.event("MONTHLY_PASS_UPDATE_REPLY");
  }

  getMonthlyPassByID(id: number): RowOf<"monthly_pass"> | null {
    return DataCfg.getCfgById("monthly_pass", id);
  }

  /** Null while the pass isn't held. */
  getMonthlyPassResByID(id: number): PassRecord | null {
    return this.records.find(([known]) => known === id) ?? null;
  }

  /**
   * Safe to call at any time, as it derives all three points from the stored state. Days of the
   * card that are ready light the first even when the card itself has run out.
   */
  checkRP(): void {
    const points = RedPointCtrl.instance;
    const [, days] = this.MonthCardInfoReply;
    points.setRPProperty(
      "monthCardRP",
      days.some(([, state]) => state === ClaimState.ready),
    );
    // Boss rewards need the card to be held now: 5 earned and 3 given light the point, but not
    // with flag at 0.
    points.setRPProperty("weekCardRP2", this.flag === 1 && this.totalMun > this.giveNum);
    // One pass with more days claimable than claimed is enough, whichever pass it is.
    points.setRPProperty(
      "monthlyPassRP",
      this.records.some(([, , claimed, claimable]) => claimable > claimed),
    );
  }
}
