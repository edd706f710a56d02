/*
 * Asks for the gift records and passes each reply on to SvipGiftModel. The request goes out
 * through requstData or when SvipGiftPanel opens; callers get no result and learn of the answer
 * through the model's event.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { askSvipGifts, svipGifts } from "./messages";
import { SvipGiftModel } from "./SvipGiftModel";

export class SvipGiftCtrl extends BaseCtrl {
  static get instance(): SvipGiftCtrl {
    return BaseCtrl.single(SvipGiftCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(svipGifts, this, (told) => SvipGiftModel.instance.getSvipGiftInfoReply(told));
  }

  override requstData(): void {
    this.getSvipGiftInfo();
  }

  getSvipGiftInfo(): void {
    Channel.instance.publish(askSvipGifts);
  }
}
