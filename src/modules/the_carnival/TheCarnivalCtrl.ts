/*
 * Connects the carnival's messages with its model. The full info replaces the model's state and a
 * task message replaces a single task, while the replies to claims change nothing themselves. A
 * claim therefore shows on screen only when one of the two state messages arrives.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import * as messages from "./messages";
import { TheCarnivalModel } from "./TheCarnivalModel";

export class TheCarnivalCtrl extends BaseCtrl {
  static get instance(): TheCarnivalCtrl {
    return BaseCtrl.single(TheCarnivalCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.happyInfo, this, (told) => TheCarnivalModel.instance.getdateInfo(told))
      .subscribe(messages.happyTask, this, (told) => TheCarnivalModel.instance.singleTaskUpdate(told))
      // New states come by themselves.
      .subscribe(messages.happyTaskClaimed, this, () => {})
      .subscribe(messages.happyGradeClaimed, this, () => {});
  }

  /**
   * Asks for the full info, the same request the view sends each time it opens.
   */
  override requstData(): void {
    this.getKuanghaiInfo();
  }

  getKuanghaiInfo(): void {
    Channel.instance.publish(messages.askHappyInfo);
  }

  getKuanghaiTaskAward(taskId: number): void {
    Channel.instance.publish(messages.claimHappyTask, [taskId]);
  }

  getKuanghaiAward(grade: number): void {
    Channel.instance.publish(messages.claimHappyGrade, [grade]);
  }
}
