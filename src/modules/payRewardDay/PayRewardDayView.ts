/*
 * Turns the rows of `pay_reward_day` into claimable lines, joining each with its state in the
 * model. `PAY_REWARD_UPDATE` is the signal it names for changes, and claims go out through the
 * controller.
 */
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { PayRewardDayCtrl } from "./PayRewardDayCtrl";
import { PayRewardDayModel } from "./PayRewardDayModel";

const RECHARGE = 111;

/** One payment during the server's first days, and a reward each day. */
export class PayRewardDayView extends ClaimPage {
  protected readonly title = "充值七日礼";
  protected readonly about = "充值任意金额\n七日好礼天天领";
  protected readonly changes = ["PAY_REWARD_UPDATE"] as const;

  protected override get end(): number {
    return PayRewardDayModel.instance.getEndTime;
  }

  /**
   * Before any payment the rows carry a button to the recharge window; after it, a text that the
   * day hasn't come.
   */
  protected get rows(): readonly Claimable[] {
    const model = PayRewardDayModel.instance;
    return DataCfg.rows("pay_reward_day").map(({ day, award }): Claimable => {
      // Asked apart from `isDue`, which is false both for claimed days and for those still to
      // come.
      const isClaimed = model.getDayState(day)?.[1] === 1;
      return {
        id: day,
        text: `第${day}天`,
        rewards: award,
        state: isClaimed ? ClaimState.claimed : model.isDue(day) ? ClaimState.ready : ClaimState.notYet,
        claim: () => PayRewardDayCtrl.instance.claim(day),
        ...(model.hasPay
          ? { lock: "未到领取天数" }
          : { go: ["前往充值", () => WindowManager.instance.open(RECHARGE)] as const }),
      };
    });
  }
}
