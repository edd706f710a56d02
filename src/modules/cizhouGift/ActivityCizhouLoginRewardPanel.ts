/*
 * Turns the login reward rows of the model into entries of a claim page. Text and rewards come
 * from the table, progress and state from the latest message.
 */
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { ActivityCizhouLoginRewardCtrl } from "./ActivityCizhouLoginRewardCtrl";
import { ActivityCizhouLoginRewardModel } from "./ActivityCizhouLoginRewardModel";

/** A reward for each day on which the player has come; a tap claims all that wait. */
export class ActivityCizhouLoginRewardPanel extends ClaimPage {
  protected readonly title = "登录有礼";
  protected readonly about = "盛典期间每日登录\n皆有好礼相赠";
  protected readonly changes = ["LOGIN_REWARD_UPADTE"] as const;

  protected override get end(): number {
    return ActivityCizhouLoginRewardModel.instance.getEndTime();
  }

  /**
   * Progress stops at the row's own day: on day 3, the row for day 2 shows 2 of 2 and the one for
   * day 5 shows 3 of 5. A row without a state counts as not yet reached.
   */
  protected get rows(): readonly Claimable[] {
    const model = ActivityCizhouLoginRewardModel.instance;
    return model.rows.map(({ id, day, vip, award }) => ({
      id,
      text: vip > 1 ? `登录第${day}天·贵宾` : `登录第${day}天`,
      progress: [Math.min(day, model.day), day],
      rewards: award,
      state: (model.getNodeInfoById(id)?.[1] ?? ClaimState.notYet) as ClaimState,
      // No id is passed, because the request covers more than this row.
      claim: () => ActivityCizhouLoginRewardCtrl.instance.ActivityContinueLoginReq(),
    }));
  }
}
