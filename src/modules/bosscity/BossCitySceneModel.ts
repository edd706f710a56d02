import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";
import { CollectModel } from "../../game/npc/CollectModel";
import type { Dead } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { TraceUtils } from "../../utils/TraceUtils";
import { CommonInsModel } from "../common/CommonInsModel";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { MonsterCfg } from "../config/MonsterCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { type CityUnit, SceneCopyJingJueCfg } from "../config/SceneCopyJingJueCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { BossRow } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { jiazuFacts } from "../jiazu/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RenameModel } from "../rename/RenameModel";
import { shownTarget } from "../targetBar/shownTarget";
import { BossCityModel } from "./BossCityModel";
import { CRYSTAL, CRYSTALS, cities, DRAGON_CRYSTALS, LOCAL_CITY, OTHER_WORLD, P } from "./places";

const NOBODY = -1;
const MONSTERS = 1;
const [ARRIVED_MS, NEXT_MS] = [1000, 500];
const GOES_BACK = 20;
const [KILLED, NEWS] = [2615, 214];
/** Everybody hears who has taken it. */
const ANNOUNCED = 3;

/** Leads the player's role in the ancient cities: to whom he has chosen, and on to the next. */
export class BossCitySceneModel {
  static get instance(): BossCitySceneModel {
    return ModulesUtil.getInstance(BossCitySceneModel);
  }

  isAuto = false;
  lastOccId = NOBODY;
  /** Whom the role goes for as soon as it is on his map. */
  chooseUnitCfg: CityUnit | null = null;

  private get city(): BossCityModel {
    return BossCityModel.instance;
  }

  private unitHere(occ: number): CityUnit | null {
    const { currentSceneID, currentLevelID } = SceneModel.instance;
    return SceneCopyJingJueCfg.instance.getUnitCfg(occ, currentSceneID, currentLevelID);
  }

  get isInCity(): boolean {
    return cities.some(({ mapId }) => mapId === SceneModel.instance.currentSceneID);
  }

  /** The hours are those of the day on which it is asked. */
  checkCanAddScore(): boolean {
    const [endHour = 24, endMinute = 0, hour = 0, minute = 0] = BlendCfg.instance.getIntParam(P.scoreHours) ?? [];
    const now = GlobalData.serverTime;
    return new Date(now).setHours(hour, minute, 0, 0) <= now && now <= new Date(now).setHours(endHour, endMinute, 0, 0);
  }

  isUnitLiveAndFollow(unit: CityUnit | null): boolean {
    if (!unit || !this.city.checkIsFollow(unit.occ)) return false;
    const funcId = this.city.getFuncIdByMapId(unit.mapId);
    if (funcId > 0 && !FuncOpenModel.instance.getFuncIsOpen(funcId)) return false;
    if (funcId === OTHER_WORLD && !this.city.isCity4Opening()[0]) return false;
    if (this.city.getBossStatus(unit.mapId, unit)[0]) return false;
    return funcId === LOCAL_CITY || this.city.checkHasTimeByOccId(unit.occ);
  }

  isAutoFight(occ: number): boolean {
    return DungeonModel.instance.bosses.getAutoBossById(kindOf(occ))?.[1] ?? false;
  }

  // ---- whom the role goes for

  onEnterScene(): void {
    this.lastOccId = NOBODY;
    if (this.chooseUnitCfg) timer.after(ARRIVED_MS, this, this.actOnChosen);
  }

  private actOnChosen(): void {
    const unit = this.chooseUnitCfg;
    this.chooseUnitCfg = null;
    if (unit) this.attackUnit(unit.occ);
  }

  onLeaveScene(): void {
    this.isAuto = false;
    timer.clearOwner(this);
  }

  leave(): void {
    void DungeonCtrl.instance.reqEnterScene(0);
  }

  attackUnit(occ: number): void {
    timer.clear(this, this.leave);
    const unit = this.unitHere(occ);
    if (!unit) {
      TraceUtils.log("SceneCopyJingJueCfg 找不到目标 ", occ);
      return;
    }
    if (unit.objType === CRYSTAL) {
      const npcFunction = NpcCfg.instance.getCfgById(occ)?.funcId ?? 0;
      const collect = CollectModel.instance;
      if (npcFunction === CRYSTALS) collect.setRemainedTime(this.city.getScore(2));
      else if (npcFunction === DRAGON_CRYSTALS) collect.setRemainedTime(this.city.getScore(3));
      collect.collect(SceneCopyJingJueCfg.instance.getNpcIdListByFunc(unit.mapId, npcFunction), null, true);
    } else {
      CollectModel.instance.stopCollect();
      CommonInsModel.instance.setAreaId(unit.areaId);
      PlayerModel.instance.selectTarget(MONSTERS, occ);
    }
    this.lastOccId = occ;
  }

  /** The player whom the role was after has gone. */
  checkAttackLastUnit(): void {
    if (RenameModel.instance.getSettingInfoByID(GOES_BACK) === 1 && this.lastOccId > 0) this.attackUnit(this.lastOccId);
  }

  // ---- what has happened

  onUnitDieBySelf(occ: number): void {
    if (!this.checkCanAddScore()) return;
    const unit = this.unitHere(occ);
    if (unit && (unit.familyPoint > 0 || unit.activityPoint > 0)) {
      if (!this.tellPoints(unit)) return;
    } else if (unit?.mapId !== cities[0]?.mapId) TraceUtils.log("onUnitDie 找不到目标 ", occ);
    if (this.isAuto) timer.after(NEXT_MS, this, this.goOn);
  }

  /** False when the unit brings nothing any more. */
  private tellPoints({ occ, objType, familyPoint, activityPoint }: CityUnit): boolean {
    const isCrystal = objType === CRYSTAL;
    if (!this.city.checkHasTimeByOccId(occ)) {
      const text = isCrystal ? "水晶采集次数已消耗完，无法获得奖励" : "粽子疲劳值已消耗完，无法获得奖励";
      SystemNoticeManager.instance.addNotice(text);
      return false;
    }
    const name = (isCrystal ? NpcCfg : MonsterResCfg).instance.getCfgById(occ)?.name ?? "";
    const gains = [
      ...(jiazuFacts.guildId() && familyPoint > 0 ? [`帮会积分+${familyPoint}`] : []),
      ...(activityPoint > 0 ? [`活跃度+${activityPoint}`] : []),
    ];
    const parts = [isCrystal ? "成功采集[" : "成功击败[", name, "]，获得", gains.join("，")];
    openIfBuilt(NEWS, parts.map((part) => formatHtmlStrByColor("#FFF79A", part)).join(""));
    return true;
  }

  /** Bosses come before crystals. */
  private goOn(): void {
    if (!this.isInCity) return;
    const [, units] = SceneCopyJingJueCfg.instance.getUnitGroupByMapId(SceneModel.instance.currentSceneID);
    const next = [...units]
      .sort((a, b) => a.objType - b.objType)
      .find((unit) => this.isAutoFight(unit.occ) && this.isUnitLiveAndFollow(unit));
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

  onNpcDie([occ, taker]: BossRow): void {
    const unit = SceneCopyJingJueCfg.instance.getCfgByOccId(occ);
    const isHere = unit?.objType === CRYSTAL && unit.mapId === SceneModel.instance.currentSceneID;
    if (!isHere || unit.costType !== ANNOUNCED) return;
    const name = NpcCfg.instance.getCfgById(occ)?.name ?? "";
    WindowManager.instance.open(KILLED, [occ, name, 0, "", taker[3], taker[0]]);
  }
}

/** The kind by which the role goes for somebody by itself. */
export const kindOf = (occ: number): number =>
  MonsterCfg.instance.getCfgById(occ)?.bossType ?? NpcCfg.instance.getCfgById(occ)?.kind ?? 0;
