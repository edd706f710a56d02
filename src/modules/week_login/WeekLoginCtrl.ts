/*
 * Passes the server's state of the login gift to WeekLoginModel and sends claims. Its messages are
 * defined with those of weekConsume. A claim is answered with a code alone, so the days change
 * with the next loginGift message.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "../weekConsume/messages";
import { WeekLoginModel } from "./WeekLoginModel";

const FUNCTION = 211;

/** Claims the gifts for coming at the weekend. */
export class WeekLoginCtrl extends BaseCtrl {
  static get instance(): WeekLoginCtrl {
    return BaseCtrl.single(WeekLoginCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.loginGift, this, (gift) => {
      // The update has to come first, because setPayRewardRP works from the list of days it
      // stores.
      WeekLoginModel.instance.updateInfo(gift);
      WeekLoginModel.instance.setPayRewardRP();
    });
    Channel.instance.subscribe(messages.loginGiftClaimed, this, ([code]) => noticeError(code));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askLoginGift);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "weekLoginRP");
  }

  claim(id: number): void {
    Channel.instance.publish(messages.claimLoginGift, [id]);
  }
}
