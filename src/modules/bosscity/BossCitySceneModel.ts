import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { BossMapsScene } from "../bossMaps/BossMapsScene";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { NpcCfg } from "../config/NpcCfg";
import { type CityUnit, SceneCopyJingJueCfg } from "../config/SceneCopyJingJueCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import type { BossRow } from "../dungeon/messages";
import { jiazuFacts } from "../jiazu/facts";
import { BossCityModel } from "./BossCityModel";
import { BOSS, CRYSTAL, cities, LOCAL_MAP, P } from "./places";

const KILLED = 2615;
/** Everybody hears who has taken it. */
const ANNOUNCED = 3;

/** Leads the player's role in the ancient cities: to whom he has chosen, and on to the next. */
export class BossCitySceneModel extends BossMapsScene<CityUnit> {
  static get instance(): BossCitySceneModel {
    return ModulesUtil.getInstance(BossCitySceneModel);
  }

  protected get units(): BossCityModel {
    return BossCityModel.instance;
  }

  get isInside(): boolean {
    return cities.some(({ mapId }) => mapId === SceneModel.instance.currentSceneID);
  }

  /** The hours are those of the day on which it is asked. */
  override checkCanAddScore(): boolean {
    const [endHour = 24, endMinute = 0, hour = 0, minute = 0] = BlendCfg.instance.getIntParam(P.scoreHours) ?? [];
    const now = GlobalData.serverTime;
    return new Date(now).setHours(hour, minute, 0, 0) <= now && now <= new Date(now).setHours(endHour, endMinute, 0, 0);
  }

  /** Who is beside it already turns to it at once. */
  visit(unit: CityUnit): void {
    const { currentSceneID: here, currentLevelID: level } = SceneModel.instance;
    this.chooseUnitCfg = unit;
    if (here === unit.mapId && (here !== LOCAL_MAP || level === unit.level)) this.actOnChosen();
    else void DungeonCtrl.instance.reqEnterScene(unit.mapId, unit.level);
  }

  protected gathersLeft({ occ }: CityUnit): number {
    return this.units.getRemainedCollectTimeByNpcId(occ);
  }

  /** Points of a guild count for who is in one. */
  protected gainsOf({ familyPoint, activityPoint }: CityUnit): readonly string[] | null {
    if (familyPoint <= 0 && activityPoint <= 0) return null;
    return [
      ...(jiazuFacts.guildId() && familyPoint > 0 ? [`帮会积分+${familyPoint}`] : []),
      ...(activityPoint > 0 ? [`活跃度+${activityPoint}`] : []),
    ];
  }

  protected spentText({ objType }: CityUnit): string {
    return objType === BOSS ? "粽子疲劳值已消耗完，无法获得奖励" : "水晶采集次数已消耗完，无法获得奖励";
  }

  onNpcDie([occ, taker]: BossRow): void {
    const unit = SceneCopyJingJueCfg.instance.getCfgByOccId(occ);
    const isHere = unit?.objType === CRYSTAL && unit.mapId === SceneModel.instance.currentSceneID;
    if (!isHere || unit.costType !== ANNOUNCED) return;
    const name = NpcCfg.instance.getCfgById(occ)?.name ?? "";
    WindowManager.instance.open(KILLED, [occ, name, 0, "", taker[3], taker[0]]);
  }
}
