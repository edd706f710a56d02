/*
 * Lists the tasks and score rewards of treasure hunters as rows that can be claimed. The rows are
 * built anew from the configuration and the model whenever they are read, and claims go out
 * through the controller. The panel holds no progress of its own and names TreasureTaskUpdate as
 * the event that changes it.
 */
import { Channel } from "../../net/Channel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { TreasureTaskCfg } from "../config/TreasureTaskCfg";
import { EQUIPMENT_HUNT, hunts } from "../treasure/hunts";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { askTargets } from "./messages";
import { TreasureNewCtrl } from "./TreasureNewCtrl";
import { TreasureNewModel } from "./TreasureNewModel";

/** What treasure hunters work towards: tasks for the day, and rewards for all draws they have ever made. */
export class TreasureTaskPanel extends ClaimPage {
  protected readonly title = "寻宝目标";
  protected readonly about = "每次寻宝积累1点目标积分\n积分达成即可领取大奖";
  protected readonly changes = ["TreasureTaskUpdate"] as const;

  protected override ask(): void {
    Channel.instance.publish(askTargets);
  }

  protected get rows(): readonly Claimable[] {
    const { instance: model } = TreasureNewModel;
    const { taskScore } = model;
    // The configuration decides which tasks appear; one that the server has not reported shows
    // progress 0 and is not yet ready.
    const tasks = TreasureTaskCfg.instance.getTaskList().map(
      ({ id, text, need, award }): Claimable => ({
        id,
        text,
        rewards: award,
        progress: [model.getTaskInfo(id)?.[2] ?? 0, need],
        state: model.getTaskStatus(id) as ClaimState,
        claim: () => TreasureNewCtrl.instance.claimTask(id),
        go: ["前往", goHunting],
      }),
    );
    // Progress stops at the target: a score of 120 shows 100 of 100 and ready for a target of 100,
    // but 120 of 200 for one of 200. A claimed reward stays claimed whatever the score.
    const rewards = TreasureTaskCfg.instance.getRewardList().map(({ id, specialReward, award }): Claimable => {
      const isClaimed = model.getRewardStatus(id) === ClaimState.claimed;
      const isReached = taskScore >= specialReward;
      return {
        id,
        text: `目标积分达到${specialReward}`,
        rewards: award,
        progress: [Math.min(taskScore, specialReward), specialReward],
        state: isClaimed ? ClaimState.claimed : isReached ? ClaimState.ready : ClaimState.notYet,
        // One claim covers the earlier rewards too, as the model compares ids with the last
        // claimed one.
        claim: () => TreasureNewCtrl.instance.claimReward(id),
      };
    });
    return [...tasks, ...rewards];
  }

  protected override get foot(): ClaimFoot {
    return { text: `目标积分：${TreasureNewModel.instance.taskScore}`, button: ["前往寻宝", goHunting] };
  }
}

/**
 * Declared after the class, which works because the getters read it only when they run, after the
 * module has loaded.
 */
const goHunting = (): void => BottomTabCtrl.instance.openTabByPanel(hunts[EQUIPMENT_HUNT]?.windowId ?? 0);
