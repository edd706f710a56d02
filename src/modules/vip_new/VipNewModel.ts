/*
 * Holds the state of the free series and derives from it what can be claimed and whether the red
 * dot shows. Levels are kept in stored form, 50 above the shown number, in vipLevel, rewardList
 * and each level argument; getLevelTrue converts them for display.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { FreeVipState } from "./messages";

const FUNCTION = 230;
/** Levels of this series are stored with this added. */
export const FREE_SERIES = 50;

/** The free VIP level, which tombs and payments raise. */
export class VipNewModel {
  static get instance(): VipNewModel {
    return ModulesUtil.getInstance(VipNewModel);
  }

  /** The first news of a login is no rise. */
  isKnown = false;
  /**
   * Stored form of level 0, so checkReward has no level to visit until news arrives.
   */
  vipLevel = FREE_SERIES;
  haveNum = 0;
  needNum = 0;
  rewardList: readonly number[] = [];
  /** A rise still has to be shown. */
  isUp = false;

  get maxVipLevel(): number {
    return PrivilegeCfg.instance.getVipFMaxLevel();
  }

  UpdateVipFInfo([level, paid, claimed]: FreeVipState): void {
    this.isKnown = true;
    this.vipLevel = level;
    this.haveNum = paid;
    this.rewardList = claimed;
    // A level without a config row needs 0.
    this.needNum = this.getVipCfgByLevel(level)?.need ?? 0;
    // Set before the event, so listeners to VIPF_UPDATE find the red dot already current.
    this.setRP();
    GlobalData.dispatcher.event("VIPF_UPDATE");
  }

  getVipLevelTrue(): number {
    return this.getLevelTrue(this.vipLevel);
  }

  getLevelTrue(level: number): number {
    // 53 becomes 3; anything below 50 becomes 0.
    return Math.max(0, level - FREE_SERIES);
  }

  getVipCfgByLevel(level: number): ReturnType<PrivilegeCfg["getCfgByType"]> {
    return PrivilegeCfg.instance.getCfgByType(level);
  }

  checkCanReceive(level: number): ClaimState {
    if (level > this.vipLevel) return ClaimState.notYet;
    return this.rewardList.includes(level) ? ClaimState.claimed : ClaimState.ready;
  }

  checkReward(): boolean {
    for (let level = FREE_SERIES + 1; level <= this.vipLevel; level++) {
      if (this.checkCanReceive(level) === ClaimState.ready) return true;
    }
    return false;
  }

  setRP(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(FUNCTION);
    RedPointCtrl.instance.setRPProperty("vipNewRP", isOpen && this.checkReward());
  }

  /** The first level that isn't claimed. */
  getCanGetAward(): number {
    let level = FREE_SERIES + 1;
    // With 51 and 52 claimed this gives 53, even if that level is not reached yet. It stops at the
    // maximum, claimed or not.
    while (level < this.maxVipLevel && this.checkCanReceive(level) === ClaimState.claimed) level++;
    return level;
  }

  /**
   * Reading clears the flag, so one rise is handed out once.
   */
  takeRise(): boolean {
    const { isUp } = this;
    this.isUp = false;
    return isUp;
  }
}
