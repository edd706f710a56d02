/*
 * Carries the seven-day gifts between server and model. The first reply and later changes both
 * replace the model's whole info, and the model tells the views. A claim's own reply brings just a
 * code for the notice; the new states come with the other two messages.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { SevenDayGiftModel } from "./SevenDayGiftModel";

const FUNCTION = 5;

/** The gifts of the first seven days. */
export class SevenDayGiftCtrl extends BaseCtrl {
  static get instance(): SevenDayGiftCtrl {
    return BaseCtrl.single(SevenDayGiftCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const took = (info: messages.SevenDayInfo): void => {
      SevenDayGiftModel.instance.sevenDayInfo = info;
    };
    // Subscribed before getSevenDay asks at the end of setup, so that the answer finds its
    // handler.
    channel.subscribe(messages.sevenDay, this, took);
    channel.subscribe(messages.sevenDayChanged, this, took);
    channel.subscribe(messages.sevenDayClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askSevenDay);
    // The red point depends on whether the function is shown, so it is worked out anew when that
    // changes.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => SevenDayGiftModel.instance.checkRP());
    this.getSevenDay();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "sevenDayGiftRP");
  }

  getSevenDay(): void {
    Channel.instance.publish(messages.askSevenDay);
  }

  getSevenDayAward(day: number): void {
    Channel.instance.publish(messages.claimSevenDay, [day]);
  }
}
