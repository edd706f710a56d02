/*
 * Asks the server for the tasks of the sprints, claims their rewards and hands both kinds of task
 * message to the one update of SprintRankTaskModel. When FUNC_OPEN_UPDATE names function 125, the
 * rankings are asked for as well, through SprintRankCtrl, so that places and tasks are both
 * renewed.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { SprintRankCtrl } from "./SprintRankCtrl";
import { SprintRankTaskModel } from "./SprintRankTaskModel";

const SPRINTS = 125;

/** The tasks beside the rankings by power. */
export class SprintRankTaskCtrl extends BaseCtrl {
  static get instance(): SprintRankTaskCtrl {
    return BaseCtrl.single(SprintRankTaskCtrl);
  }

  override setup(): void {
    const take = (told: Parameters<SprintRankTaskModel["update"]>[0]): void =>
      SprintRankTaskModel.instance.update(told);
    Channel.instance
      .subscribe(messages.sprintTasks, this, take)
      .subscribe(messages.sprintTasksChanged, this, take)
      .subscribe(messages.sprintTaskClaimed, this, ([code]) => {
        // The reply carries no task, so the stored state changes by the two task messages alone.
        // Other codes pass in silence.
        if (code === 0) SystemNoticeManager.instance.addNotice("领取成功");
      });
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.funOpenGetSprintRankInfo);
  }

  override requstData(): void {
    this.getSprintRankInfo();
  }

  getSprintRankInfo(): void {
    Channel.instance.publish(messages.askSprintTasks);
  }

  getSprintRankRewar(): void {
    Channel.instance.publish(messages.claimSprintTask);
  }

  private funOpenGetSprintRankInfo(ids: readonly number[] = []): void {
    // An event without ids counts as naming none, and nothing is asked.
    if (!ids.includes(SPRINTS)) return;
    this.getSprintRankInfo();
    SprintRankCtrl.instance.getSprintRankBaseInfo();
    SprintRankCtrl.instance.getSprintRankAllInfo();
  }
}
