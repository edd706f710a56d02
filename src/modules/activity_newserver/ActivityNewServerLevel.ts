/*
 * Shows the goals of the current server day as claimable rows on the shared claim page. Rows,
 * progress and purchases come from the mall model, while the end time comes from the gift model.
 * Claiming a goal is a purchase from the mall, sent with that row's id.
 */
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { ActivityNewServerCtrl } from "./ActivityNewServerCtrl";
import { ActivityNewServerDiamondModel } from "./ActivityNewServerDiamondModel";
import { ActivityNewServerLevelModel, GOALS } from "./ActivityNewServerLevelModel";

const RECHARGE = 111;

/** What the day asks for, and brings. */
export class ActivityNewServerLevel extends ClaimPage {
  protected readonly title = "冲阶奖励";
  protected readonly about = "每日达成冲阶目标\n即可领取进阶材料";
  /**
   * Both events matter: the first changes the rows, the second the end time.
   */
  protected readonly changes = ["SPRINT_MALL_UPDATE", "SPRINT_GIFT_UPDATE"] as const;

  protected override get end(): number {
    return ActivityNewServerDiamondModel.instance.end;
  }

  protected override ask(): void {
    ActivityNewServerCtrl.instance.sprintRankMallReq();
  }

  protected override get foot(): ClaimFoot {
    return { button: ["前往充值", () => WindowManager.instance.open(RECHARGE)] };
  }

  protected get rows(): readonly Claimable[] {
    const model = ActivityNewServerLevelModel.instance;
    return model.rowsOf(GOALS).map((row) => {
      // A row without a condition shows 0 of 0, yet isMet assumes a target of 1 in that case, so
      // it stays not yet.
      const [, , value = 0, target = 0] = model.conditions.get(row.id) ?? [];
      const state = model.isMet(row) ? ClaimState.ready : ClaimState.notYet;
      return {
        id: row.id,
        text: row.describe,
        progress: [value, target],
        rewards: row.items,
        state: model.isSoldOut(row) ? ClaimState.claimed : state,
        // A sold-out row counts as claimed whether or not its goal is met, since meeting the goal
        // does not end with the claim.
        claim: () => ActivityNewServerCtrl.instance.sprintRankMallBuyReq([row.id]),
        go: ["前往", () => WindowManager.instance.openByActionId(row.jump)],
      };
    });
  }
}
