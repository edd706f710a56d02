import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { gradesByRank } from "./SoaringRankCfg";

type Grade = RowOf<"duobao_rank">;

/** The grades of the treasure rankings: set 0, and all others as one second set. */
export class DuobaoRankCfg {
  static get instance(): DuobaoRankCfg {
    return accessor(DuobaoRankCfg);
  }

  private readonly sets = [true, false].map((isFirst) =>
    DataCfg.rows("duobao_rank").filter(({ set }) => (set === 0) === isFirst),
  );
  private readonly grades = this.sets.map(gradesByRank);

  /** The highest grade of a type. */
  getLaet(rankType: number, type: number): Grade | undefined {
    const rows = this.rowsOf(rankType, type);
    return rows.reduce<Grade | undefined>((last, row) => (last && last.grade > row.grade ? last : row), undefined);
  }

  getDate(rankType: number, type: number, grade: number): Grade | undefined {
    return this.rowsOf(rankType, type).findLast((row) => row.grade === grade);
  }

  getGradeByRank(rankType: number, rank: number): number | undefined {
    return this.grades[rankType === 0 ? 0 : 1]?.get(rank);
  }

  private rowsOf(rankType: number, type: number): Grade[] {
    return this.sets[rankType === 0 ? 0 : 1]?.filter((row) => row.type === type) ?? [];
  }
}

type Step = RowOf<"duobao_reward">;

/** The reward steps of the treasure events, by kind and day. */
export class DuobaoRewardCfg {
  static get instance(): DuobaoRewardCfg {
    return accessor(DuobaoRewardCfg);
  }

  getDate(kind: number, day: number, grade: number): Step | undefined {
    return this.getDateArr(kind, day)?.find((row) => row.grade === grade);
  }

  /** Nothing for kinds other than 0 and 1, and for days without steps. */
  getDateArr(kind: number, day: number): Step[] | undefined {
    if (kind !== 0 && kind !== 1) return undefined;
    const steps = DataCfg.rows("duobao_reward").filter(({ when }) => when[0] === kind && when[1] === day);
    return steps.length > 0 ? steps : undefined;
  }
}
