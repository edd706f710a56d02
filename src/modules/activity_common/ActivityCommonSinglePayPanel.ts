/*
 * Lists the single-payment rewards, joining each config row with the player's record for it. The
 * record supplies both the number of claims made and whether another one is waiting. Claims go out
 * through operate, and the other button leads to the recharge window if it is built.
 */
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonPage } from "./ActivityCommonPage";

const [RECHARGE, CLAIMABLE] = [111, 1];

/** Rewards for payments of one sum, some of them several times. */
export class ActivityCommonSinglePayPanel extends ActivityCommonPage {
  protected readonly title = "单笔充值";
  protected readonly about = "单笔充值指定金额\n即可领取对应奖励";

  protected override get rows(): readonly Claimable[] {
    const sub = this.getActionId();
    const model = ActivityCommonModel.instance;
    return ActivityCommonCfg.instance.getCfgsSinglePay(sub).map(({ id, money, count, des, award }) => {
      const reward = model.getSinglePayReward(sub, id);
      // A row without a record counts as claimed 0 times and cannot be ready.
      const claimed = reward?.[1] ?? 0;
      // Ready is tested before the count, so a row with 1 of 3 claimed and another payment waiting
      // can be claimed again. With nothing waiting it shows as claimed at 3 of 3, and as not yet
      // below that.
      const isReady = reward !== null && model.getSinglePayState(reward) === CLAIMABLE;
      return {
        id,
        text: `${des.replace("{0}", `${money}`)}<span style="color:#b8bfc9">　已领取${claimed}/${count}</span>`,
        rewards: award,
        state: isReady ? ClaimState.ready : claimed >= count ? ClaimState.claimed : ClaimState.notYet,
        claim: () => this.operate(id),
        go: ["前往充值", () => openIfBuilt(RECHARGE)],
      };
    });
  }
}
