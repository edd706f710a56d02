import { timer } from "../../engine/time/Timer";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { CollectModel } from "../../game/npc/CollectModel";
import { SceneModel } from "../../game/scene/SceneModel";
import { BossMapsScene } from "../bossMaps/BossMapsScene";
import { ModulesUtil } from "../common/ModulesUtil";
import { NpcCfg } from "../config/NpcCfg";
import { SceneCopySixKarmaCfg, type Step, type Unit } from "../config/SceneCopySixKarmaCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { isInSixKarmaCity } from "../dungeon/DungeonUtil";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { CHEERED, GATE, GATHERED, HUB, LOCAL_MAP, MONSTER, TIMED_MAPS } from "./places";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";

const NPCS = 3;
const TO_GATE_MS = 500;
const NO_LIMIT = 999;

/** Leads the player's role over the six paths: from map to map, to whom he has chosen, and on to the next. */
export class SixKarmaSceneModel extends BossMapsScene<Unit> {
  static get instance(): SixKarmaSceneModel {
    return ModulesUtil.getInstance(SixKarmaSceneModel);
  }

  private _navPath: readonly Step[] | null = null;
  private _targetMap = 0;
  private _isautoPath = false;

  protected get units(): SixKarmaCopyModel {
    return SixKarmaCopyModel.instance;
  }

  get isInside(): boolean {
    return isInSixKarmaCity();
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

  /** Who takes might stays chosen: there the delivery opens by itself. */
  protected override actOnChosen(): void {
    const unit = this.chosen;
    super.actOnChosen();
    if (unit?.objType === CHEERED) this.chosen = unit;
  }

  override onEnterScene(): void {
    super.onEnterScene();
    this.checkAutoFindWay();
    if (this._isautoPath) return;
    // He is there, or has gone elsewhere: no gate leads him on any more.
    this.clearPath();
    this.arrive();
  }

  /** Who passes through on his way to somebody goes on by himself there, too. */
  override onLeaveScene(mapId: number): void {
    const goesOn = this._isautoPath && this.isAuto;
    super.onLeaveScene(mapId);
    this.isAuto = goesOn;
    if (this.chosen?.objType === CHEERED && this.chosen.mapId === mapId) this.chosen = null;
  }

  override attackUnit(occ: number): void {
    this.clearPath();
    super.attackUnit(occ);
  }

  /** Who can hold no more might still has it to hand over. */
  protected override endsWith({ objType }: Unit): boolean {
    return objType !== GATHERED;
  }

  protected override turnTo(next: Unit | undefined): void {
    this.chooseUnitCfg = next?.objType === CHEERED ? next : null;
    super.turnTo(next);
  }

  protected gathersLeft(): number {
    return NO_LIMIT;
  }

  protected gainsOf({ objType, powerPoint }: Unit): readonly string[] | null {
    return objType !== CHEERED && powerPoint > 0 ? [`威势值+${powerPoint}`] : null;
  }

  protected spentText({ objType }: Unit): string {
    return objType === MONSTER ? "粽子疲劳值已消耗完，无法获得奖励" : "当前储存威势值可领取奖励已达上限";
  }
}
