import type { RowOf } from "../../../content/table";
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { NpcCfg } from "./NpcCfg";
import { SceneCfg } from "./SceneCfg";

export type Unit = RowOf<"scene_copy_six_karma">;
/** On a map the NPC whose gate leads on. */
export type Step = readonly [mapId: number, gateId: number];

const LOCAL_MAP = 6001;
const GATE = 13;
const SECTS = [1, 2, 3, 4, 5, 6] as const;
const FIRST_SECT = 901211;

/** Who and what is worth a visit on the six paths. */
export class SceneCopySixKarmaCfg {
  static get instance(): SceneCopySixKarmaCfg {
    return accessor(SceneCopySixKarmaCfg);
  }

  private readonly rows = DataCfg.rows("scene_copy_six_karma");
  private readonly byMap = groupBy(this.rows, (row) => row.mapId);
  private readonly byOcc = indexBy([...this.rows].reverse(), (row) => row.occ);

  getCfgByOccId(occ: number): Unit | null {
    return this.byOcc.get(occ) ?? null;
  }

  getUnitCfg(occ: number, mapId: number, level: number): Unit | null {
    return this.byMap.get(mapId)?.find((row) => row.occ === occ && row.level === level) ?? null;
  }

  getCfgByMapIdAndAreaid(mapId: number, areaId: number): Unit | null {
    return this.byMap.get(mapId)?.find((row) => row.areaId === areaId) ?? null;
  }

  getUnitGroupByMapId(mapId: number): readonly [occs: readonly number[], units: readonly Unit[]] {
    const units = this.byMap.get(mapId) ?? [];
    return [units.map(({ occ }) => occ), units];
  }

  getAreaIdByLocalBossId(occ: number): number {
    return this.byMap.get(LOCAL_MAP)?.find((row) => row.occ === occ)?.areaId ?? 0;
  }

  getNpcIdListByFunc(mapId: number, npcFunction: number): number[] {
    const npcs = SceneCfg.instance.getCfgById(mapId)?.npcs ?? [];
    const ids = npcs.map(([id]) => id).filter((id) => NpcCfg.instance.getCfgById(id)?.funcId === npcFunction);
    return [...new Set(ids)];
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
