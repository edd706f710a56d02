import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { allWins, Note, Won, wheelState } from "./messages";

/** The wheel of the god of wealth, as the server has told it last. */
export class PayRewardModel {
  static get instance(): PayRewardModel {
    return ModulesUtil.getInstance(PayRewardModel);
  }

  /** Draws that are left; one that is free comes on top. */
  rewardCount = 0;
  free = false;
  /** The wealth points of the day. */
  caifu = 0;
  /** What the last draw has brought. */
  noteList: readonly Note[] = [];
  /** All that the player has won; null until he asks. */
  PayRewardNoteList: readonly Won[] | null = null;
  /** The latest great wins of the server, the newest last. */
  svrBroadcastList: Replied<typeof allWins>[0] = [];
  private milestones: Replied<typeof wheelState>[3] = [];

  getNoteList(): readonly Note[] {
    return this.noteList;
  }

  getRewardStart(grade: number): ClaimState {
    return (this.milestones.find(([id]) => id === grade)?.[1] ?? ClaimState.notYet) as ClaimState;
  }

  /** The milestone to show: one that can be claimed, else the next one. */
  getgRade(): readonly [grade: number, state: number] {
    const first = (wanted: number) => this.milestones.find(([, state]) => state === wanted);
    return first(ClaimState.ready) ?? first(ClaimState.notYet) ?? this.milestones.at(-1) ?? [0, ClaimState.notYet];
  }

  take([draws, free, wealth, milestones]: Replied<typeof wheelState>): void {
    Object.assign(this, { rewardCount: draws, free, caifu: wealth, milestones });
    const isLit = free || draws > 0 || milestones.some(([, state]) => state === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("payRewardRP", isLit);
    GlobalData.dispatcher.event("PAYREWARD_UPDATE");
  }
}
