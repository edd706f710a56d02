/*
 * Supplies the base class with the request that asks for the personal bosses and the red point
 * that stands for them.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { BossCopies } from "./BossCopies";
import { askPersonalBosses } from "./messages";

export class SingleBossModel extends BossCopies {
  static get instance(): SingleBossModel {
    return ModulesUtil.getInstance(SingleBossModel);
  }

  protected override readonly question = askPersonalBosses;
  protected override readonly point = "singleBossRP";
}
