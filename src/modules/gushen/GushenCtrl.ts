import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { GRADES, GuShenModel, gradeRedPoint } from "./GuShenModel";
import * as messages from "./messages";

const GODS = 130;

export class GushenCtrl extends BaseCtrl {
  static get instance(): GushenCtrl {
    return BaseCtrl.single(GushenCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    for (const info of [messages.gods, messages.godsChanged]) {
      channel.subscribe(info, this, (gods) => GuShenModel.instance.updateInfo(gods));
    }
    channel.subscribe(messages.rewardTaken, this, ([code]) => say(code, "领取成功"));
    channel.subscribe(messages.godActivated, this, ([code]) => say(code, "激活成功"));
    channel.publish(messages.askGods);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDPropertys(GODS, ["guShenRP", ...GRADES.map(gradeRedPoint)]);
  }

  getGuShenTaskReward(args: readonly [grade: number, taskId: number]): void {
    Channel.instance.publish(messages.takeReward, args);
  }

  getGushenActiveReward(args: readonly [grade: number]): void {
    Channel.instance.publish(messages.activateGod, args);
  }
}

/** What is refused stays as it is, without a word. */
function say(code: number, text: string): void {
  if (code === 0) SystemNoticeManager.instance.addNotice(text);
}
