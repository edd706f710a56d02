/*
 * Carries the lucky cat's messages to and from the server. Requests return nothing; the full state
 * arrives as its own message and goes to MoneyCatModel, which tells the windows.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { MoneyCatModel } from "./MoneyCatModel";
import * as messages from "./messages";

export class MoneyCatCtrl extends BaseCtrl {
  static get instance(): MoneyCatCtrl {
    return BaseCtrl.single(MoneyCatCtrl);
  }

  /**
   * Answers to activation and claiming bring just a code, which is shown to the player. They leave
   * the model as it is, so a view must wait for the moneyCat message.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.moneyCat, this, (told) => MoneyCatModel.instance.update(told))
      .subscribe(messages.moneyCatActivated, this, ([code]) => codeDispose(code, "激活成功"))
      .subscribe(messages.moneyCatClaimed, this, ([code]) => codeDispose(code, "领取成功"));
  }

  override requstData(): void {
    Channel.instance.publish(messages.askMoneyCat);
  }

  activeMoneyCat(): void {
    Channel.instance.publish(messages.activateMoneyCat);
  }

  claim(): void {
    Channel.instance.publish(messages.claimMoneyCat);
  }
}
