/*
 * Groups the ranking rows by type and spreads the rank ranges of each into a map from rank to
 * grade. The fields build on each other: `cfgs`, then `byType`, then `grades`.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { gradesByRank } from "./SoaringRankCfg";

export type SprintGrade = RowOf<"sprint_rank">;

/** The grades of the rankings by power. */
export class SprintRankCfg {
  static get instance(): SprintRankCfg {
    return accessor(SprintRankCfg);
  }

  readonly cfgs = DataCfg.rows("sprint_rank");
  private readonly byType = groupBy(this.cfgs, (row) => row.type);
  /**
   * One map for each type, so that equal ranks of two types don't overwrite each other.
   */
  private readonly grades = new Map([...this.byType].map(([type, rows]) => [type, gradesByRank(rows)]));

  /** The grades of a type stand in their order. */
  getCfgsByGrade(type: number, grade: number): SprintGrade | undefined {
    // Here `grade` is a position from 0, not compared with the row's own `grade`.
    return this.byType.get(type)?.[grade];
  }

  getMaxMingCiByGrade(type: number, grade: number): number | undefined {
    return this.byType.get(type)?.findLast((row) => row.grade === grade)?.range[1];
  }

  /** 0 for a type without rows. */
  getGradeByRank(type: number, rank: number): number | undefined {
    return this.byType.has(type) ? this.grades.get(type)?.get(rank) : 0;
  }
}
