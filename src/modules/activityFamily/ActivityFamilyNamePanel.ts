/*
 * Turns the goals kept by ActivityFamilyNameCtr into rows for ClaimPage. It asks the server for
 * them, names the event that reports changes, and hands claims back to the controller.
 */
import { Channel } from "../../net/Channel";
import { DataCfg } from "../config/DataCfg";
import { jiazuFacts } from "../jiazu/facts";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { ActivityFamilyNameCtr } from "./ActivityFamilyNameCtr";
import { askGoals } from "./messages";

const FINISHED = 2;

/** What the members of a guild reach together; only guilds that have come far enough may claim it. */
export class ActivityFamilyNamePanel extends ClaimPage {
  protected readonly title = "帮会扬名";
  protected readonly about = "众志成城，共达目标\n每位成员皆可领取";
  protected readonly changes = ["ActivityFamilyNameInfo"] as const;

  protected override ask(): void {
    Channel.instance.publish(askGoals);
  }

  protected get rows(): readonly Claimable[] {
    // A goal whose row is missing from the table is left out.
    return ActivityFamilyNameCtr.instance.goals.flatMap(([id, [task, claimed]]) => {
      const row = DataCfg.getCfgById("family_name", id);
      if (!row) return [];
      // Progress comes from the task's first condition; without one it reads 0 of row.need.
      const [, reached = 0, target = row.need] = task[2][0] ?? [];
      const isShort = jiazuFacts.level() < row.limit;
      // With a limit of 3 and a guild at level 2, a finished goal stays notYet and shows the lock
      // "3级帮会". A claimed one stays claimed at any level.
      const isReady = task[1] === FINISHED && !isShort;
      return {
        id,
        text: row.describe,
        progress: [reached, target] as const,
        rewards: row.award,
        state: claimed === 1 ? ClaimState.claimed : isReady ? ClaimState.ready : ClaimState.notYet,
        ...(isShort && { lock: `${row.limit}级帮会` }),
        claim: () => ActivityFamilyNameCtr.instance.getReward(id),
      };
    });
  }
}
