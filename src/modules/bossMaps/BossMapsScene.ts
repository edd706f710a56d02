import { timer } from "../../engine/time/Timer";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { GameCenter } from "../../game/GameCenter";
import { CollectModel } from "../../game/npc/CollectModel";
import type { Dead } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { TraceUtils } from "../../utils/TraceUtils";
import { CommonInsModel } from "../common/CommonInsModel";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { bossTypeOf } from "../config/bossTypeOf";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RenameModel } from "../rename/RenameModel";
import { shownTarget } from "../targetBar/shownTarget";
import type { BossMapsModel } from "./BossMapsModel";
import { type BossUnit, GATHERED, MONSTER } from "./unitTypes";

const [MONSTERS, NPCS] = [1, 3];
const NOBODY = -1;
const [ARRIVED_MS, NEXT_MS] = [1000, 500];
const GOES_BACK = 20;
const [KILLED, NEWS] = [2615, 214];

/** Leads the player's role on boss maps: to whom he has chosen, and on to the next. */
export abstract class BossMapsScene<Unit extends BossUnit> {
  /** The role goes for one after the other by itself. */
  isAuto = false;
  /** Whom it has gone for last. */
  lastOccId = NOBODY;
  protected chosen: Unit | null = null;
  /** Nobody was left whom the role could go for. */
  private waits = false;

  protected abstract readonly units: BossMapsModel<Unit>;
  /** Whether the player is on one of the maps. */
  abstract readonly isInside: boolean;

  /** Goes to the unit's map, and there to the unit. */
  abstract visit(unit: Unit): void;
  /** How often the player may still gather there; the role stops by itself after that. */
  protected abstract gathersLeft(unit: Unit): number;
  /** What the unit has brought besides things, in words; null for who brings nothing that counts. */
  protected abstract gainsOf(unit: Unit): readonly string[] | null;
  /** Why nothing more can be won from such a unit. */
  protected abstract spentText(unit: Unit): string;

  /** Whom the role goes for as soon as it has come to his map. */
  get chooseUnitCfg(): Unit | null {
    return this.chosen;
  }

  set chooseUnitCfg(unit: Unit | null) {
    this.chosen = unit;
    if (unit) CommonInsModel.instance.targetAreaId = unit.areaId;
  }

  private unitHere(occ: number): Unit | null {
    const { currentSceneID: mapId, currentLevelID: level } = SceneModel.instance;
    return this.units.table.getUnitCfg(occ, mapId, mapId === this.units.table.localMap ? level : 1);
  }

  /** Whether what is won now counts. */
  checkCanAddScore(): boolean {
    return true;
  }

  isUnitLiveAndFollow(unit: Unit | null): boolean {
    return unit !== null && this.units.isWorthVisit(unit);
  }

  isAutoFight(occ: number): boolean {
    return DungeonModel.instance.bosses.getAutoBossById(bossTypeOf(occ))?.[1] ?? false;
  }

  // ---- whom the role goes for

  protected arrive(): void {
    timer.after(ARRIVED_MS, this, this.actOnChosen);
  }

  protected actOnChosen(): void {
    const unit = this.chosen;
    this.chosen = null;
    if (unit) this.attackUnit(unit.occ);
  }

  onEnterScene(): void {
    this.lastOccId = NOBODY;
    this.arrive();
  }

  onLeaveScene(_mapId: number): void {
    this.isAuto = this.waits = false;
    timer.clearOwner(this);
  }

  leave(): void {
    void DungeonCtrl.instance.reqEnterScene(0);
  }

  attackUnit(occ: number): void {
    timer.clear(this, this.leave);
    const unit = this.unitHere(occ);
    if (!unit) {
      TraceUtils.log("在此地图找不到目标 ", occ);
      return;
    }
    RoleComponent.canExeAI = true;
    if (unit.objType === GATHERED) {
      const npcFunction = NpcCfg.instance.getCfgById(occ)?.funcId ?? 0;
      CollectModel.instance.setRemainedTime(this.gathersLeft(unit));
      CollectModel.instance.collect(this.units.table.getNpcIdListByFunc(unit.mapId, npcFunction), null, true);
    } else {
      CollectModel.instance.stopCollect();
      if (unit.objType === MONSTER) CommonInsModel.instance.setAreaId(unit.areaId);
      PlayerModel.instance.selectTarget(unit.objType === MONSTER ? MONSTERS : NPCS, occ);
    }
    this.lastOccId = occ;
  }

  /** The player whom the role was after has gone: it turns back to what it was at before, if its player wants that. */
  checkAttackLastUnit(): void {
    if (RenameModel.instance.getSettingInfoByID(GOES_BACK) === 1 && this.lastOccId > 0) this.attackUnit(this.lastOccId);
  }

  // ---- what has happened

  /** The own role has killed somebody, or gathered something. */
  onUnitDieBySelf(occ: number): void {
    if (!this.checkCanAddScore()) return;
    const unit = this.unitHere(occ);
    const gains = unit && this.gainsOf(unit);
    if (unit && gains && !this.tell(unit, gains) && this.endsWith(unit)) return;
    if (!unit) TraceUtils.log("onUnitDie 找不到目标 ", occ);
    this.nextByItself();
  }

  nextByItself(): void {
    if (this.isAuto) timer.after(NEXT_MS, this, this.goOn);
  }

  /** Whether the role has done all that it could here when such a unit brings nothing any more. */
  protected endsWith(_unit: Unit): boolean {
    return true;
  }

  /** False when the unit brings nothing any more. */
  private tell(unit: Unit, gains: readonly string[]): boolean {
    if (!this.units.hasTimes(unit)) {
      SystemNoticeManager.instance.addNotice(this.spentText(unit));
      return false;
    }
    const isBoss = unit.objType === MONSTER;
    const name = (isBoss ? MonsterResCfg : NpcCfg).instance.getCfgById(unit.occ)?.name ?? "";
    const parts = [isBoss ? "成功击败[" : "成功采集[", name, "]，获得", gains.join("，")];
    openIfBuilt(NEWS, parts.map((part) => formatHtmlStrByColor("#FFF79A", part)).join(""));
    return true;
  }

  /** Bosses come before what can be gathered. */
  private goOn(): void {
    if (!this.isInside) return;
    const [, units] = this.units.table.getUnitGroupByMapId(SceneModel.instance.currentSceneID);
    const next = [...units]
      .sort((a, b) => a.objType - b.objType)
      .find((unit) => this.isAutoFight(unit.occ) && this.isUnitLiveAndFollow(unit));
    this.waits = !next;
    this.turnTo(next);
  }

  /** Bosses and places to gather have fallen or come back: the role may have waited for one. */
  unitsChanged(): void {
    if (this.waits && this.isInside) this.nextByItself();
  }

  protected turnTo(next: Unit | undefined): void {
    if (next) this.attackUnit(next.occ);
  }

  /** Whoever the player looks at has died: he reads by whose hand. */
  onUnitDie([deadId, killerId, , killer, occ]: Dead): void {
    const dead = GameCenter.instance.getRole(deadId);
    if (!dead || shownTarget.occ !== occ) return;
    const ownerId = dead.property.get("own") ?? 0;
    const owner = GameCenter.instance.getRole(ownerId)?.property.get("name") ?? "";
    WindowManager.instance.open(KILLED, [occ, dead.property.get("name") ?? "", killerId, killer, ownerId, owner]);
  }
}
