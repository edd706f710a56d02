/*
 * Supplies the claim dialog it extends with the texts and rows for donation rewards. The getters
 * read JiazuModel each time, and a row's claim sends its id through JiazuCtrl.
 */
import type { Claimable } from "../widgets/Claimable";
import { JiazuClaimAlert } from "./JiazuClaimAlert";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { FOR_DONATIONS } from "./params";

/** What the donations of a day bring. */
export class JiazuJuanxianRewardAlert extends JiazuClaimAlert {
  protected readonly title = "捐献奖励";

  protected get about(): string {
    return `今日已捐献${JiazuModel.instance.donations}次，奖励每日重置`;
  }

  protected get rows(): readonly Claimable[] {
    // Progress stops at the need: 7 donations against a need of 5 give [5, 5].
    return JiazuModel.instance.rewardsOf(FOR_DONATIONS).map(({ row: { id, need, award }, reached, state }) => ({
      id,
      text: `今日捐献${need}次`,
      progress: [Math.min(reached, need), need],
      rewards: award,
      state,
      claim: () => JiazuCtrl.instance.familyJuanxianGetRewardReq(id),
    }));
  }
}
