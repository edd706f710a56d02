/*
 * Connects the messages about the gods with the model and sends the player's requests. Full
 * states, whether asked for or pushed, go to GuShenModel, which tells the views. The replies to a
 * claim or an activation only bring a notice; they don't touch the model, whose new state comes
 * with `godsChanged`.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { GRADES, GuShenModel, gradeRedPoint } from "./GuShenModel";
import * as messages from "./messages";

/**
 * The same number as `enterFuncId` in the feature's tab, so the points registered under it belong
 * to that entry.
 */
const GODS = 130;

export class GushenCtrl extends BaseCtrl {
  static get instance(): GushenCtrl {
    return BaseCtrl.single(GushenCtrl);
  }

  override setup(): void {
    // The handlers are subscribed before `askGods` goes out, so the answer can't arrive without a
    // listener.
    Channel.instance
      .subscribe(messages.gods, this, this.getGushenInfo)
      .subscribe(messages.godsChanged, this, this.updateGushenInfo)
      .subscribe(messages.rewardTaken, this, this.getGuShenTaskRewardReply)
      .subscribe(messages.godActivated, this, this.getGuShenActiveRewardReply)
      .publish(messages.askGods);
  }

  override redDotInit(): void {
    // Registers six names, the common point and one for each grade, built by the same function
    // that the model uses to set them.
    RedPointCtrl.instance.registerFuncIDPropertys(GODS, ["guShenRP", ...GRADES.map(gradeRedPoint)]);
  }

  getGuShenTaskReward(args: readonly [grade: number, taskId: number]): void {
    Channel.instance.publish(messages.takeReward, args);
  }

  getGushenActiveReward(args: readonly [grade: number]): void {
    Channel.instance.publish(messages.activateGod, args);
  }

  private getGushenInfo(gods: messages.Gods): void {
    GuShenModel.instance.updateInfo(gods);
  }

  private updateGushenInfo(gods: messages.Gods): void {
    GuShenModel.instance.updateInfo(gods);
  }

  private getGuShenTaskRewardReply([code]: readonly [code: number]): void {
    say(code, "领取成功");
  }

  private getGuShenActiveRewardReply([code]: readonly [code: number]): void {
    say(code, "激活成功");
  }
}

/** What is refused stays as it is, without a word. */
function say(code: number, text: string): void {
  if (code === 0) SystemNoticeManager.instance.addNotice(text);
}
