import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossesHere } from "../bossDungeon/bossesHere";
import { WindowManager } from "../core/WindowManager";
import { BOSS_HOME, CLOUD_DREAM, GUIDED_HOME, HOLY_DOMAIN } from "../dungeon/bossPlaces";

export const BOSS_LIST = 900915;

/** Whether the bosses of a scene can be chosen by their faces. */
export const isListed = (sceneType: number): boolean =>
  [BOSS_HOME, CLOUD_DREAM, GUIDED_HOME, HOLY_DOMAIN].includes(sceneType);

export const openBossList = (): void => WindowManager.instance.open(BOSS_LIST, [SceneUtil.currScene, bossesHere()]);
