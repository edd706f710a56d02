import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type RuneFloor = RowOf<"scene_copy_rune">;

/** The floors of the rune tower. */
export class SceneCopyRuneCfg {
  static get instance(): SceneCopyRuneCfg {
    return accessor(SceneCopyRuneCfg);
  }

  private readonly cfgs = DataCfg.rows("scene_copy_rune");
  readonly maxLv = this.cfgs.length;

  getCfgByLv(floor: number): RuneFloor | null {
    return this.cfgs[floor - 1] ?? null;
  }

  /** The next floor with a big reward, this one included. */
  getAwardCfgByCurrLv(floor: number): RuneFloor | null {
    return this.cfgs.find(({ level, bigReward }) => level >= floor && bigReward.length > 0) ?? null;
  }
}
