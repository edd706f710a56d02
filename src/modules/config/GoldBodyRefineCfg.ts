import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Level = RowOf<"acupoint_refine">;

const POINTS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const digitsOf = (value: number): number[] => [...`${value}`].map(Number);

/** The refine lines of the golden body. */
export class GoldBodyRefineCfg {
  static get instance(): GoldBodyRefineCfg {
    return accessor(GoldBodyRefineCfg);
  }

  private readonly lines = groupBy(DataCfg.rows("acupoint_refine"), (row) => row.type);
  private readonly order = DataCfg.rows("acupoint_refine").findLast((row) => row.allOrder !== 0)?.allOrder ?? 0;

  getCfgByTypeAndLv(type: number, level: number): Level | null {
    return DataCfg.getCfgByKeys("acupoint_refine", type, level);
  }

  /** One more than the highest level. */
  getMaxLvByType(type: number): number {
    return (this.lines.get(type)?.at(-1)?.level ?? -1) + 1;
  }

  /** The order in which the lines light. */
  allSort(): number[] {
    return digitsOf(this.order);
  }

  /** The order in which the points of a level light. */
  singleSort(type: number, level: number): number[] {
    const row = this.getCfgByTypeAndLv(type, level);
    return row ? digitsOf(row.order) : POINTS;
  }

  /** The bonuses of a line by the level that brings them. */
  getLevelBuff(type: number): ReadonlyMap<number, Level["bonus"]> | undefined {
    const levels = this.lines.get(type)?.filter((row) => row.bonus.length > 0) ?? [];
    return levels.length > 0 ? new Map(levels.map((row) => [row.level, row.bonus])) : undefined;
  }
}
