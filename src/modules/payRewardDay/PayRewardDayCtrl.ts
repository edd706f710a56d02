/*
 * Passes messages between the server and `PayRewardDayModel`: states that arrive go into the
 * model, while requests for the state and for a day's reward go out from here.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose } from "../notice/noticeError";
import { askPayRewardDays, claimPayRewardDay, payRewardDayClaimed, payRewardDays } from "./messages";
import { PayRewardDayModel } from "./PayRewardDayModel";

const FUNCTION = 27240;

export class PayRewardDayCtrl extends BaseCtrl {
  static get instance(): PayRewardDayCtrl {
    return BaseCtrl.single(PayRewardDayCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(payRewardDays, this, (info) => PayRewardDayModel.instance.updatePayRewardDay(info))
      .subscribe(payRewardDayClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, askPayRewardDays);
  }

  override requstData(): void {
    Channel.instance.publish(askPayRewardDays);
  }

  /**
   * Leaves the model as it is; the day counts as claimed once `payRewardDays` arrives with its new
   * state.
   */
  claim(day: number): void {
    Channel.instance.publish(claimPayRewardDay, [day]);
  }
}
