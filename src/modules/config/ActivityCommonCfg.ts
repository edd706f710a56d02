/*
 * Groups six activity tables by function id once, when the object is built, and answers later
 * lookups from those groups. A function without rows gets an empty list, so callers can loop
 * without a check. Only the card table is read directly by id and may give null. getTenCostNum
 * uses no table; it works from the held amount alone.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/**
 * The constraint on R lets one helper serve every table with a funcId while keeping its row type.
 */
const byFunction = <R extends { readonly funcId: number }>(rows: readonly R[]): ReadonlyMap<number, readonly R[]> =>
  groupBy(rows, ({ funcId }) => funcId);

const [TEN, FIFTY] = [10, 50];

/** The rows of the activities that consist of nothing else. */
export class ActivityCommonCfg {
  static get instance(): ActivityCommonCfg {
    return accessor(ActivityCommonCfg);
  }

  private readonly tasks = byFunction(DataCfg.rows("activity_common_task"));
  private readonly rebates = byFunction(DataCfg.rows("activity_common_rebate"));
  private readonly packs = byFunction(DataCfg.rows("activity_common_pack"));
  private readonly pays = byFunction(DataCfg.rows("activity_common_pay"));
  private readonly singlePays = byFunction(DataCfg.rows("activity_common_single_pay"));
  private readonly carnivals = byFunction(DataCfg.rows("activity_common_carnival"));

  getCfgCrad(funcId: number): RowOf<"activity_common_card"> | null {
    return DataCfg.getCfgById("activity_common_card", funcId);
  }

  getTaskTypes(funcId: number): readonly number[] {
    // For an unknown function the Set is built from undefined, which gives an empty list. Types
    // keep the order of their first row.
    return [...new Set(this.tasks.get(funcId)?.map(({ type }) => type))];
  }

  getCfgsTask(funcId: number, type: number): readonly RowOf<"activity_common_task">[] {
    return this.tasks.get(funcId)?.filter((row) => row.type === type) ?? [];
  }

  getCfgsRebate(funcId: number): readonly RowOf<"activity_common_rebate">[] {
    return this.rebates.get(funcId) ?? [];
  }

  getCfgsPack(funcId: number): readonly RowOf<"activity_common_pack">[] {
    return this.packs.get(funcId) ?? [];
  }

  getCfgsCumulatePay(funcId: number): readonly RowOf<"activity_common_pay">[] {
    return this.pays.get(funcId) ?? [];
  }

  getCfgsSinglePay(funcId: number): readonly RowOf<"activity_common_single_pay">[] {
    return this.singlePays.get(funcId) ?? [];
  }

  getCfgsCarnival(funcId: number): readonly RowOf<"activity_common_carnival">[] {
    return this.carnivals.get(funcId) ?? [];
  }

  /** How often the button for many draws draws: all that is held, in tens, or fifty at once. */
  getTenCostNum(_row: RowOf<"activity_common_card">, held: number): number {
    // Must come first: the line below would turn 50 and more into ten.
    if (held >= FIFTY) return FIFTY;
    // 7 held gives 7, and 10 to 49 give 10. With 0 or 1 the result is also 10, so it can exceed
    // what is held.
    return held > 1 && held < TEN ? held : TEN;
  }
}
