import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Rebirth = RowOf<"promotion">;

const stageOf = (level: number): number => Math.floor(level / 100);

/** The levels of rebirth: stage × 100 + step. */
export class BornCfg {
  static get instance(): BornCfg {
    return accessor(BornCfg);
  }

  /** The names of the realms. */
  readonly leveName: string[] = [];
  /** For each realm the number on its last level. */
  readonly leveNum: number[] = [];
  private readonly levels: number[] = [];

  constructor() {
    for (const { level, realm, lastStage } of DataCfg.rows("promotion")) {
      this.levels.push(level);
      if (this.leveName.includes(realm)) this.leveNum[this.leveName.length - 1] = lastStage;
      else this.leveName.push(realm);
    }
  }

  /** With a direction the next (1) or the previous level instead. */
  getCfgByLv(level: number, dir?: number): Rebirth | null {
    if (dir === undefined) return DataCfg.getCfgById("promotion", level);
    const neighbour = this.levels[this.levels.indexOf(level) + (dir === 1 ? 1 : -1)];
    return neighbour === undefined ? null : DataCfg.getCfgById("promotion", neighbour);
  }

  getNextLv(level: number): number | null {
    const at = this.levels.indexOf(level);
    return at < 0 ? null : (this.levels[at + 1] ?? null);
  }

  /** The last level of the stage. */
  getLastCfgByCurrLev(level: number): number | null {
    return this.levels[this.nextStageAt(level) - 1] ?? null;
  }

  /** The first level of the next stage. */
  getBigLv(level: number): number | null {
    return this.levels[this.nextStageAt(level)] ?? null;
  }

  private nextStageAt(level: number): number {
    return this.levels.findIndex((other) => stageOf(other) > stageOf(level));
  }
}
