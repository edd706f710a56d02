/*
 * Lists the rewards that a rising spirit value unlocks, one row a task, and lets the player claim
 * the one that is due. The rows are built anew from ActivityBaoPanModel when the dialog opens and
 * on each BAOPAN_INFO_UPDATE, so a claim changes nothing here until the model reports it.
 */
import { GlobalData } from "../../base/GlobalData";
import { ClaimState } from "../widgets/Claimable";
import { ActivityBaoPanCtrl } from "./ActivityBaoPanCtrl";
import { ActivityBaoPanModel, TIANYUAN } from "./ActivityBaoPanModel";
import { BaoPanTaskAlertUI } from "./ui/BaoPanViewUI";

/** What the spirit of the draws brings, one after the other. */
export class BaoPanTaskAlert extends BaoPanTaskAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAOPAN_INFO_UPDATE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  private refresh(): void {
    const { instance: model } = ActivityBaoPanModel;
    const { nextTask, isTaskDue, extraVal, rewardId } = model;
    // States rest on task ids growing in the order of claiming: with rewardId 3 and task 4 next,
    // tasks 1 to 3 are claimed, 4 is ready once isTaskDue holds, and 5 is notYet.
    this.list.rows = model.getAllTaskRewards().map((task) => {
      const isNext = task.taskId === nextTask?.taskId;
      return {
        id: task.taskId,
        text: `灵力值达到${task.rewardCount}`,
        rewards: [task.reward],
        progress: [Math.min(extraVal, task.rewardCount), task.rewardCount],
        state:
          task.taskId <= rewardId ? ClaimState.claimed : isNext && isTaskDue ? ClaimState.ready : ClaimState.notYet,
        claim: () => ActivityBaoPanCtrl.instance.ReqGetPlateTaskAward(TIANYUAN),
      };
    });
  }
}
