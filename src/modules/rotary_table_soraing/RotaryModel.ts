import type { GameEvent, RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { Lucky, Note, WheelState } from "./messages";

/** What a wheel's views listen to. */
export interface WheelEvents {
  readonly update: GameEvent;
  readonly drawn: GameEvent;
  readonly record: GameEvent;
  readonly lucky: GameEvent;
}

/** How a treasure wheel stands: its prices, the player's points, and what was won. */
export abstract class RotaryModel {
  abstract readonly events: WheelEvents;
  protected abstract readonly redPoint: RedPoint;

  type = 0;
  param = 0;
  _oneMoney = 0;
  _tenMoney = 0;
  restTm = 0;
  score = 0;
  pool = 0;
  PayRewardNoteList: readonly Note[] | null = null;
  svrBroadcastList: readonly Lucky[] | null = null;
  getNoteList: readonly Note[] = [];
  getNoteListGj: readonly number[] = [];
  private milestones = new Map<number, number>();

  /** The milestone that the bar measures against: the first one that isn't claimed, else the last. */
  get getgRade(): readonly [grade: number, state: number] {
    const all = [...this.milestones].sort(([a], [b]) => a - b);
    return all.find(([, state]) => state !== ClaimState.claimed) ?? all.at(-1) ?? [0, ClaimState.notYet];
  }

  getRewardStart(grade: number): number {
    return this.milestones.get(grade) ?? ClaimState.notYet;
  }

  /** Whether the last draw has brought one of them. */
  hadNoteReward(itemIds: readonly number[]): boolean {
    return this.getNoteList.some(([itemId]) => itemIds.includes(itemId));
  }

  update([type, param, one, ten, end, score, milestones, pool]: WheelState): void {
    Object.assign(this, { type, param, _oneMoney: one, _tenMoney: ten, restTm: end, score, pool });
    this.milestones = new Map(milestones);
    const isDue = milestones.some(([, state]) => state === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty(this.redPoint, isDue);
    GlobalData.dispatcher.event(this.events.update);
  }
}
