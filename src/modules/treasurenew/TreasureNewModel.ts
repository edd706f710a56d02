/*
 * Keeps the score, the last claimed reward and the tasks as the server last sent them, and answers
 * questions about them. A full reply replaces the state, a successful claim replaces only the last
 * claimed reward, and both then refresh the red dot and raise TreasureTaskUpdate, on which the
 * page redraws.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { TreasureTaskCfg } from "../config/TreasureTaskCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { HuntTask, targetClaimed, targets } from "./messages";

const TARGETS = 491;

/** How far the player is with what treasure hunters work towards. */
export class TreasureNewModel {
  static get instance(): TreasureNewModel {
    return ModulesUtil.getInstance(TreasureNewModel);
  }

  /**
   * Until the first reply there is no score, no claimed reward and no task.
   */
  private state: Replied<typeof targets> = [0, 0, []];

  get taskScore(): number {
    return this.state[0];
  }

  /** The reward that was claimed last; they are claimed in their order. */
  get reward_id(): number {
    return this.state[1];
  }

  redDotInit(): void {
    RedPointCtrl.instance.registeOneFuncId("treasureRpTask", TARGETS);
  }

  UpdateXunBaoTargetReply(state: Replied<typeof targets>): void {
    this.state = state;
    this.changed();
  }

  XunBaoTargetRewardReply([code, lastClaimed]: Replied<typeof targetClaimed>): void {
    if (code !== 0) return;
    const [score, , tasks] = this.state;
    // Builds a new tuple, as the reply is readonly; score and tasks carry over.
    this.state = [score, lastClaimed, tasks];
    this.changed();
  }

  /**
   * Never answers ready, so callers must compare the score themselves. With 3 claimed last, reward
   * 3 is claimed and reward 4 is not yet.
   */
  getRewardStatus(id: number): typeof ClaimState.notYet | typeof ClaimState.claimed {
    return id > this.reward_id ? ClaimState.notYet : ClaimState.claimed;
  }

  getTaskInfo(id: number): HuntTask | null {
    return this.state[2].find(([taskId]) => taskId === id) ?? null;
  }

  getTaskStatus(id: number): number {
    return this.getTaskInfo(id)?.[1] ?? ClaimState.notYet;
  }

  /**
   * Must follow each change of state. With a score of 120 and reward 2 claimed last, a reward 3
   * that needs 100 lights the dot.
   */
  private changed(): void {
    const hasTask = this.state[2].some(([, status]) => status === ClaimState.ready);
    const hasReward = TreasureTaskCfg.instance
      .getRewardList()
      .some(({ id, specialReward }) => specialReward <= this.taskScore && id > this.reward_id);
    RedPointCtrl.instance.setRPProperty("treasureRpTask", hasTask || hasReward);
    GlobalData.dispatcher.event("TreasureTaskUpdate");
  }
}
