/*
 * Lists the weekend's login gifts, taking rewards from the table and states from WeekLoginModel,
 * matched by tier id.
 */
import { PrivilegeStrip } from "../shangyehua/PrivilegeStrip";
import { tiersOf } from "../week/ActivityWeekModel";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { WeekLoginCtrl } from "./WeekLoginCtrl";
import { WeekLoginModel } from "./WeekLoginModel";

/** A gift for each day of the weekend on which the player comes. */
export class WeekLoginPanel extends ClaimPage {
  protected readonly title = "登录豪礼";
  protected readonly about = "【周末狂欢】每日登录即可领取豪华奖励\n奖励领取时间每日凌晨0点重置";
  protected readonly changes = ["WEEK_LOGIN_UPDATE"] as const;
  /**
   * Kept for the life of the panel, so that foot does not create another strip at each read.
   */
  private readonly bar = PrivilegeStrip.create();

  protected override get end(): number {
    return WeekLoginModel.instance.time;
  }

  protected get rows(): readonly Claimable[] {
    // The id finds the state and is sent with the claim, while days only appears in the text, so
    // the two may differ.
    return tiersOf("weekendLogin").map(({ id, days, rewards }) => ({
      id,
      rewards,
      text: `周末第${days}次登录`,
      state: (WeekLoginModel.instance.getNodeInfoById(id)?.[1] ?? ClaimState.notYet) as ClaimState,
      lock: "明日可领",
      claim: () => WeekLoginCtrl.instance.claim(id),
    }));
  }

  protected override get foot(): ClaimFoot {
    return { bar: this.bar };
  }
}
