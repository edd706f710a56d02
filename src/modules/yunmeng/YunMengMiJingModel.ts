import { selectTarget } from "../bossDungeon/selectTarget";
import { ModulesUtil } from "../common/ModulesUtil";
import { CLOUD_DREAM } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { ItemRecord } from "../player/messages";

const OPEN = 2;

/** The cloud-dream realm: how often the player may still win something there. */
export class YunMengMiJingModel {
  static get instance(): YunMengMiJingModel {
    return ModulesUtil.getInstance(YunMengMiJingModel);
  }

  /** What stands before the times that are left. */
  _nameYunMeng = "云梦秘令:";
  /** What the player has won there so far. */
  ItemDate: readonly ItemRecord[] = [];
  /** The awards of bosses that the list of bosses shows; emptied when it closes. */
  getAllBossJudgeAward: unknown[] = [];

  setSelectTarget(bossId: number, isBoss: boolean): void {
    selectTarget(bossId, isBoss);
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
