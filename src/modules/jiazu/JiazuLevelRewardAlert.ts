/*
 * Supplies the claim dialog it extends with the texts and rows for guild level rewards. State and
 * progress come from JiazuModel at each read; a claim sends the row's id through JiazuCtrl.
 */
import type { Claimable } from "../widgets/Claimable";
import { JiazuClaimAlert } from "./JiazuClaimAlert";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { FOR_LEVEL } from "./params";

/** What the level of the guild brings each member once. */
export class JiazuLevelRewardAlert extends JiazuClaimAlert {
  protected readonly title = "等级奖励";

  protected get about(): string {
    return `当前帮会等级：${JiazuModel.instance.level}级`;
  }

  protected get rows(): readonly Claimable[] {
    // At level 3 a need of 5 gives [3, 5]; at level 8 it stays at [5, 5].
    return JiazuModel.instance.rewardsOf(FOR_LEVEL).map(({ row: { id, need, award }, reached, state }) => ({
      id,
      text: `帮会达到${need}级`,
      progress: [Math.min(reached, need), need],
      rewards: award,
      state,
      claim: () => JiazuCtrl.instance.familyGetLevelRewardReq(id),
    }));
  }
}
