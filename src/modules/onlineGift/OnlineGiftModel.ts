/*
 * Keeps the online gifts in a list, searched by state, and in a map, read by id. A reply from the
 * server fills both, then the red point is set and the update event raised, in that order. The
 * answer to a claim is stored and announced by itself and changes no gift.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { onlineGiftClaimed, onlineGifts } from "./messages";

type Gift = readonly [id: number, state: number, end: number];

const FUNCTION = 8;

/** What staying has brought today. */
export class OnlineGiftModel {
  static get instance(): OnlineGiftModel {
    return ModulesUtil.getInstance(OnlineGiftModel);
  }

  private list: readonly Gift[] | null = null;
  private readonly byId = new Map<number, Gift>();
  private reply: Replied<typeof onlineGiftClaimed> | null = null;

  /** What is left of each time becomes the moment at which it ends. */
  set UpdateRewardReply([gifts]: Replied<typeof onlineGifts>) {
    // With a serverTime of 1,000,000 and 60,000 ms left, the end is 1,060,000. A fixed moment
    // stays right as time passes, where a remainder would have to be counted down.
    this.list = gifts.map(([id, state, left]) => [id, state, GlobalData.serverTime + left]);
    for (const gift of this.list) this.byId.set(gift[0], gift);
    this.setDotDic();
    GlobalData.dispatcher.event("UPDATE_ONLINE_REWARD_REPLY");
  }

  get AwardReply(): Replied<typeof onlineGiftClaimed> | null {
    return this.reply;
  }

  set AwardReply(reply: Replied<typeof onlineGiftClaimed> | null) {
    this.reply = reply;
    GlobalData.dispatcher.event("AWARD_REPLY");
  }

  getOnlineRewardDic(): ReadonlyMap<number, Gift> {
    return this.byId;
  }

  /**
   * Without a list the search gives undefined, so this is true then too, as it is when no gift is
   * counting or ready.
   */
  isOver(): boolean {
    return !this.list?.some(([, state]) => state === ClaimState.notYet || state === ClaimState.ready);
  }

  /** What can be claimed first, else what comes next. */
  getTruerReward(): Gift | null | undefined {
    // Undefined stands for a list that hasn't come; null, below, for one with nothing left to
    // claim or wait for.
    if (!this.list) return undefined;
    const inState = (wanted: number): Gift | undefined => this.list?.find(([, state]) => state === wanted);
    return inState(ClaimState.ready) ?? inState(ClaimState.notYet) ?? null;
  }

  setDotDic(): void {
    // Returns before the red point is touched, so it keeps its last value while the function isn't
    // shown.
    if (!FuncOpenModel.instance.getFuncNeedShow(FUNCTION)) return;
    const waits = this.list?.some(([, state]) => state === ClaimState.ready) ?? false;
    RedPointCtrl.instance.setRPProperty("onlineGiftRP", waits);
  }
}
