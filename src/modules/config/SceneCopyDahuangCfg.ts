import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type TowerFloor = RowOf<"scene_copy_dahuang">;

/** The floors of the great tower, from the first up. */
export class SceneCopyDahuangCfg {
  static get instance(): SceneCopyDahuangCfg {
    return accessor(SceneCopyDahuangCfg);
  }

  readonly cfgs = DataCfg.rows("scene_copy_dahuang");

  getCfgByLv(floor: number): TowerFloor | null {
    return this.cfgs[floor - 1] ?? null;
  }
}
