import { SceneUtil } from "../../game/scene/SceneUtil";
import { mapsOfUnit } from "../bossMaps/allBossMaps";
import { ClasSsceneTempleBossCfg } from "../config/ClasSsceneTempleBossCfg";
import { DataCfg } from "../config/DataCfg";
import { MonsterCfg } from "../config/MonsterCfg";
import { SceneCfg } from "../config/SceneCfg";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";

export const CLOUD_DREAM_MAP = 2151;

/** Scene types. */
export const FIELD_BOSSES = 4;
export const CROSS_BOSSES = 10;
export const BOSS_HOME = 12;
export const CLOUD_DREAM = 21;
export const HOLY_DOMAIN = 31;
/** A home to which a task leads: whoever comes there is alone with its bosses. */
export const GUIDED_HOME = 44;

/** Where a boss is met. */
export interface BossPlace {
  readonly sceneType: number;
  readonly mapId: number;
  readonly level: number;
  /** The lowest and the highest era that is let in. */
  readonly era?: readonly number[];
}

/** Null for who belongs to none of the lists. */
export function placeOfBoss(id: number): BossPlace | null {
  const cross = DataCfg.rows("scene_cross_boss").find(({ occ }) => occ === id);
  if (cross) return { sceneType: CROSS_BOSSES, mapId: cross.mapId, level: cross.level, era: cross.era };
  const field = DataCfg.rows("scene_multi_boss").find(({ occ }) => occ === id);
  if (field) return { sceneType: FIELD_BOSSES, mapId: field.mapId, level: field.level };
  const home = SceneHomeBossCfg.instance.getCfgByBossId(id);
  if (home) return { sceneType: BOSS_HOME, mapId: home.mapId, level: home.level };
  const lair = ClasSsceneTempleBossCfg.instance.GetCfgByOcc(id);
  if (lair) return { sceneType: HOLY_DOMAIN, mapId: lair.mapId, level: lair.level };
  const place = mapsOfUnit(id)?.placeOfBoss(id);
  if (place) return place;
  const dream = SceneCopyCloudlandCfg.instance.GetCfgByOcc(id);
  if (dream) return { sceneType: CLOUD_DREAM, mapId: dream.mapId, level: dream.level };
  const mapId = MonsterCfg.instance.getCfgById(id)?.home ?? 0;
  return SceneCfg.instance.getSceneType(mapId) === GUIDED_HOME ? { sceneType: GUIDED_HOME, mapId, level: 1 } : null;
}

/** Whether a boss lives in the layer where the player is. */
export function isHere(id: number): boolean {
  const place = placeOfBoss(id);
  return place?.mapId === SceneUtil.currSceneId && place.level === SceneUtil.currSceneLevel;
}

export const isInEra = ({ era = [] }: BossPlace, level: number): boolean =>
  era.length === 0 || (level >= (era[0] ?? 0) && level <= (era[1] ?? Number.POSITIVE_INFINITY));
