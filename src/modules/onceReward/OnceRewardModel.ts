/*
 * Holds the ids of claimed rewards and the stored values, and raises ONCE_REWARD_UPDATE whenever
 * either list is replaced. The two reply methods never change an array in place: they build a new
 * one and assign it through the setter, which is what makes the event follow.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import type { StoredValue } from "./messages";

/** Rewards that can be taken once, and short values that the server keeps beside them. */
export class OnceRewardModel {
  static get instance(): OnceRewardModel {
    return ModulesUtil.getInstance(OnceRewardModel);
  }

  private _gotAwardIds: readonly number[] | null = null;
  private _datas: readonly StoredValue[] = [];

  /** Null until the server has told. */
  get gotAwardIds(): readonly number[] | null {
    return this._gotAwardIds;
  }

  set gotAwardIds(value: readonly number[] | null) {
    this._gotAwardIds = value;
    GlobalData.dispatcher.event("ONCE_REWARD_UPDATE");
  }

  get datas(): readonly StoredValue[] {
    return this._datas;
  }

  set datas(value: readonly StoredValue[]) {
    this._datas = value;
    GlobalData.dispatcher.event("ONCE_REWARD_UPDATE");
  }

  /**
   * Does nothing while the list is still null, nor for an id already in it, so a repeated reply
   * raises no event.
   */
  drawOnceRewardReply(id: number): void {
    if (this._gotAwardIds && !this._gotAwardIds.includes(id)) this.gotAwardIds = [...this._gotAwardIds, id];
  }

  /**
   * Pairs are [value, id], hence the search by the second element. From [["a", 5]], id 5 with "b"
   * gives [["b", 5]], while id 6 appends a pair.
   */
  setOnceRewardDataReply(id: number, value: string): void {
    const place = this._datas.findIndex(([, known]) => known === id);
    this.datas = place < 0 ? [...this._datas, [value, id]] : this._datas.with(place, [value, id]);
  }

  getDataById(id: number): string | null {
    return this._datas.find(([, known]) => known === id)?.[0] ?? null;
  }
}
