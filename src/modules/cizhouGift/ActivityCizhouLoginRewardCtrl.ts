/*
 * Hands login reward information to the model and sends the claim, whose result goes to
 * codeDispose. There is no method to ask for the information, and a claim's result leaves the
 * model as it is.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { ActivityCizhouLoginRewardModel } from "./ActivityCizhouLoginRewardModel";
import { claimLoginRewards, type LoginRewards, loginRewards, loginRewardsClaimed } from "./messages";

export class ActivityCizhouLoginRewardCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouLoginRewardCtrl {
    return BaseCtrl.single(ActivityCizhouLoginRewardCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(loginRewards, this, (info: LoginRewards) => ActivityCizhouLoginRewardModel.instance.updateInfo(info))
      .subscribe(loginRewardsClaimed, this, ([code]: readonly [code: number]) => codeDispose(code, "领取成功"));
  }

  ActivityContinueLoginReq(): void {
    // The request is a tuple with one empty member, hence a list holding null.
    Channel.instance.publish(claimLoginRewards, [null]);
  }
}
