/*
 * Lists payment tiers with the total paid so far, offering a claim or the way to the recharge
 * window. Total and tier states arrive in one server message and are read from the model.
 */
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { getPrizeStr } from "../recharge/prices";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import type { ClaimFoot } from "../widgets/ClaimPage";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonPage } from "./ActivityCommonPage";

/**
 * The last two are the tier states the server sends, not values of ClaimState.
 */
const [RECHARGE, CLAIMABLE, CLAIMED] = [111, 1, 2];

/** Rewards for all that is paid while the activity lasts. */
export class ActivityCommonPayPanel extends ActivityCommonPage {
  protected readonly title = "累计充值";
  protected readonly about = "活动期间累计充值\n达到档位即可领取";

  protected override get foot(): ClaimFoot {
    const paid = ActivityCommonModel.instance.getCumulatePayTotalMoney(this.getActionId());
    return { text: `活动期间已充值：${getPrizeStr(paid)}` };
  }

  protected override get rows(): readonly Claimable[] {
    const sub = this.getActionId();
    const model = ActivityCommonModel.instance;
    const paid = model.getCumulatePayTotalMoney(sub);
    // The amount fills the first {0} of the text; a tier with money 0 keeps its text as it is.
    return ActivityCommonCfg.instance.getCfgsCumulatePay(sub).map(({ id, money, des, award }) => {
      // The server's state decides, not the total: 6 paid towards a tier of 6 stays notYet while
      // the state is 0.
      const state = model.getCumulatePayState(sub, id);
      return {
        id,
        text: money > 0 ? des.replace("{0}", `${money}`) : des,
        progress: [paid, money],
        rewards: award,
        state: state === CLAIMED ? ClaimState.claimed : state === CLAIMABLE ? ClaimState.ready : ClaimState.notYet,
        claim: () => this.operate(id),
        go: ["前往充值", () => openIfBuilt(RECHARGE)],
      };
    });
  }
}
