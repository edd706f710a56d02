/*
 * Gives the shared BossCopies logic its two settings here, the message that asks for the story
 * bosses and the name of their red point.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { BossCopies } from "../single_boss/BossCopies";
import { askStoryBosses } from "../single_boss/messages";

/** The bosses of the story. */
export class ZongZiBossModel extends BossCopies {
  static get instance(): ZongZiBossModel {
    return ModulesUtil.getInstance(ZongZiBossModel);
  }

  protected override readonly question = askStoryBosses;
  protected override readonly point = "storyBossRP";
}
