import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossHomeFacts } from "../bossHome/facts";
import { mapsOfUnit } from "../bossMaps/allBossMaps";
import { bossTypeOf } from "../config/bossTypeOf";
import { MonsterCfg } from "../config/MonsterCfg";
import { NpcCfg } from "../config/NpcCfg";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { zhizunFacts } from "../shangyehua/facts";
import { teamBattleFacts } from "../teamBattle/facts";
import { vipFacts } from "../vip/facts";
import { yunMengFacts } from "../yunmeng/facts";
import { BOSS_HOME, CLOUD_DREAM, CLOUD_DREAM_MAP, isInEra, placeOfBoss } from "./bossPlaces";
import { DungeonCtrl } from "./DungeonCtrl";
import { DungeonModel } from "./DungeonModel";

/** Who is in one of these is busy: the sparring of couples, the offer of an automatic fight. */
const BUSY_WINDOWS = [2418, 207];
const OPEN = 2;
/** Kinds of bosses in the order in which the role prefers them. */
const ORDER = [[24], [25], [26], [12, 27], [23], [22], [21], [8], [4, 13], [20], [9]];

/** Lower ones come first; kinds that nobody ranks come last. */
export function getRank(bossType: number): number {
  const rank = ORDER.findIndex((types) => types.includes(bossType));
  return rank < 0 ? ORDER.length : rank;
}

/** Followed places and relics stand among the bosses by their own kind. */
export const getRankOfNpc = (id: number): number => getRank(NpcCfg.instance.getCfgById(id)?.kind ?? 0);

const rankOf = (id: number): number => {
  const monster = MonsterCfg.instance.getCfgById(id);
  return monster ? getRank(monster.bossType) : getRankOfNpc(id);
};

/** Sends the role to a boss that the player follows, of a kind that it goes for by itself; 0 tries all of them. */
export function checkAuto(reviveId = 0): void {
  const isBusy =
    DungeonCtrl.instance.checkGotoTargetCopy() ||
    !SceneCtrl.instance.isMapResComplete ||
    SceneModel.instance.isInMission ||
    teamBattleFacts.isWaiting() ||
    BUSY_WINDOWS.some((id) => WindowManager.instance.isOpened(id));
  if (isBusy || !SceneUtil.isCommonScene || !zhizunFacts.isActive()) return;
  const { bosses } = DungeonModel.instance;
  bosses.follows
    .flatMap(([id, isFollowed]) => (isFollowed && (reviveId === 0 || id === reviveId) ? [id] : []))
    .filter((id) => bosses.getAutoBossById(bossTypeOf(id))?.[1])
    .sort((a, b) => rankOf(a) - rankOf(b))
    .some(autoFun);
}

/** Sets out for a boss; false when it is dead, out of reach, or nothing is left to win from it. */
export function autoFun(id: number): boolean {
  const maps = mapsOfUnit(id);
  if (maps) return maps.setOut(id);
  const { bosses } = DungeonModel.instance;
  const place = placeOfBoss(id);
  if (!place || !(bosses.bossIsLive(id) || bosses.bossData.includes(id))) return false;
  const { sceneType, mapId, level } = place;
  const era = PlayerModel.instance.eraLevel;
  if (sceneType === CLOUD_DREAM) {
    const isOpen = DungeonModel.instance.getCopySceneStateByType(CLOUD_DREAM)?.[2] === OPEN;
    if (!isOpen || yunMengFacts.remainTimes() <= 0) return false;
    const realm = SceneCopyCloudlandCfg.instance.getLevelByEra(CLOUD_DREAM_MAP, era);
    DungeonModel.instance.reqZhuXieMapLevel = realm;
    return enter(CLOUD_DREAM_MAP, realm);
  }
  if (!isInEra(place, era) || !bosses.hasTimes(sceneType)) return false;
  if (sceneType === BOSS_HOME) {
    if (vipFacts.vipLevel() < bossHomeFacts.getVipByLayer(level - 1)) return false;
    bossHomeFacts.hunt(id);
  }
  return enter(mapId, level);
}

function enter(mapId: number, level: number): true {
  void DungeonCtrl.instance.reqEnterScene(mapId, level);
  return true;
}
