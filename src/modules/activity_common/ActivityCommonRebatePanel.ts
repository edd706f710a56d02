/*
 * Turns the rebate rows of the config into claimable rows by holding one shared total against the
 * threshold of each. Total and claimed rows come from the model; a claim goes out through operate
 * with the row's id, and the other button opens the function named by jump.
 */
import { bigNumToString } from "../common/numbers";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonPage } from "./ActivityCommonPage";

/** Rewards for how often the player has drawn, or all players of all servers together. */
export class ActivityCommonRebatePanel extends ActivityCommonPage {
  protected readonly about = "盛会期间累计寻宝\n次数越多，返利越丰厚";

  protected get title(): string {
    return ActionOpenCfg.instance.getCfgById(this.getActionId())?.name ?? "";
  }

  protected override get rows(): readonly Claimable[] {
    const sub = this.getActionId();
    const total = ActivityCommonModel.instance.getTotalRebate(sub);
    return ActivityCommonCfg.instance.getCfgsRebate(sub).map(({ id, num, des, reward, jump }) => {
      const isClaimed = ActivityCommonModel.instance.getGettedRebate(sub, id);
      return {
        id,
        text: num > 0 ? des.replace("{0}", bigNumToString(num)) : des,
        progress: [total, num],
        rewards: reward,
        state: isClaimed ? ClaimState.claimed : total >= num ? ClaimState.ready : ClaimState.notYet,
        // Claimed is tested first, because the total stays above the threshold afterwards. With a
        // total of 60, a row of 50 is ready until claimed, and a row of 100 is not yet.
        claim: () => this.operate(id),
        go: ["前往寻访", () => WindowManager.instance.openByActionId(jump)],
      };
    });
  }
}
