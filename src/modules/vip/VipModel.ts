import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { PrivilegeRow } from "./facts";
import type { VipState } from "./messages";

const FUNCTION = 47;
/** The player sees so many levels ahead. */
const AHEAD = 3;

/** The paid VIP level, and what it allows to buy each day. */
export class VipModel {
  static get instance(): VipModel {
    return ModulesUtil.getInstance(VipModel);
  }

  /** The first news of a login is no rise. */
  isKnown = false;
  vipLevel = 0;
  /** What has been paid, and what the next level asks for. */
  haveNum = 0;
  dayRewardState = false;
  private claimed: readonly number[] = [];
  private readonly privileges = new Map<number, PrivilegeRow>();

  get maxVipLevel(): number {
    return PrivilegeCfg.instance.getVipMaxLevel();
  }

  get needNum(): number {
    return this.getNeedNum(this.vipLevel);
  }

  getNeedNum(level: number): number {
    return this.getVipCfgByLevel(level)?.need ?? 0;
  }

  getVipCfgByLevel(level: number): ReturnType<PrivilegeCfg["getCfgByType"]> {
    return PrivilegeCfg.instance.getCfgByType(level);
  }

  /** The highest level whose details the player may look at. */
  getPrivilegeRange(): number {
    return Math.min(this.maxVipLevel, this.vipLevel + AHEAD);
  }

  updateVipInfo([level, paid, claimed, isDayClaimed]: VipState): void {
    this.isKnown = true;
    this.vipLevel = level;
    this.haveNum = paid;
    this.claimed = claimed;
    this.dayRewardState = isDayClaimed;
    this.checkHasRP();
    GlobalData.dispatcher.event("VIP_UPDATE");
  }

  checkCanReceive(level: number): ClaimState {
    if (level > this.vipLevel) return ClaimState.notYet;
    return this.claimed.includes(level) ? ClaimState.claimed : ClaimState.ready;
  }

  /** A level or the day has something that waits. */
  checkHasRP(): void {
    const levels = Array.from({ length: this.vipLevel }, (_, before) => before + 1);
    const waits = levels.some((level) => this.checkCanReceive(level) === ClaimState.ready);
    const hasDay = this.vipLevel > 0 && !this.dayRewardState;
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(FUNCTION);
    RedPointCtrl.instance.setRPProperty("vipRP", isOpen && (waits || hasDay));
  }

  updatePrivilegeInfo(rows: readonly PrivilegeRow[]): void {
    for (const row of rows) this.privileges.set(row[0], row);
    GlobalData.dispatcher.event("UPDATE_PRIVILEGE");
  }

  getPrivilegeInfoById(type: number): PrivilegeRow | null {
    return this.privileges.get(type) ?? null;
  }

  /** Says beside a copy's attempts how many more can be bought today. */
  checkCanBuyTime(type: number): readonly [isShown: boolean, text: string, left: number] {
    const [, bought = 0] = this.getPrivilegeInfoById(type) ?? [];
    const left = (PrivilegeCfg.instance.getVipInfoByLevel(this.vipLevel, type)?.[1] ?? 0) - bought;
    return left > 0 ? [true, `今日还可购买${left}次`, left] : [false, "", 0];
  }
}
