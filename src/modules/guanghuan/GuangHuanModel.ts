/*
 * Keeps the halo's state as the server last sent it and works out whether it is active, which red
 * points are lit and whether it can rise. New data replaces the old, restarts the timer for the
 * halo's end and then tells the listeners. The same telling happens when the timer fires, so the
 * end shows without word from the server.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { alert } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { GuangHuanRankCfg } from "../config/StarRankCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { HaloRank, HaloTotals, PrivilegeRecord } from "../shangyehua/messages";
import type { PrivilegeData } from "../shangyehua/SyhModel";

const [PAGE, RANKING] = [2606, 434];

/** The halo: bought for a while, it merges fights, counts bosses and signs its owner in. */
export class GuangHuanModel {
  static get instance(): GuangHuanModel {
    return ModulesUtil.getInstance(GuangHuanModel);
  }

  readonly ID_GuangHuan = 507;
  guanghuanInfo: PrivilegeRecord | null = null;
  GuanghuanTotleInfo: HaloTotals | null = null;
  rankInfo: HaloRank = [0, 0, 0, 0];
  /** What is missing can't be bought along the way. */
  _bollZiDong = false;

  get flag(): boolean {
    return this.end > GlobalData.serverTime;
  }

  get fighting(): number {
    return this.rankInfo[3];
  }

  private get end(): number {
    // Without a record the end is 0, which counts as not active.
    return this.guanghuanInfo?.[9] ?? 0;
  }

  UpdateProtagonistPrivilegeData([records, totals, rank]: PrivilegeData): void {
    this.guanghuanInfo = records.find(([id]) => id === this.ID_GuangHuan) ?? null;
    this.GuanghuanTotleInfo = totals;
    this.rankInfo = rank;
    // A renewed halo must not be announced as ended at its old time, so the earlier timer goes
    // first.
    timer.clear(this, this.tell);
    // The extra 1 carries the call past the end: with end 1000 and time 940 it waits 61, and at
    // 1001 flag is false.
    if (this.flag) timer.after(this.end - GlobalData.serverTime + 1, this, this.tell);
    this.tell();
  }

  /** The copy doesn't matter: the halo merges the fights of all. */
  checkCanJoinTimes(_copy: number, allowed: () => void): void {
    if (this.flag) allowed();
    else {
      const go = (): void => WindowManager.instance.open(PAGE);
      alert("温馨提示", "开启真龙光环后可使用此功能，是否前往？", [go, "前往"], [null, "取消"]);
    }
  }

  checkRP(): void {
    // The defaults alone would look like an unclaimed reward, but without a record flag is false
    // and keeps both points dark.
    const [, , , claimed = 0, , , , , , , , kills = 0, signed = 0] = this.guanghuanInfo ?? [];
    const points = RedPointCtrl.instance;
    points.setRPProperty("guanghuanPrivilegeRp", this.flag && (claimed === 0 || kills > 0));
    points.setRPProperty("guanghuanSignRp", this.flag && signed === 0);
    points.setRPProperty("guanghuanRankRp", this.canRise());
  }

  private canRise(): boolean {
    const [, star, blessing] = this.rankInfo;
    const table = GuangHuanRankCfg.instance;
    const row = table.getRideRankCfgBySt(star);
    if (!row || star >= table.maxStar || !FuncOpenModel.instance.getFuncIsOpen(RANKING)) return false;
    const [itemId = 0, each = 1, gain = 1] = row.items;
    // Counts whole uses: if 65 is missing and each use gives 10, it takes 7 uses, and at 2 items
    // each the bag must hold 14.
    return getPropCountById(itemId) >= each * Math.ceil((row.expValue - blessing) / gain);
  }

  private tell(): void {
    // The red points are set first, so that listeners to the event find them up to date.
    this.checkRP();
    GlobalData.dispatcher.event("GuangHuanUpdate");
  }
}
