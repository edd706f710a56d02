import { GlobalData } from "../../base/GlobalData";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import type { UnitTable } from "../config/UnitTable";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { type BossUnit, GATHERED, MONSTER, type UnitStatus } from "./unitTypes";

const LISTED = 1;

/** Who lives on boss maps that belong together, and what of it is worth a visit. */
export abstract class BossMapsModel<Unit extends BossUnit> {
  abstract readonly table: UnitTable<Unit>;
  /** The functions that open the maps, in the order of their buttons. */
  abstract readonly funcIdList: readonly number[];
  /** Where everybody may fight as often as he likes. */
  abstract readonly localFuncId: number;
  /** When the bosses of the first map come back, by their areas. */
  private readonly locals = new Map<number, number>();

  abstract mapsOf(funcId: number): readonly number[];
  /** Whether the maps have hours, and now isn't one of them. */
  abstract isClosed(funcId: number): boolean;
  /** Whether the unit still brings the player something today. */
  abstract hasTimes(unit: Unit): boolean;

  checkIsFollow({ occ }: Unit): boolean {
    return DungeonModel.instance.bosses.isFollowed(occ);
  }

  getMapIdByFuncId(funcId: number): number {
    return this.mapsOf(funcId)[0] ?? 0;
  }

  getFuncIdByMapId(mapId: number): number {
    return this.funcIdList.find((funcId) => this.mapsOf(funcId).includes(mapId)) ?? 0;
  }

  getUnitCfgListByFuncId(funcId: number): readonly Unit[] {
    const units = this.mapsOf(funcId).flatMap((mapId) => this.table.getUnitGroupByMapId(mapId)[1]);
    return units.filter(
      ({ occ, objType }) => objType !== MONSTER || MonsterResCfg.instance.getCfgById(occ)?.kind === LISTED,
    );
  }

  getOpenBosses(): readonly number[] {
    const open = this.funcIdList.filter((funcId) => FuncOpenModel.instance.getFuncIsOpen(funcId));
    const units = open.flatMap((funcId) => this.getUnitCfgListByFuncId(funcId));
    return units.filter(({ objType }) => objType === MONSTER).map(({ occ }) => occ);
  }

  // ---- who lives

  protected setLocals(rows: readonly (readonly [areaId: number, revives: number, ...unknown[]])[]): void {
    this.locals.clear();
    for (const [areaId, revives] of rows) this.locals.set(areaId, revives);
  }

  getLocalBossStatus(occ: number): UnitStatus {
    const [occs] = this.table.getUnitGroupByMapId(this.table.localMap);
    if (occs.length > 0 && !occs.includes(occ)) return [true, 0, 1];
    const revives = this.locals.get(this.table.getAreaIdByLocalBossId(occ)) ?? 0;
    return revives > GlobalData.serverTime ? [true, revives, 1] : [false, 0, 1];
  }

  getBossStatus(mapId: number, { occ, objType }: Unit): UnitStatus {
    if (mapId === this.table.localMap) return this.getLocalBossStatus(occ);
    const { bosses } = DungeonModel.instance;
    const row =
      objType === GATHERED
        ? bosses.getCollectInfoByFuncType(mapId, NpcCfg.instance.getCfgById(occ)?.funcId ?? 0)
        : bosses.getBossInfoById(occ);
    const [isDead, life, revives] = row?.[2] ?? [false, 1, 0];
    return isDead ? [true, revives, life] : [false, 0, 1];
  }

  /** Whether a visit is worth the way: the player follows the unit, can go there, and still gets something from it. */
  isWorthVisit(unit: Unit): boolean {
    const funcId = this.getFuncIdByMapId(unit.mapId);
    if (!this.checkIsFollow(unit) || (funcId > 0 && !FuncOpenModel.instance.getFuncIsOpen(funcId))) return false;
    if (this.isClosed(funcId) || this.getBossStatus(unit.mapId, unit)[0]) return false;
    return funcId === this.localFuncId || this.hasTimes(unit);
  }

  /** Somebody whom the player follows is there, and still worth a visit. */
  checkFuncRed(funcId: number): boolean {
    return this.getUnitCfgListByFuncId(funcId).some((unit) => this.isCalling(unit));
  }

  protected isCalling(unit: Unit): boolean {
    return this.isWorthVisit(unit);
  }
}
