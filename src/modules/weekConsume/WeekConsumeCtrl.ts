/*
 * Passes the server's state of the spending gift to WeekConsumeModel and sends claims. The reply
 * to a claim holds only a code for noticeError; the tiers change when another spendGift message
 * arrives.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { WeekConsumeModel } from "./WeekConsumeModel";

const FUNCTION = 209;

/** Claims what spending brings at the weekend. */
export class WeekConsumeCtrl extends BaseCtrl {
  static get instance(): WeekConsumeCtrl {
    return BaseCtrl.single(WeekConsumeCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.spendGift, this, (gift) => WeekConsumeModel.instance.getWeekConsumeReply(gift));
    Channel.instance.subscribe(messages.spendGiftClaimed, this, ([code]) => noticeError(code));
    // The request is handed over together with the function id, not sent here. The same id is used
    // in the model and in feature.ts.
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askSpendGift);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(FUNCTION, "weekConsumeRP");
  }

  claim(id: number): void {
    Channel.instance.publish(messages.claimSpendGift, [id]);
  }
}
