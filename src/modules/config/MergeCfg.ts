/*
 * Serves four pay tables. Two are grouped once per instance, so an unknown grade or type gives
 * undefined; the other two are handed out whole.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The pay events of merged servers. */
export class MergeCfg {
  static get instance(): MergeCfg {
    return accessor(MergeCfg);
  }

  private readonly grades = groupBy(DataCfg.rows("merge_continue_pay"), (row) => row.grade);
  private readonly rebates = groupBy(DataCfg.rows("merge_rebate"), (row) => row.type);

  getContinueGradeArr(grade: number): RowOf<"merge_continue_pay">[] | undefined {
    return this.grades.get(grade);
  }

  getMergeRebateArr(type: number): RowOf<"merge_rebate">[] | undefined {
    return this.rebates.get(type);
  }

  /**
   * The array is new, so a caller may sort it without disturbing the source order, but the row
   * objects are shared.
   */
  getCumulateleArr(): RowOf<"merge_cumulate_pay">[] {
    return [...DataCfg.rows("merge_cumulate_pay")];
  }

  getSingleArr(): RowOf<"merge_single_pay">[] {
    return [...DataCfg.rows("merge_single_pay")];
  }
}
