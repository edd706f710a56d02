/*
 * Reads scene_copy_snake for the occ values of the rows marked as bosses and for the nodes of one
 * row, giving empty lists where nothing matches.
 */
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Who is met in the mine of the snakes. */
export class SceneCopySnakeCfg {
  static get instance(): SceneCopySnakeCfg {
    return accessor(SceneCopySnakeCfg);
  }

  getBoss(): number[] {
    return DataCfg.rows("scene_copy_snake")
      .filter(({ isBoss }) => isBoss === 1)
      .map(({ occ }) => occ);
  }

  getArea(id: number): readonly number[] {
    return DataCfg.getCfgById("scene_copy_snake", id)?.nodes ?? [];
  }
}
