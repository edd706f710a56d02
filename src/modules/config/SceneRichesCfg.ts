import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class SceneRichesCfg {
  static get instance(): SceneRichesCfg {
    return accessor(SceneRichesCfg);
  }

  /** What a kind of coffin may hold for players of a level. */
  get_reward(level: number, type: number): RowOf<"scene_riches">["rewards"] | null {
    return DataCfg.rows("scene_riches").findLast((row) => row.type === type && row.level <= level)?.rewards ?? null;
  }
}
