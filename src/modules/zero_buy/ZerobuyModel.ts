/*
 * Keeps the state of the packs and of their returned prices as the server last sent it. An update
 * replaces the stored lists, then sets the red point, tells the page to redraw and checks whether
 * everything has been claimed.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { ZeroBuyInfo } from "./messages";

const [FUNCTION, CLOSED] = [902117, 2];

/** Packs whose price comes back some days later. */
export class ZerobuyModel {
  static get instance(): ZerobuyModel {
    return ModulesUtil.getInstance(ZerobuyModel);
  }

  zeroBuyState = 0;
  zeroBuyReward: ZeroBuyInfo[1] = [];
  zeroBuyExtraReward: ZeroBuyInfo[2] = [];

  update([state, rewards, extras]: ZeroBuyInfo): void {
    this.zeroBuyState = state;
    this.zeroBuyReward = rewards;
    this.zeroBuyExtraReward = extras;
    // One ready entry in either list is enough: states 2, 0 and 1 light the point, 2, 0 and 2 do
    // not.
    const waits = [...rewards, ...extras].some(([, now]) => now === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("zeroBuyRP", waits);
    GlobalData.dispatcher.event("ZERO_BUY_UPDATE");
    // Comes after the lists are stored, because the check reads them from the fields.
    this.checkCloseIfAllRewardReceived();
  }

  /** All packs and their prices are taken: nothing is left to come for. */
  checkCloseIfAllRewardReceived(): void {
    const states = [...this.zeroBuyReward, ...this.zeroBuyExtraReward];
    // The length is checked because every is true for an empty list, which would close the
    // function before there is any data.
    if (states.length > 0 && states.every(([, state]) => state === ClaimState.claimed)) {
      FuncOpenModel.instance.setActionOpen(FUNCTION, CLOSED);
    }
  }

  getZeroBuyRewardState(grade: number): ClaimState {
    // A grade that the server did not list counts as notYet. With [[1, 2], [2, 1]], grade 2 gives
    // 1 and grade 3 gives notYet.
    return (this.zeroBuyReward.find(([id]) => id === grade)?.[1] ?? ClaimState.notYet) as ClaimState;
  }

  getZeroBuyExtraRewardState(grade: number): ClaimState {
    return (this.zeroBuyExtraReward.find(([id]) => id === grade)?.[1] ?? ClaimState.notYet) as ClaimState;
  }
}
