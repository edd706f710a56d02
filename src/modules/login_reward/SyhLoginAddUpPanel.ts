/*
 * Lists the cumulative day rewards with the player's progress towards each. Rows and states come
 * from LoginRewardModel, the day count from PlayerModel, and LOGIN_REWARD2_UPDATE is the event
 * that marks a change.
 */
import { PlayerModel } from "../player/PlayerModel";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { LoginRewardCtrl } from "./LoginRewardCtrl";
import { LoginRewardModel } from "./LoginRewardModel";

/** A reward for each day on which the player has come; a tap claims all that wait. */
export class SyhLoginAddUpPanel extends ClaimPage {
  protected readonly title = "累计登录";
  protected readonly about = "每日登录即可领取奖励\n每满七日奖励更加丰厚";
  protected readonly changes = ["LOGIN_REWARD2_UPDATE"] as const;

  protected get rows(): readonly Claimable[] {
    const [days] = PlayerModel.instance.loginAddup;
    return LoginRewardModel.instance.loginDays.map((row) => ({
      id: row.id,
      text: `累计登陆${row.day}天`,
      progress: [days, row.day],
      rewards: row.reward,
      state: LoginRewardModel.instance.stateOf(row),
      // The request names no day, so tapping any row sends the same claim.
      claim: () => LoginRewardCtrl.instance.c2sLoginReward2Req(),
    }));
  }
}
