/*
 * Holds the last invitation data from the server and derives red points from it. getInfo and
 * updateAwards work in the same order: store the data, set the red points, then fire the event, so
 * that listeners already read the new values.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { InviteAward, InviteGift } from "./messages";

const INVITATION = 227;
const [MOST, GIFT] = [45001, 45003];
export const [SHARES, FRIENDS, TODAY] = [1, 2, 3];

/** What inviting others brings. */
export class InvitationModel {
  static get instance(): InvitationModel {
    return ModulesUtil.getInstance(InvitationModel);
  }

  state = 0;
  times = 0;
  /** On the server's clock. */
  cold = 0;
  awards: readonly InviteAward[] = [];
  /**
   * Read once when the model is made; a missing parameter gives 0.
   */
  readonly maxNum = BlendCfg.instance.getIntParam(MOST)?.[0] ?? 0;

  get gift(): readonly (readonly [itemId: number, count: number])[] {
    // The parameter is a flat list of ids and counts in turn. [11, 5, 12] gives [[11, 5], [12,
    // 1]], as a last id without a count counts once.
    const parts = BlendCfg.instance.getIntParam(GIFT) ?? [];
    return parts.flatMap((id, i) => (i % 2 === 0 ? [[id, parts[i + 1] ?? 1] as const] : []));
  }

  getInfo([times, cooldown, state]: InviteGift): void {
    // The server sends the time that is left, which is turned into a moment: 5000 left at server
    // time 100000 is stored as 105000.
    Object.assign(this, { times, state, cold: cooldown + GlobalData.serverTime });
    this.setRP();
    GlobalData.dispatcher.event("INVITATION_UPDATE");
  }

  setRP(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(INVITATION);
    RedPointCtrl.instance.setRPProperty("invitationRP", isOpen && this.state === ClaimState.ready);
  }

  updateAwards([awards]: readonly [readonly InviteAward[]]): void {
    this.awards = awards;
    // An award without a row in invite_award has no type and so matches none.
    const has = (type: number, is: (state: number) => boolean): boolean =>
      awards.some(([id, state]) => DataCfg.getCfgById("invite_award", id)?.type === type && is(state));
    const isReady = (state: number): boolean => state === ClaimState.ready;
    const points = RedPointCtrl.instance;
    // Awards for shares light the point only when ready, those of today for as long as they aren't
    // claimed.
    points.setRPProperty("fenxiangRp", has(SHARES, isReady) || has(TODAY, (state) => state !== ClaimState.claimed));
    points.setRPProperty("yaoqingRp", has(FRIENDS, isReady));
    GlobalData.dispatcher.event("Invitationgift_CHANGE");
  }
}
