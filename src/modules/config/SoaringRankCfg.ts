import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Grade = RowOf<"feisheng_rank">;

/** Grades by rank; of ranges that overlap the last one counts. */
export function gradesByRank(
  rows: Iterable<{ readonly grade: number; readonly range: readonly number[] }>,
): ReadonlyMap<number, number> {
  const grades = new Map<number, number>();
  for (const { grade, range } of rows) {
    for (let rank = range[0] ?? 1; rank <= (range[1] ?? 0); rank++) grades.set(rank, grade);
  }
  return grades;
}

/** The grades of the soaring ranking. */
export class SoaringRankCfg {
  static get instance(): SoaringRankCfg {
    return accessor(SoaringRankCfg);
  }

  readonly cfgs = DataCfg.rows("feisheng_rank");
  private readonly byType = groupBy(this.cfgs, (row) => row.type);
  private readonly grades = gradesByRank(this.cfgs);

  /** Counts the grades of a type from 0, as they are listed. */
  getCfgsByGrade(type: number, position: number): Grade | undefined {
    return this.byType.get(type)?.[position];
  }

  getMaxMingCiByGrade(type: number, grade: number): number | undefined {
    return this.byType.get(type)?.findLast((row) => row.grade === grade)?.range[1];
  }

  getGradeByRank(rank: number): number | undefined {
    return this.grades.get(rank);
  }
}
