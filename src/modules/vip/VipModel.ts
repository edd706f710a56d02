import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import type { PrivilegeRow } from "./facts";
import type { VipState } from "./messages";

/** The paid VIP level, and what it allows to buy each day. */
export class VipModel {
  static get instance(): VipModel {
    return ModulesUtil.getInstance(VipModel);
  }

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
    return PrivilegeCfg.instance.getCfgByType(level)?.need ?? 0;
  }

  updateVipInfo([level, paid, claimed, isDayClaimed]: VipState): void {
    this.vipLevel = level;
    this.haveNum = paid;
    this.claimed = claimed;
    this.dayRewardState = isDayClaimed;
    GlobalData.dispatcher.event("VIP_UPDATE");
  }

  /** 0 for a level that isn't reached, 1 while its gift waits, 2 once it is claimed. */
  checkCanReceive(level: number): number {
    if (level > this.vipLevel) return 0;
    return this.claimed.includes(level) ? 2 : 1;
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
