/*
 * Keeps the day's kills and claims as pairs indexed by kind, 0 for minor monsters and 1 for
 * bosses. A server message replaces them together through saveData, which then updates the red
 * point and announces the change to the panel.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DailyDemonCfg } from "../config/DailyDemonCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { DemonInfo } from "./messages";

type Pair = readonly [minor: number, boss: number];

/** What the player has killed today, and what he has claimed for it: minor monsters first, then bosses. */
export class DailyDemonModel {
  static get instance(): DailyDemonModel {
    return ModulesUtil.getInstance(DailyDemonModel);
  }

  private _killNumber: Pair = [0, 0];
  private _grade: Pair = [1, 1];
  private _receivedTimes: Pair = [0, 0];
  /**
   * Null until the first message; canClaim then counts 0 allowed claims, so nothing can be
   * claimed.
   */
  private _maxReceivedTimes: Pair | null = null;
  private _bornLv: number | null = null;

  get killNumber(): Pair {
    return this._killNumber;
  }

  get grade(): Pair {
    return this._grade;
  }

  get receivedTimes(): Pair {
    return this._receivedTimes;
  }

  get maxReceivedTimes(): Pair | null {
    return this._maxReceivedTimes;
  }

  get bornLv(): number | null {
    return this._bornLv;
  }

  saveData([kills, bossKills, claims, bossClaims, most, mostBoss, eraLevel]: DemonInfo): void {
    this._killNumber = [kills, bossKills];
    // Grades count from 1 and name the next reward: after 2 claims the grade is 3.
    this._grade = [claims + 1, bossClaims + 1];
    this._receivedTimes = [claims, bossClaims];
    this._maxReceivedTimes = [most, mostBoss];
    this._bornLv = eraLevel;
    // The red point is worked out from the fields just stored, so this has to follow the
    // assignments.
    this.checkRP();
    GlobalData.dispatcher.event("DAILY_DEMON_UPDATE");
  }

  /** Whether the kills of a kind suffice for its next reward. */
  canClaim(kind: 0 | 1): boolean {
    // With 2 claims of 5 allowed, row 3 is looked up and its need compared with the kills. A
    // missing row means no reward is left.
    const row = DailyDemonCfg.instance.rowOf(this._bornLv ?? 0, this._grade[kind], kind);
    const isLeft = this._receivedTimes[kind] < (this._maxReceivedTimes?.[kind] ?? 0);
    return row !== null && isLeft && this._killNumber[kind] >= row.need;
  }

  /** The last grade waits without a light. */
  checkRP(): void {
    const isLit = (kind: 0 | 1): boolean =>
      this.canClaim(kind) && DailyDemonCfg.instance.rowOf(this._bornLv ?? 0, this._grade[kind] + 1, kind) !== null;
    RedPointCtrl.instance.setRPProperty("dailyDemonRP", isLit(0) || isLit(1));
  }
}
