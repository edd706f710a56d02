/*
 * Groups the sky-eye bosses once by their group for callers that want the whole table, and lists
 * the monsters of a map and level.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type SkyEyeBoss = RowOf<"scene_sky_eye_boss">;

/** The bosses of the sky-eye trial, by difficulty. */
export class SceneSkyEyeBossCfg {
  static get instance(): SceneSkyEyeBossCfg {
    return accessor(SceneSkyEyeBossCfg);
  }

  private readonly groups = groupBy(DataCfg.rows("scene_sky_eye_boss"), ({ group }) => group);

  getSkyEyeTableDatas(): ReadonlyMap<number, SkyEyeBoss[]> {
    return this.groups;
  }

  /**
   * Goes through the rows of all groups, keeps table order and gives an empty list when nothing
   * matches.
   */
  getSkyEyeOccArr(mapId: number, level: number): number[] {
    const rows = DataCfg.rows("scene_sky_eye_boss").filter((row) => row.mapId === mapId && row.level === level);
    return rows.map(({ monsterId }) => monsterId);
  }
}
