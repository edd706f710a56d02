import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { NpcCfg } from "./NpcCfg";
import { UnitTable } from "./UnitTable";

export type Unit = RowOf<"scene_copy_six_karma">;
/** On a map the NPC whose gate leads on. */
export type Step = readonly [mapId: number, gateId: number];

const LOCAL_MAP = 6001;
const GATE = 13;
const SECTS = [1, 2, 3, 4, 5, 6] as const;
const FIRST_SECT = 901211;

/** Who and what is worth a visit on the six paths. */
export class SceneCopySixKarmaCfg extends UnitTable<Unit> {
  static get instance(): SceneCopySixKarmaCfg {
    return accessor(SceneCopySixKarmaCfg);
  }

  constructor() {
    super(DataCfg.rows("scene_copy_six_karma"), LOCAL_MAP);
  }

  getNpcAreaIdList(): readonly number[] {
    return SECTS;
  }

  /** The parameter that names a sect and holds what its cheers bring. */
  getNpcBlendIdByAreaId(areaId: number): number {
    return FIRST_SECT + areaId - 1;
  }

  /** The shortest way through the gates; nothing when there is none. */
  getNavPath(fromMap: number, toMap: number): readonly Step[] {
    const ways = new Map<number, readonly Step[]>([[fromMap, []]]);
    for (const [mapId, way] of ways) {
      if (mapId === toMap) return way;
      for (const gateId of this.getNpcIdListByFunc(mapId, GATE)) {
        const next = NpcCfg.instance.getCfgById(gateId)?.portal[0] ?? 0;
        if (next > 0 && !ways.has(next)) ways.set(next, [...way, [mapId, gateId]]);
      }
    }
    return [];
  }
}
