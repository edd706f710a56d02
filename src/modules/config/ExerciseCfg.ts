import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Day = RowOf<"lilian_day">;
type Rise = RowOf<"lilian_rise">;

/** Cultivation: its tasks, what each day asks, and its layers (stage × 100 + layer). */
export class ExerciseCfg {
  static get instance(): ExerciseCfg {
    return accessor(ExerciseCfg);
  }

  private readonly days = DataCfg.rows("lilian_day");
  private readonly rises = DataCfg.rows("lilian_rise");

  get maxLLJie(): number {
    return this.rises.at(-1)?.id ?? 0;
  }

  getTaskCfgById(id: number): RowOf<"lilian_task"> | null {
    return DataCfg.getCfgById("lilian_task", id);
  }

  getLLDayCfgByEraLevAndLev(era: number, grade: number): Day | undefined {
    return this.days.findLast((row) => row.era === era && row.grade === grade);
  }

  /** The last day before the first one of a later era; nothing when no later era is listed. */
  getLLDayCfgByEraLev(era: number): Day | undefined {
    const later = this.days.findIndex((row) => row.era > era);
    return later < 0 ? undefined : this.days[later - 1];
  }

  getMaxLLDayCfg(): Day | undefined {
    return this.days.at(-1);
  }

  getZLLCfgByLev(id: number): Rise | null {
    return DataCfg.getCfgById("lilian_rise", id);
  }

  getNextCfgByCurrLev(id: number): Rise | undefined {
    return this.neighbour(id, 1);
  }

  getBeforeCfgByCurrLev(id: number): Rise | undefined {
    return this.neighbour(id, -1);
  }

  /** How many layers a stage has. */
  getChongByJie(stage: number): number {
    return this.rises.filter((row) => Math.floor(row.id / 100) === stage).length;
  }

  private neighbour(id: number, step: number): Rise | undefined {
    const at = this.rises.findIndex((row) => row.id === id);
    return at < 0 ? undefined : this.rises[at + step];
  }
}
