import { timer } from "../../engine/time/Timer";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { CollectModel } from "../../game/npc/CollectModel";
import type { Dead } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { TraceUtils } from "../../utils/TraceUtils";
import { CommonInsModel } from "../common/CommonInsModel";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { MonsterCfg } from "../config/MonsterCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { SceneCopySixKarmaCfg, type Step, type Unit } from "../config/SceneCopySixKarmaCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { isInSixKarmaCity } from "../dungeon/DungeonUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RenameModel } from "../rename/RenameModel";
import { shownTarget } from "../targetBar/shownTarget";
import { CHEER_AREAS, CHEERED, GATE, GATHERED, HUB, LOCAL_MAP, MONSTER, TIMED_MAPS } from "./places";
import { LOCAL, SixKarmaCopyModel, TIMED } from "./SixKarmaCopyModel";
import { SixKarmaCopyUnitModel } from "./SixKarmaCopyUnitModel";

const [MONSTERS, NPCS] = [1, 3];
const NOBODY = -1;
const [TO_GATE_MS, ARRIVED_MS, NEXT_MS] = [500, 1000, 500];
const NO_LIMIT = 999;
const FATIGUE = 5;
const GOES_BACK = 20;
const [KILLED, NEWS] = [2615, 214];

/** Leads the player's role over the six paths: from map to map, to whom he has chosen, and on to the next. */
export class SixKarmaSceneModel {
  static get instance(): SixKarmaSceneModel {
    return ModulesUtil.getInstance(SixKarmaSceneModel);
  }

  /** The role goes for one after the other by itself. */
  isAuto = false;
  /** Whom it has gone for last. */
  lastOccId = NOBODY;
  private _navPath: readonly Step[] | null = null;
  private _targetMap = 0;
  private _isautoPath = false;
  private chosen: Unit | null = null;

  /** Whom the role goes for as soon as it has come to his map. */
  get chooseUnitCfg(): Unit | null {
    return this.chosen;
  }

  set chooseUnitCfg(unit: Unit | null) {
    this.chosen = unit;
    if (unit) CommonInsModel.instance.targetAreaId = unit.areaId;
  }

  getTargetAreaId(): number {
    return this.chosen?.areaId ?? 0;
  }

  // ---- from map to map

  /** True when the role is on its way there now. */
  gotoMap(targetMap: number, lineNo = 1, needTip = true): boolean {
    const { currentSceneID: here, currentLevelID: line } = SceneModel.instance;
    this.clearPath();
    if (targetMap === here) {
      if (TIMED_MAPS.includes(here) && line !== lineNo) return this.changeLine(lineNo);
      if (!TIMED_MAPS.includes(here) && needTip) SystemNoticeManager.instance.addNotice("已在当前场景");
      return false;
    }
    if (targetMap === LOCAL_MAP) {
      this.enter(LOCAL_MAP, lineNo);
      return false;
    }
    const isLinked = isInSixKarmaCity() && here !== LOCAL_MAP;
    if (!isLinked) this.enter(HUB);
    const path = SceneCopySixKarmaCfg.instance.getNavPath(isLinked ? here : HUB, targetMap);
    if (path.length === 0) return false;
    this.setPath(path, targetMap);
    return true;
  }

  /** Sets out for a unit, wherever it is; who is beside it already turns to it at once. */
  visit(unit: Unit): void {
    const { currentSceneID: here, currentLevelID: level } = SceneModel.instance;
    const isOnMap = unit.mapId === here;
    // Every line has all of its bosses, but each lord of the battlefield has a level for himself.
    const isThere = isOnMap && (here !== LOCAL_MAP || unit.level === level);
    timer.clear(this, this.actOnChosen);
    if (isOnMap && !isThere) this.enter(LOCAL_MAP, unit.level);
    else if (!isThere) this.gotoMap(unit.mapId, unit.level);
    this.chooseUnitCfg = unit;
    if (isThere) this.arrive();
  }

  /** On another line the role stands where it stood. */
  private changeLine(lineNo: number): true {
    const avatar = GameCenter.instance.getMyRoleAvatar();
    const { x, y } = MapUtils.getPosition(avatar?.posX ?? 0, -(avatar?.posY ?? 0));
    void DungeonCtrl.instance.reqEnterScene(SceneModel.instance.currentSceneID, lineNo, [], true, [x, y]);
    return true;
  }

  /** Through a gate the player comes to the place behind it. */
  enterLine(mapId: number, line: number): void {
    const gates = SceneCopySixKarmaCfg.instance.getNpcIdListByFunc(SceneModel.instance.currentSceneID, GATE);
    const portals = gates.map((id) => NpcCfg.instance.getCfgById(id)?.portal ?? []);
    const [, x = 0, y = 0] = portals.find(([target]) => target === mapId) ?? [];
    void DungeonCtrl.instance.reqEnterScene(mapId, line, [], true, [x, y], false);
  }

  private enter(mapId: number, level = 1): void {
    void DungeonCtrl.instance.reqEnterScene(mapId, level);
  }

  clearPath(): void {
    this._navPath = null;
    this._targetMap = 0;
  }

  setPath(path: readonly Step[], targetMap: number): void {
    this._navPath = path;
    this._targetMap = targetMap;
    this.checkAutoFindWay();
  }

  /** Walks to the gate that leads on, or to whom the player has chosen once the last map is reached. */
  checkAutoFindWay(): void {
    this._isautoPath = false;
    timer.clear(this, this.actOnChosen);
    const here = SceneModel.instance.currentSceneID;
    if (here === this._targetMap) {
      this.arrive();
      return;
    }
    const step = this._navPath?.find(([mapId]) => mapId === here);
    if (!step) return;
    this._isautoPath = true;
    timer.after(TO_GATE_MS, this, this.toGate, [step[1]]);
  }

  private toGate(gateId: number): void {
    CollectModel.instance.stopCollect();
    RoleComponent.canExeAI = true;
    PlayerModel.instance.selectTarget(NPCS, gateId);
  }

  private arrive(): void {
    timer.after(ARRIVED_MS, this, this.actOnChosen);
  }

  /** Who takes might stays chosen: there the delivery opens by itself. */
  private actOnChosen(): void {
    const unit = this.chosen;
    if (!unit) return;
    if (unit.objType !== CHEERED) this.chosen = null;
    this.attackUnit(unit.occ);
  }

  onEnterScene(): void {
    this.lastOccId = NOBODY;
    this.checkAutoFindWay();
    if (this._isautoPath) return;
    // He is there, or has gone elsewhere: no gate leads him on any more.
    this.clearPath();
    this.arrive();
  }

  /** Who passes through on his way to somebody goes on by himself there, too. */
  onLeaveScene(mapId: number): void {
    if (!this._isautoPath) this.isAuto = false;
    timer.clearOwner(this);
    if (this.chosen?.objType === CHEERED && this.chosen.mapId === mapId) this.chosen = null;
  }

  leave(): void {
    void DungeonCtrl.instance.reqEnterScene(0);
  }

  // ---- whom the role goes for

  attackUnit(occ: number): void {
    this.clearPath();
    timer.clear(this, this.leave);
    const { currentSceneID: mapId, currentLevelID: level } = SceneModel.instance;
    const table = SceneCopySixKarmaCfg.instance;
    const unit = table.getUnitCfg(occ, mapId, mapId === LOCAL_MAP ? level : 1);
    if (!unit) {
      TraceUtils.log("SceneCopySixKarmaCfg 找不到目标 ", occ);
      return;
    }
    RoleComponent.canExeAI = true;
    if (unit.objType === GATHERED) {
      const npcFunction = NpcCfg.instance.getCfgById(occ)?.funcId ?? 0;
      CollectModel.instance.setRemainedTime(NO_LIMIT);
      CollectModel.instance.collect(table.getNpcIdListByFunc(mapId, npcFunction), null, true);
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

  /** Whether a visit is worth the way: the player follows the unit, can go there, and still gets something from it. */
  isUnitLiveAndFollow(unit: Unit | null): boolean {
    const model = SixKarmaCopyModel.instance;
    if (!unit || !isFollowed(unit)) return false;
    const funcId = model.getFuncIdByMapId(unit.mapId);
    if (funcId > 0 && !FuncOpenModel.instance.getFuncIsOpen(funcId)) return false;
    if (funcId === TIMED && !model.isCity4Opening()) return false;
    if (SixKarmaCopyUnitModel.instance.getBossStatus(unit.mapId, unit)[0]) return false;
    if (funcId === LOCAL) return true;
    if (unit.objType === MONSTER) return model.getScore(FATIGUE) > 0;
    if (unit.objType === GATHERED) return !model.checkIsEnegyFull();
    return unit.objType === CHEERED && model.checkCanZhunhun(false);
  }

  isAutoFight(occ: number): boolean {
    return DungeonModel.instance.bosses.getAutoBossById(typeOf(occ))?.[1] ?? false;
  }

  // ---- what has happened

  checkCanAddScore(): boolean {
    return true;
  }

  /** The own role has killed somebody, or gathered something. */
  onUnitDieBySelf(occ: number): void {
    if (!this.checkCanAddScore()) return;
    const { currentSceneID: mapId, currentLevelID: level } = SceneModel.instance;
    const unit = SceneCopySixKarmaCfg.instance.getUnitCfg(occ, mapId, mapId === LOCAL_MAP ? level : 1);
    if (!unit || unit.powerPoint <= 0) TraceUtils.log("onUnitDie 找不到目标 ", occ);
    // Who can hold no more might still has it to hand over.
    else if (!tellMight(unit) && unit.objType !== GATHERED) return;
    this.nextByItself();
  }

  nextByItself(): void {
    if (this.isAuto) timer.after(NEXT_MS, this, this.goOn);
  }

  /** Bosses come before what can be gathered, that before what takes might. */
  private goOn(): void {
    if (!isInSixKarmaCity()) return;
    const [, units] = SceneCopySixKarmaCfg.instance.getUnitGroupByMapId(SceneModel.instance.currentSceneID);
    const next = [...units]
      .sort((a, b) => a.objType - b.objType)
      .find((unit) => this.isAutoFight(unit.occ) && this.isUnitLiveAndFollow(unit));
    this.chooseUnitCfg = next?.objType === CHEERED ? next : null;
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

  onNpcDie(): void {}

  reqFreshBossInfo(): void {}
}

export const typeOf = (occ: number): number =>
  MonsterCfg.instance.getCfgById(occ)?.bossType ?? NpcCfg.instance.getCfgById(occ)?.kind ?? 0;

/** Nobody follows those who take might: the role goes to that of the guild's sect, without one to that of the leaders. */
function isFollowed({ occ, objType, areaId }: Unit): boolean {
  const { guildSect, strongest } = SixKarmaCopyModel.instance;
  if (objType === CHEERED) return areaId === CHEER_AREAS + (guildSect || strongest || 1);
  return DungeonModel.instance.bosses.isFollowed(occ);
}

/** False when the unit brings nothing any more: then the role doesn't go on either. */
function tellMight({ occ, objType, powerPoint }: Unit): boolean {
  const model = SixKarmaCopyModel.instance;
  const isBoss = objType === MONSTER;
  if (!isBoss && objType !== GATHERED) return true;
  if (isBoss ? model.getScore(FATIGUE) <= 0 : model.checkIsEnegyFull()) {
    const text = isBoss ? "粽子疲劳值已消耗完，无法获得奖励" : "当前储存威势值可领取奖励已达上限";
    SystemNoticeManager.instance.addNotice(text);
    return false;
  }
  const name = (isBoss ? MonsterResCfg : NpcCfg).instance.getCfgById(occ)?.name ?? "";
  const parts = [isBoss ? "成功击败[" : "成功采集[", name, "]，获得", `威势值+${powerPoint}`];
  openIfBuilt(NEWS, parts.map((part) => formatHtmlStrByColor("#FFF79A", part)).join(""));
  return true;
}
