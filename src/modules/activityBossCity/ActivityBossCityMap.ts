/*
 * Puts two kinds of claims on one page: the city tasks, then the wave goals. Both are built from
 * the model each time the rows are read and follow its info event. A claim goes through the
 * controller, and the page shows the outcome once the model has changed.
 */
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { ActivityBossCityCtl } from "./ActivityBossCityCtl";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { percent } from "./showFirst";

/**
 * A city and its window, which are numbered in step: map 3002 opens window 902011 + 3002 - 3000 =
 * 902013.
 */
const FIRST_CITY = [3000, 902011] as const;
/**
 * Indexed by the model's task state: 1 is ready, 2 under way, 3 taken. Position 0 just fills the
 * gap.
 */
const states = [ClaimState.notYet, ClaimState.ready, ClaimState.notYet, ClaimState.claimed];

/** What the cities ask for this week, which makes the player stronger in the challenge, and what waves bring. */
export class ActivityBossCityMap extends ClaimPage {
  protected readonly title = "试炼任务";
  protected readonly about = "完成古城任务，领取奖励并提升试炼伤害";
  protected override readonly banner = "pomoshilian/banner_pomoshilian.jpg";
  protected readonly changes = ["PomoGetInfoRes"] as const;

  private get model(): ActivityBossCityModel {
    return ActivityBossCityModel.instance;
  }

  protected override get end(): number {
    return this.model.getEndTime();
  }

  protected override ask(): void {
    ActivityBossCityCtl.instance.PomoGetInfo();
  }

  protected get rows(): readonly Claimable[] {
    return [...this.tasks, ...this.goals];
  }

  private get tasks(): Claimable[] {
    return this.model.getTaskInfo().flatMap(([[taskId]]) => {
      const row = DataCfg.getCfgById("pomo_task", taskId);
      // A task that the config does not know is left out, as it has neither text nor reward.
      if (!row) return [];
      const [state, current, target] = this.model.getTaskItemInfo(taskId);
      const [firstMap, firstWindow] = FIRST_CITY;
      return [
        {
          id: taskId,
          text: `${row.text}（伤害${percent(row.attr[1] ?? 0, 0)}）`,
          rewards: row.reward,
          progress: [current, target] as const,
          state: states[state] ?? ClaimState.notYet,
          claim: () => ActivityBossCityCtl.instance.PomoTaskReward(taskId),
          go: ["前往", () => WindowManager.instance.open(firstWindow + row.map - firstMap)] as const,
        },
      ];
    });
  }

  private get goals(): Claimable[] {
    const best = this.model.getPomoMaxLevel();
    // A goal's state is used as a ClaimState without a table, so both numberings must agree.
    // Progress stops at the goal: a best of 12 shows as 10 of 10 for wave 10.
    return this.model.goals.map(([wave, state]) => ({
      id: wave,
      text: `本周试炼达到${wave}波`,
      state: state as ClaimState,
      progress: [Math.min(best, wave), wave] as const,
      rewards: DataCfg.rows("pomo_goal").find((row) => row.wave === wave)?.reward ?? [],
      claim: () => ActivityBossCityCtl.instance.PomoGetReward(wave),
    }));
  }
}
