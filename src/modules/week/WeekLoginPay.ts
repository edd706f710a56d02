import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Claimable } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { ActivityWeekCtrl } from "./ActivityWeekCtrl";
import { ActivityWeekModel, tiersOf } from "./ActivityWeekModel";

const OFFERS = 902308;
const buy = (): void => WindowManager.instance.openDialog(OFFERS);

/** Rewards for coming, in weeks in which the player has paid something. */
export class WeekLoginPay extends ClaimPage {
  protected readonly title = "每周直购";
  protected readonly about = "本周内任意充值\n每日登录即可领取好礼";
  protected readonly changes = ["ACTIVITY_WEEK_UPDATE", "ACTIVITY_WEEK_KUANGHUAN_UPDATE"] as const;

  protected get rows(): readonly Claimable[] {
    const model = ActivityWeekModel.instance;
    return tiersOf("loginPay").map(({ id, days, rewards }) => ({
      id,
      rewards,
      text: `本周累计登录${days}天`,
      state: model.loginState(id),
      claim: () => ActivityWeekCtrl.instance.LoginPayReward(id),
      // Who has paid has nothing to do but to come again.
      ...(model.yuan > 0 ? { lock: "明日再来" } : { go: ["充值", buy] as const }),
    }));
  }

  protected override get foot(): ClaimFoot {
    return {
      text: `本周已充值${ActivityWeekModel.instance.yuan}元`,
      button: ["直购礼包", buy],
      // The tasks of the week are found behind it.
      isDue: RedPointCtrl.instance.getRPProperty("activityWeek"),
    };
  }
}
