import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Boss = RowOf<"scene_copy_cloudland">;

/** The bosses in the clouds; the player's era decides which of them he meets. */
export class SceneCopyCloudlandCfg {
  static get instance(): SceneCopyCloudlandCfg {
    return accessor(SceneCopyCloudlandCfg);
  }

  private readonly cfgs = DataCfg.rows("scene_copy_cloudland");
  private readonly bosses = indexBy(this.cfgs, (row) => row.occ);

  get getAwade(): Boss["rewards"] | undefined {
    return this.cfgs[0]?.rewards;
  }

  getOccBy(mapId: number, level: number): number[] | undefined {
    const rows = this.cfgs.filter((row) => row.mapId === mapId && row.level === level);
    return rows.length > 0 ? rows.map(({ occ }) => occ) : undefined;
  }

  /** Eras beyond the table meet its highest level, others that it doesn't list the first. */
  getLevelByEra(mapId: number, era: number): number {
    const row = this.cfgs.find((boss) => boss.mapId === mapId && boss.era === era);
    if (row) return row.level;
    const highestEra = Math.max(1, ...this.cfgs.map((boss) => boss.era));
    return era >= highestEra ? Math.max(1, ...this.cfgs.map((boss) => boss.level)) : 1;
  }

  GetCfgByOcc(occ: number): Boss | undefined {
    return this.bosses.get(occ);
  }
}
