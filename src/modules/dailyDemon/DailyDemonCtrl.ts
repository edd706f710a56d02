/*
 * Connects the demon messages with the model: a demons reply goes into saveData, which redraws
 * whoever listens, while a claim's reply merely shows a notice. The figures therefore change with
 * the next demons message, not with the claim itself.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { DailyDemonModel } from "./DailyDemonModel";
import * as messages from "./messages";

const DEMONS = 901151;

export class DailyDemonCtrl extends BaseCtrl {
  static get instance(): DailyDemonCtrl {
    return BaseCtrl.single(DailyDemonCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.demons, this, (info) => DailyDemonModel.instance.saveData(info));
    channel.subscribe(messages.demonsClaimed, this, ([code]: readonly [code: number]) => codeDispose(code, "领取成功"));
    // Asked after both subscriptions, so that the reply finds its handler.
    this.getInfo();
  }

  override redDotInit(): void {
    // The name must be the one that the model's checkRP sets.
    RedPointCtrl.instance.registerFuncIDProperty(DEMONS, "dailyDemonRP");
  }

  getInfo(): void {
    Channel.instance.publish(messages.askDemons);
  }

  getXiangyaoReward(param: readonly [kind: number]): void {
    Channel.instance.publish(messages.claimDemons, param);
  }
}
