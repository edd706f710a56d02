/*
 * Holds what the server last said about the packs: how often each was bought, which are on offer
 * and when each cycle ends. Every reply replaces that state as a whole, sets the two red points
 * and then announces LIBAO_UPDATE, upon which views read the getters.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { indexBy } from "../../utils/collections/indexes";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { packs } from "./messages";

type Pack = RowOf<"dayweek_gift">;

/**
 * The values of cycle in the table. getIDS counts differently: 0 for the day, anything else for
 * the week.
 */
const [DAY, WEEK] = [1, 2];
/**
 * Stands for a pack without a count from the server; a reader that calculates with it has to raise
 * it to 0.
 */
const UNKNOWN = -1;

/** The packs of the day and of the week. */
export class LiBaoModel {
  static get instance(): LiBaoModel {
    return ModulesUtil.getInstance(LiBaoModel);
  }

  /** When the next ones come, on the server's clock. */
  dailyCD = 0;
  weeklyCD = 0;
  private readonly rows: ReadonlyMap<number, Pack> = indexBy(DataCfg.rows("dayweek_gift"), ({ id }) => id);
  private used: ReadonlyMap<number, number> = new Map();
  private ids: readonly [day: number[], week: number[]] = [[], []];

  getDayWeekGiftRes([used, ids, dayMs, weekMs]: Replied<typeof packs>): void {
    this.used = new Map(used);
    // An id without a table row ends up in neither list.
    const idsOf = (cycle: number): number[] => ids.filter((id) => this.rows.get(id)?.cycle === cycle);
    this.ids = [idsOf(DAY), idsOf(WEEK)];
    // The server sends the time left. Adding it to its clock gives a fixed end: at 1000000 with
    // 60000 left, the day ends at 1060000.
    this.dailyCD = GlobalData.serverTime + dayMs;
    this.weeklyCD = GlobalData.serverTime + weekMs;
    const [hasFreeOfDay, hasFreeOfWeek] = this.ids.map((list) => list.some((id) => this.isFree(id)));
    RedPointCtrl.instance.setRPProperty("libaoDayRp", hasFreeOfDay ?? false);
    RedPointCtrl.instance.setRPProperty("libaoWeekRp", hasFreeOfWeek ?? false);
    // Comes last, so that listeners find lists, times and red points already updated.
    GlobalData.dispatcher.event("LIBAO_UPDATE");
  }

  /** 0 for the day's. */
  getIDS(cycle: number): readonly number[] {
    return this.ids[cycle === 0 ? 0 : 1];
  }

  GetUsedCount(id: number): number {
    return this.used.get(id) ?? UNKNOWN;
  }

  getCfgByID(id: number): Pack | undefined {
    return this.rows.get(id);
  }

  private isFree(id: number): boolean {
    const row = this.rows.get(id);
    // A costType of 0 or less means free. With a limit of 1, a pack bought once no longer counts,
    // since 1 < 1 fails.
    return !!row && row.costType <= 0 && this.GetUsedCount(id) < row.limit;
  }
}
