/*
 * Passes the server's online gifts and claim replies to OnlineGiftModel and sends claims by gift
 * id. Setup subscribes before it publishes its first request, and it also registers that request
 * with FuncOpenCtrl for function 8.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { OnlineGiftModel } from "./OnlineGiftModel";

const FUNCTION = 8;

/** Claims what staying has brought. */
export class OnlineGiftCtrl extends BaseCtrl {
  static get instance(): OnlineGiftCtrl {
    return BaseCtrl.single(OnlineGiftCtrl);
  }

  override setup(): void {
    // The assignment does more than store: the setter works out end times, sets the red point and
    // raises an event.
    Channel.instance.subscribe(messages.onlineGifts, this, (gifts) => {
      OnlineGiftModel.instance.UpdateRewardReply = gifts;
    });
    // The model gets the reply whatever its code, so AwardReply alone doesn't mean that the claim
    // succeeded.
    Channel.instance.subscribe(messages.onlineGiftClaimed, this, (reply) => {
      noticeError(reply[0]);
      OnlineGiftModel.instance.AwardReply = reply;
    });
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askOnlineGifts);
    // setDotDic skips its work while the function isn't shown, so it must run again when that may
    // have changed.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => OnlineGiftModel.instance.setDotDic());
    Channel.instance.publish(messages.askOnlineGifts);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "onlineGiftRP");
  }

  claim(id: number): void {
    Channel.instance.publish(messages.claimOnlineGift, [id]);
  }
}
