import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Grade = RowOf<"daily_demon">;

const [MINOR, BOSS] = [0, 1];

/** The grades of the daily hunt. */
export class DailyDemonCfg {
  static get instance(): DailyDemonCfg {
    return accessor(DailyDemonCfg);
  }

  /** Rows are written for some levels of rebirth; each holds until the next one. */
  private readonly eras = [...new Set(DataCfg.rows("daily_demon").map(({ era }) => era))];

  getLittleCfgByEraLvAndGrade(eraLv: number, grade: number): Grade | null {
    return this.rowOf(eraLv, grade, MINOR);
  }

  getBossCfgByEraLvAndGrade(eraLv: number, grade: number): Grade | null {
    return this.rowOf(eraLv, grade, BOSS);
  }

  rowOf(eraLv: number, grade: number, kind: number): Grade | null {
    const era = this.eras.findLast((from) => from <= eraLv) ?? 0;
    return DataCfg.getCfgByKeys("daily_demon", era, grade, kind);
  }
}
