import { ModulesUtil } from "../common/ModulesUtil";
import { CLOUD_DREAM } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";

const OPEN = 2;

/** The cloud-dream realm: how often the player may still win something there. */
export class YunMengMiJingModel {
  static get instance(): YunMengMiJingModel {
    return ModulesUtil.getInstance(YunMengMiJingModel);
  }

  get remainTimes(): number {
    return DungeonModel.instance.bosses.getBossTimesBySceneType(CLOUD_DREAM)?.[2] ?? 0;
  }

  get totalCiShu(): number {
    return DungeonModel.instance.bosses.getBossTimesBySceneType(CLOUD_DREAM)?.[1] ?? 0;
  }

  /** It is worth going there now. */
  getState(): boolean {
    return this.remainTimes > 0 && DungeonModel.instance.getCopySceneStateByType(CLOUD_DREAM)?.[2] === OPEN;
  }
}
