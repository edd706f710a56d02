import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type DemonStage = RowOf<"scene_copy_ten_demon">;

/** The stages of the ten demons; an activity has an edition of its own. */
export class SceneCopyTenDemonCfg {
  static get instance(): SceneCopyTenDemonCfg {
    return accessor(SceneCopyTenDemonCfg);
  }

  getStages(isActivity: boolean): DemonStage[] {
    return DataCfg.rows("scene_copy_ten_demon").filter(({ edition }) => edition === Number(isActivity));
  }

  getCfgByLv(level: number, isActivity: boolean): DemonStage | null {
    return DataCfg.getCfgByKeys("scene_copy_ten_demon", level, Number(isActivity));
  }
}
