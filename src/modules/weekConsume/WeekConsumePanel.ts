/*
 * Lists the spending tiers with their progress and claim buttons. The tiers come from the table
 * and their state from WeekConsumeModel, joined by id.
 */
import { PrivilegeStrip } from "../shangyehua/PrivilegeStrip";
import { tiersOf } from "../week/ActivityWeekModel";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { WeekConsumeCtrl } from "./WeekConsumeCtrl";
import { WeekConsumeModel } from "./WeekConsumeModel";

/** Tiers of ingots spent at the weekend. */
export class WeekConsumePanel extends ClaimPage {
  protected readonly title = "消费赠礼";
  protected readonly about = "活动期间，累计消费元宝\n达到指定数量，即可领取豪礼";
  protected readonly changes = ["WEEK_CONSUME_UPDATE"] as const;
  /**
   * Made once for each panel, so reading foot again gives the same strip and not a new one.
   */
  private readonly bar = PrivilegeStrip.create();

  protected override get end(): number {
    return WeekConsumeModel.instance.time;
  }

  protected get rows(): readonly Claimable[] {
    return tiersOf("weekendSpend").map(({ id, need, rewards }) => {
      // A tier the reply does not list falls back to notYet and 0 spent. With an entry [3, 1,
      // 500], tier 3 with a need of 300 can be claimed and shows 500 of 300.
      const [, state = ClaimState.notYet, spent = 0] = WeekConsumeModel.instance.arr.find(([of]) => of === id) ?? [];
      return {
        id,
        rewards,
        text: `累计消费${need}元宝`,
        progress: [spent, need],
        state: state as ClaimState,
        claim: () => WeekConsumeCtrl.instance.claim(id),
      };
    });
  }

  protected override get foot(): ClaimFoot {
    return { bar: this.bar };
  }
}
