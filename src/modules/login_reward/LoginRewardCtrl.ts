/*
 * Carries two kinds of login reward between server and screen: one for the days counted up so far,
 * and one whose rows the server sends along with the time left. Requests go out through Channel,
 * and the replies reach the handlers subscribed in setup, which fill LoginRewardModel or show a
 * notice. The model then works out the red points, so setup must run before replies can reach it.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { LoginRewardModel } from "./LoginRewardModel";
import * as messages from "./messages";

const FUNCTION = 191;

/** Claims what the days of the player have brought. */
export class LoginRewardCtrl extends BaseCtrl {
  static get instance(): LoginRewardCtrl {
    return BaseCtrl.single(LoginRewardCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.loginDaysClaimed, this, this.s2cLoginReward2Res);
    channel.subscribe(messages.loginReward, this, this.getLoginRewardInfoReply);
    // Both replies carry the same complete LoginRewardInfo, so one handler can replace the model's
    // state in either case.
    channel.subscribe(messages.loginRewardChanged, this, this.getLoginRewardInfoReply);
    channel.subscribe(messages.loginRewardClaimed, this, ([code]) => noticeError(code));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askLoginReward);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (funcIds: readonly number[]) => {
      // The update may be about other functions; the dot is worked out again only if this one is
      // listed and really open.
      const isOpen = funcIds.includes(FUNCTION) && FuncOpenModel.instance.getFuncIsOpen(FUNCTION);
      if (isOpen) LoginRewardModel.instance.setPayRewardRP();
    });
    GlobalData.dispatcher.on("LOGIN_REWARD2_UPDATE", this, () => LoginRewardModel.instance.getloginAddUpRP());
    // Sets the dot once from the data already held, without waiting for the first event.
    LoginRewardModel.instance.getloginAddUpRP();
  }

  getLoginRewad(): void {
    Channel.instance.publish(messages.askLoginReward);
  }

  getLoginRewardReward(itemId: number): void {
    Channel.instance.publish(messages.claimLoginReward, [itemId]);
  }

  c2sLoginReward2Req(): void {
    Channel.instance.publish(messages.claimLoginDays, []);
  }

  /**
   * The info must be stored first, since the dot is computed from the stored rows and type.
   */
  private getLoginRewardInfoReply(info: messages.LoginRewardInfo): void {
    LoginRewardModel.instance.updateInfo(info);
    LoginRewardModel.instance.setPayRewardRP();
  }

  /**
   * Success only shows a notice here; the day counts live in PlayerModel, and the dot follows on
   * LOGIN_REWARD2_UPDATE.
   */
  private s2cLoginReward2Res([code]: Replied<typeof messages.loginDaysClaimed>): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("领取成功");
    else noticeError(code);
  }
}
