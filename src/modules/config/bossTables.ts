import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class SceneCopySingleBossCfg {
  static get instance(): SceneCopySingleBossCfg {
    return accessor(SceneCopySingleBossCfg);
  }

  /** Counts levels from 0. */
  getCfgByLv(index: number): RowOf<"scene_copy_single_boss"> | null {
    return DataCfg.getCfgById("scene_copy_single_boss", index);
  }
}

export class SceneMultiBossCfg {
  static get instance(): SceneMultiBossCfg {
    return accessor(SceneMultiBossCfg);
  }

  getCfgByLv(level: number): RowOf<"scene_multi_boss"> | null {
    return DataCfg.getCfgById("scene_multi_boss", level);
  }
}

export class SceneCrossBossCfg {
  static get instance(): SceneCrossBossCfg {
    return accessor(SceneCrossBossCfg);
  }

  getCfgByMapIdAndLv(mapId: number, level: number): RowOf<"scene_cross_boss"> | null {
    return DataCfg.getCfgByKeys("scene_cross_boss", mapId, level);
  }
}
