import { SceneUtil } from "../../game/scene/SceneUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import type { BossRankRecord } from "./messages";

/** The bosses that players of several servers meet. */
export class ThreeWorldsModel {
  static get instance(): ThreeWorldsModel {
    return ModulesUtil.getInstance(ThreeWorldsModel);
  }

  bossRankRecord: BossRankRecord | null = null;

  /** The scene whose ranking of damage is shown. */
  get mapId(): number {
    return SceneUtil.currSceneId;
  }

  get mapLv(): number {
    return SceneUtil.currSceneLevel;
  }
}
