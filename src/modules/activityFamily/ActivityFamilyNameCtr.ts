/*
 * Keeps the goals of the player's guild and lights familyNameRP while one can be claimed. Goals
 * come in by message, guild events make it ask for them or judge them again, and both ways end in
 * take, which tells the panel.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { jiazuFacts } from "../jiazu/facts";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { askGoals, claimGoal, type Goals, goalClaimed, goals } from "./messages";

const FINISHED = 2;

/** The goals that a guild reaches together to earn its name. */
export class ActivityFamilyNameCtr extends BaseCtrl {
  static get instance(): ActivityFamilyNameCtr {
    return BaseCtrl.single(ActivityFamilyNameCtr);
  }

  goals: Goals[1] = [];

  /**
   * The guild at the last event; empty before the first one and without a guild.
   */
  private guildId = "";

  override setup(): void {
    Channel.instance
      .subscribe(goals, this, ([, list]: Goals) => this.take(list))
      .subscribe(goalClaimed, this, ([code]: readonly [code: number]) => codeDispose(code, "领取成功"));
    for (const event of ["JIAZU_SELF_RES", "JIAZU_HURT_RES"] as const) {
      GlobalData.dispatcher.on(event, this, this.followGuild);
    }
  }

  private take(list: Goals[1]): void {
    this.goals = list;
    // One claimable goal is enough: finished, unclaimed, and the guild at its limit. A goal
    // without a row counts as limit 0.
    const waits = list.some(([id, [task, claimed]]) => {
      const limit = DataCfg.getCfgById("family_name", id)?.limit ?? 0;
      return claimed === 0 && task[1] === FINISHED && jiazuFacts.level() >= limit;
    });
    RedPointCtrl.instance.setRPProperty("familyNameRP", waits);
    // Comes last, since listeners read goals when they hear it.
    GlobalData.dispatcher.event("ActivityFamilyNameInfo");
  }

  /** Another guild has reached other goals, without one there are none, and a higher level lets members claim more. */
  private followGuild(): void {
    const guildId = jiazuFacts.guildId();
    if (guildId && guildId !== this.guildId) Channel.instance.publish(askGoals);
    else this.take(guildId ? this.goals : []);
    // Set after the comparison. Leaving stores "", so joining the same guild again asks again.
    this.guildId = guildId;
  }

  getReward(rowId: number): void {
    Channel.instance.publish(claimGoal, [rowId]);
  }
}
