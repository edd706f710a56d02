/*
 * Serves floors and rank awards from scene_copy_nine. Rows are told apart by map and floor, but
 * the index goes by floor alone, so only getLvData can ask for the floor of a given map. The rank
 * awards go that way: the map follows from openDay, and the row is that of the highest floor.
 */
import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Floor = RowOf<"scene_copy_nine">;

const YOUNG_SERVER = 2161;
const OLD_SERVER = 2162;
const YOUNG_DAYS = 7;

/** The copy of nine floors. */
export class SceneCopyNineCfg {
  static get instance(): SceneCopyNineCfg {
    return accessor(SceneCopyNineCfg);
  }

  readonly cfgs = DataCfg.rows("scene_copy_nine");
  readonly maxLv = Math.max(0, ...this.cfgs.map(({ floor }) => floor));
  private readonly floors = indexBy(this.cfgs, (row) => row.floor);

  getCfgByLevel(floor: number): Floor | undefined {
    return this.floors.get(floor);
  }

  getLvData(mapId: number, floor: number): Floor | null {
    return DataCfg.getCfgByKeys("scene_copy_nine", mapId, floor);
  }

  getRankCount(): number {
    return this.floors.get(this.maxLv)?.rankRewards.length ?? 0;
  }

  /** The awards of a final rank; rank 0 is nobody's and gets the last ones. */
  getRankAwards(rank: number): ItemRecord[] {
    // Day 7 still reads map 2161, day 8 is the first to read 2162.
    const mapId = PlayerModel.instance.openDay > YOUNG_DAYS ? OLD_SERVER : YOUNG_SERVER;
    const ranks = this.getLvData(mapId, this.maxLv)?.rankRewards ?? [];
    // Relies on entries in ascending order of their first rank: with firsts 1, 2 and 4, rank 3
    // gets the entry that starts at 2.
    const reached = rank === 0 ? undefined : ranks.findLast(([first]) => first <= rank);
    const awards = (reached ?? ranks.at(-1))?.[1] ?? [];
    return awards.map(([itemId, count]) => [itemId, count, 0, null]);
  }
}
