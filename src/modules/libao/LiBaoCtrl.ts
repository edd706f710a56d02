/*
 * Links the pack messages of the server to LiBaoModel and sends the requests to buy.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { LiBaoModel } from "./LiBaoModel";
import * as messages from "./messages";

const FUNCTION = 902301;

/** Buys packs of the day and of the week. */
export class LiBaoCtrl extends BaseCtrl {
  static get instance(): LiBaoCtrl {
    return BaseCtrl.single(LiBaoCtrl);
  }

  override setup(): void {
    // The subscriptions come before the first request below, so its answer finds a listener.
    Channel.instance.subscribe(messages.packs, this, (packs) => LiBaoModel.instance.getDayWeekGiftRes(packs));
    // The answer to a purchase only reports its code; the counts change with the next packs
    // message.
    Channel.instance.subscribe(messages.packBought, this, ([code]) => noticeError(code));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askPacks);
    Channel.instance.publish(messages.askPacks);
  }

  buy(id: number): void {
    Channel.instance.publish(messages.buyPack, [id]);
  }
}
