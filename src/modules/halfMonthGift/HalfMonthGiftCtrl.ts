/*
 * Connects the half-month gifts with the server. Requests go out through the two public methods,
 * and answers come back through the subscriptions made in setup, which store the record in
 * HalfMonthGiftModel; the model then updates the red dot and tells the panel.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "../seven_day/messages";
import { HalfMonthGiftModel } from "./HalfMonthGiftModel";

const FUNCTION = 180;

/** The gifts of the two weeks after the first. */
export class HalfMonthGiftCtrl extends BaseCtrl {
  static get instance(): HalfMonthGiftCtrl {
    return BaseCtrl.single(HalfMonthGiftCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    // The answer to a request and a pushed change both replace the whole record, so no merging is
    // needed.
    const took = (info: messages.HalfMonthInfo): void => {
      HalfMonthGiftModel.instance.halfMonthInfo = info;
    };
    channel.subscribe(messages.halfMonth, this, took);
    channel.subscribe(messages.halfMonthChanged, this, took);
    // A claim's answer only shows its outcome. The day's state changes when a record arrives
    // through one of the two subscriptions above.
    channel.subscribe(messages.halfMonthClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askHalfMonth);
    // Asked after subscribing, so the answer finds its handler.
    this.getHalfMonthInfo();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "halfMonthGiftRP");
  }

  getHalfMonthInfo(): void {
    Channel.instance.publish(messages.askHalfMonth);
  }

  getHalfMonthReward(day: number): void {
    Channel.instance.publish(messages.claimHalfMonth, [day]);
  }
}
