import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The gates, one for each level. */
export class SceneCopyTianguanCfg {
  static get instance(): SceneCopyTianguanCfg {
    return accessor(SceneCopyTianguanCfg);
  }

  /** Null behind the last gate. */
  getCfgByLv(level: number): RowOf<"scene_copy_tianguan"> | null {
    return DataCfg.getCfgById("scene_copy_tianguan", level);
  }
}
