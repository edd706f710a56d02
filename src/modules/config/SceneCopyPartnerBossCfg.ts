/*
 * Splits the partner bosses into two views. Lookups by level and by group know the first area
 * only, while maxLevel and the distance to the next big award take in the rows of all areas. The
 * indexes are built once from firstArea, which therefore has to be initialised before them.
 */
import type { RowOf } from "../../../content/table";
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Boss = RowOf<"scene_copy_partner_boss">;

const FIRST_AREA = 1;

/** The bosses that partners are won from. */
export class SceneCopyPartnerBossCfg {
  static get instance(): SceneCopyPartnerBossCfg {
    return accessor(SceneCopyPartnerBossCfg);
  }

  readonly _cfgs = DataCfg.rows("scene_copy_partner_boss");
  readonly maxLevel = Math.max(0, ...this._cfgs.map(({ level }) => level));
  private readonly firstArea = this._cfgs.filter(({ areaId }) => areaId === FIRST_AREA);
  private readonly byLevel = indexBy(this.firstArea, (row) => row.level);
  private readonly groups = groupBy(this.firstArea, (row) => row.group);

  getCfgByLevel(level: number): Boss | undefined {
    return this.byLevel.get(level);
  }

  getGroupCfgs(groupId: number): Boss[] | undefined {
    return this.groups.get(groupId);
  }

  getHuoBanTableDatas(): ReadonlyMap<number, Boss[]> {
    return this.groups;
  }

  /** How many levels it is to the next big reward; 0 after the last one. */
  getBigAwardLevel(level: number): number {
    // Takes the first match in table order, which is the nearest only if levels ascend. The
    // current level doesn't count: with big awards at 10 and 20, level 10 gives 10 and level 20
    // gives 0.
    const next = this._cfgs.find((row) => row.bigAward.length > 0 && row.level > level);
    return next ? next.level - level : 0;
  }
}
