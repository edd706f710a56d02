/*
 * Keeps the sign-in state of two tracks, the game's daily one and the app's, as the server last
 * sent it. getSign stores a reply, relights the red dots, fires GET_SIGN and then opens the window
 * of rewards for a day just gained. To know that a day was gained, startSign must have noted the
 * count before the reply with the higher count arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { formatItemData } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { monthCardFacts } from "../monthCard/facts";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { AppActivity, SignState } from "./messages";
import { app, daily, type SignTrack, tracks } from "./tracks";

const GAINS = 212;
const SCORE = 96350001;
const DOUBLED = "shangyehua/quality_zongzi_guishu.png";

interface Signed {
  readonly count: number;
  readonly claimed: readonly number[];
  readonly isOpen: boolean;
}

/** What the player has signed this month. */
export class SignModel {
  static get instance(): SignModel {
    return ModulesUtil.getInstance(SignModel);
  }

  dayNumber = 0;
  SignReply = 0;
  activityData: AppActivity | null = null;
  private readonly signedOn = new Map<SignTrack, Signed>();
  /** How much was signed when the player has tapped, until what came of it is shown. */
  private readonly pending = new Map<SignTrack, number>();

  getSign([count, claimed, isOpen, days, , appCount, appClaimed, appOpen]: SignState): void {
    // Both tracks are stored before GET_SIGN goes out, because its listeners read them back
    // through of().
    this.signedOn.set(daily, { count, claimed, isOpen });
    this.signedOn.set(app, { count: appCount, claimed: appClaimed, isOpen: appOpen });
    this.dayNumber = days;
    this.setDotDic();
    GlobalData.dispatcher.event("GET_SIGN");
    this.showSignReward();
  }

  of(track: SignTrack): Signed {
    // Until the first reply a track reads as closed with nothing signed, so callers need no null
    // check.
    return this.signedOn.get(track) ?? { count: 0, claimed: [], isOpen: false };
  }

  /** Currencies are kept by the player; the shop reads this one there, too. */
  get zdScore(): number {
    return getPropCountById(SCORE);
  }

  milestoneState(track: SignTrack, index: number): ClaimState {
    const { count, claimed } = this.of(track);
    // An index past the end of the table needs infinitely many days and so stays notYet.
    const needed = DataCfg.rows("sign_milestone")[index]?.days ?? Number.POSITIVE_INFINITY;
    if (count < needed) return ClaimState.notYet;
    return claimed.includes(index) ? ClaimState.claimed : ClaimState.ready;
  }

  setDotDic(): void {
    const isLit = (track: SignTrack): boolean =>
      this.of(track).isOpen ||
      DataCfg.rows("sign_milestone").some((_, i) => this.milestoneState(track, i) === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("signRP", isLit(daily));
    RedPointCtrl.instance.setRPProperty("appSignRP", isLit(app));
  }

  // ---- what a day has brought

  startSign(track: SignTrack): void {
    this.pending.set(track, this.of(track).count);
  }

  showSignReward(): void {
    for (const track of tracks) {
      const before = this.pending.get(track);
      // A reply that doesn't raise the count leaves the note in place, so the reward still shows
      // when the right one comes.
      if (before === undefined || this.of(track).count <= before) continue;
      this.pending.delete(track);
      // The old count is also the zero-based index of the day just signed: with 4 signed before,
      // the fifth day is row 4.
      const row = DataCfg.rows("sign_day")[before];
      if (!row) continue;
      const rewards = track.ofDay(row);
      const isDouble = track === daily && monthCardFacts.isOwned();
      // Keys are positions in the doubled list: of 2 rewards, the copies stand at 2 and 3, and
      // those two get the picture.
      const tags = Object.fromEntries(isDouble ? rewards.map((_, i) => [rewards.length + i, DOUBLED]) : []);
      const shown = formatItemData(isDouble ? [...rewards, ...rewards] : rewards);
      WindowManager.instance.open(GAINS, [shown, "", 0, tags]);
    }
  }

  // ---- the app's own offer

  initActivityData(record: AppActivity): void {
    this.activityData = record;
    GlobalData.dispatcher.event("APP_ACTIVITY_UPDATE");
  }

  getTitle(): string {
    return this.activityData?.[4] ?? "";
  }
}
