/*
 * Brings the open awards from the server into OpenAwardModel and sends purchases by id. The reply
 * to a purchase yields only a notice; this controller updates the model on openAwards and
 * openAwardsChanged.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import * as messages from "./messages";
import { OpenAwardModel } from "./OpenAwardModel";

export class OpenAwardCtrl extends BaseCtrl {
  static get instance(): OpenAwardCtrl {
    return BaseCtrl.single(OpenAwardCtrl);
  }

  override setup(): void {
    // Both messages carry the same OpenAwards shape, so one handler takes the first answer and
    // later changes alike.
    const take = (told: messages.OpenAwards): void => OpenAwardModel.instance.update(told);
    Channel.instance
      .subscribe(messages.openAwards, this, take)
      .subscribe(messages.openAwardsChanged, this, take)
      .subscribe(messages.openAwardBought, this, ([code]) => codeDispose(code, "购买成功"));
  }

  override requstData(): void {
    this.getOpenReward();
  }

  getOpenReward(): void {
    Channel.instance.publish(messages.askOpenAwards);
  }

  buyOpenReward(id: number): void {
    Channel.instance.publish(messages.buyOpenAward, [id]);
  }
}
