/*
 * Holds the last known state of the rune tower and its dial. RuneCopyCtrl writes each reply into
 * it; the fields are replaced first, then RUNE_COPY_UPDATE is sent and the red point recomputed,
 * so listeners read the new values.
 */
import { GlobalData } from "../../base/GlobalData";
import { tellIfLeft } from "../bag/BagUtil";
import { type FloorResult, floorResult, isBeatable } from "../bigTower/floors";
import { ModulesUtil } from "../common/ModulesUtil";
import { SceneCopyRuneCfg } from "../config/SceneCopyRuneCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Dial, RuneCopy } from "./messages";

const STRONG_ENOUGH = 33003;

/** How far the player has climbed the rune tower, and what its dial still has for him. */
export class RuneCopyModel {
  static get instance(): RuneCopyModel {
    return ModulesUtil.getInstance(RuneCopyModel);
  }

  finishLv = 0;
  awardLv = 0;
  /**
   * Floors whose big reward waits to be claimed; the panel offers the first.
   */
  bigAwardLv: readonly number[] = [];
  /**
   * Despite the name, a value other than 0 means that the award can still be claimed.
   */
  isGetDailyAward = 0;
  alreadList: readonly number[] = [];
  dialCount = 0;
  round = 0;
  private _dialResult = 0;

  /**
   * Not capped: after the last floor this is maxLv + 1, so callers that need a real floor limit it
   * themselves.
   */
  get currLv(): number {
    return this.finishLv + 1;
  }

  get dialResult(): number {
    return this._dialResult;
  }

  /**
   * Sends the event on every assignment, even for the same prize twice in a row, so each spin gets
   * its run.
   */
  set dialResult(prize: number) {
    this._dialResult = prize;
    GlobalData.dispatcher.event("DIAL_RESULT_UPDATE");
    tellIfLeft("DIAL_RESULT_UPDATE");
  }

  saveDate([progress, isGetDailyAward]: RuneCopy): void {
    [this.finishLv, this.awardLv, this.bigAwardLv] = progress;
    this.isGetDailyAward = isGetDailyAward;
    GlobalData.dispatcher.event("RUNE_COPY_UPDATE");
    this.checkRP();
  }

  updateRuneDial([alreadList, dialCount, round]: Dial): void {
    // The local names must match the fields, as Object.assign copies by key.
    Object.assign(this, { alreadList, dialCount, round });
    GlobalData.dispatcher.event("RUNE_COPY_UPDATE");
    this.checkRP();
  }

  /**
   * One reason is enough to light the point. The daily award counts only after a first floor: with
   * finishLv 0 it stays dark even if the flag is 1.
   */
  checkRP(): void {
    const isOn =
      isBeatable(SceneCopyRuneCfg.instance.getCfgByLv(this.currLv), STRONG_ENOUGH) ||
      (this.isGetDailyAward !== 0 && this.finishLv > 0) ||
      this.dialCount > 0 ||
      this.bigAwardLv.length > 0;
    RedPointCtrl.instance.setRPProperty("runeCopyRP", isOn);
  }

  getResultInfo(): FloorResult {
    const { instance: table } = SceneCopyRuneCfg;
    return floorResult(this.finishLv, table.maxLv, table.getAwardCfgByCurrLv(this.currLv)?.level);
  }
}
