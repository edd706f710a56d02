/*
 * Carries the requests and replies of the packs. Information from the server goes straight into
 * ZerobuyModel, which announces it; replies to a claim or a purchase are reported to the player
 * and followed by a new request for the states.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import * as messages from "./messages";
import { ZerobuyModel } from "./ZerobuyModel";

export class ZerobuyCtrl extends BaseCtrl {
  static get instance(): ZerobuyCtrl {
    return BaseCtrl.single(ZerobuyCtrl);
  }

  override setup(): void {
    // The answer to a request and the server's own notice of a change have the same shape, so one
    // handler serves both.
    for (const id of [messages.zeroBuy, messages.zeroBuyChanged]) {
      Channel.instance.subscribe(id, this, (info: messages.ZeroBuyInfo) => ZerobuyModel.instance.update(info));
    }
    const sayHow =
      (text: string) =>
      ([code]: readonly [code: number]): void => {
        codeDispose(code, text);
        // Asked again whatever the code says, so the model follows the server and not a guess made
        // here.
        this.getZeroBuyInfo();
      };
    Channel.instance
      .subscribe(messages.zeroBuyClaimed, this, sayHow("领取成功"))
      .subscribe(messages.zeroBought, this, sayHow("购买成功"));
  }

  override requstData(): void {
    this.getZeroBuyInfo();
  }

  getZeroBuyInfo(): void {
    Channel.instance.publish(messages.askZeroBuy);
  }

  getZeroBuyReward(grade: number): void {
    Channel.instance.publish(messages.claimZeroBuy, [grade]);
  }

  GetZeroBuyBuy(grade: number): void {
    Channel.instance.publish(messages.buyZero, [grade]);
  }
}
