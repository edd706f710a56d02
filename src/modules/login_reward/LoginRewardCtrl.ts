import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { LoginRewardModel } from "./LoginRewardModel";
import { claimLoginDays, loginDaysClaimed } from "./messages";

/** Claims what the days of the player have brought. */
export class LoginRewardCtrl extends BaseCtrl {
  static get instance(): LoginRewardCtrl {
    return BaseCtrl.single(LoginRewardCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(loginDaysClaimed, this, this.s2cLoginReward2Res);
    GlobalData.dispatcher.on("LOGIN_REWARD2_UPDATE", this, () => LoginRewardModel.instance.getloginAddUpRP());
    LoginRewardModel.instance.getloginAddUpRP();
  }

  c2sLoginReward2Req(): void {
    Channel.instance.publish(claimLoginDays, []);
  }

  private s2cLoginReward2Res([code]: Replied<typeof loginDaysClaimed>): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("领取成功");
    else noticeError(code);
  }
}
