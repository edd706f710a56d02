/*
 * Indexes units by map and by `occ`, so that callers can find one by its level or area, or list
 * all those of a map. Both indexes are built in the constructor from the same rows. The npc lookup
 * doesn't use them: it joins a scene's npcs with their functions.
 */
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { NpcCfg } from "./NpcCfg";
import { SceneCfg } from "./SceneCfg";

interface Placed {
  readonly occ: number;
  readonly mapId: number;
  readonly level: number;
  readonly areaId: number;
}

/** Who and what is worth a visit on boss maps that belong together. */
export class UnitTable<Unit extends Placed> {
  private readonly byMap: ReadonlyMap<number, readonly Unit[]>;
  private readonly byOcc: ReadonlyMap<number, Unit>;

  constructor(
    rows: readonly Unit[],
    /** Where each boss has a level for itself. */
    readonly localMap: number,
  ) {
    this.byMap = groupBy(rows, (row) => row.mapId);
    // `reverse` works in place, so it gets a copy and the caller's rows stay in order.
    this.byOcc = indexBy([...rows].reverse(), (row) => row.occ);
  }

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

  /**
   * Searches only the rows of `localMap`; 0 if the boss has none there.
   */
  getAreaIdByLocalBossId(occ: number): number {
    return this.byMap.get(this.localMap)?.find((row) => row.occ === occ)?.areaId ?? 0;
  }

  getNpcIdListByFunc(mapId: number, npcFunction: number): number[] {
    const npcs = SceneCfg.instance.getCfgById(mapId)?.npcs ?? [];
    const ids = npcs.map(([id]) => id).filter((id) => NpcCfg.instance.getCfgById(id)?.funcId === npcFunction);
    // An npc listed twice in the scene is kept once, at its first place.
    return [...new Set(ids)];
  }
}
