/*
 * Links the day's payments to the server. State replies go into DayPayModel, which announces them
 * to the views; `ask` and `getDaypayReward` merely send and return nothing.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { DayPayModel } from "./DayPayModel";
import { askDayPay, claimDayPay, dayPay, dayPayClaimed } from "./messages";

const FUNCTION = 111;

export class DayPayCtrl extends BaseCtrl {
  static get instance(): DayPayCtrl {
    return BaseCtrl.single(DayPayCtrl);
  }

  override setup(): void {
    // The claim's reply carries just a code, which becomes a notice. Tier states change when a
    // `dayPay` message arrives, not here.
    Channel.instance
      .subscribe(dayPay, this, (info) => DayPayModel.instance.updateInfo(info))
      .subscribe(dayPayClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, askDayPay);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "daypayRP");
  }

  override requstData(): void {
    this.ask();
  }

  ask(): void {
    Channel.instance.publish(askDayPay);
  }

  getDaypayReward(tier: number): void {
    Channel.instance.publish(claimDayPay, [tier]);
  }
}
