/*
 * Connects the special packs and the draw to the server. Requests go out through the channel
 * without waiting for an answer; replies come back through the subscriptions made in setup, which
 * must therefore exist before anything is asked. The full answer and the later changes run through
 * the same update of the model and differ only in the event they raise.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import * as messages from "./messages";
import { SoaringSpecialGiftModel } from "./SoaringSpecialGiftModel";

/** The packs beside the ranking by points, and what is drawn among those who buy them. */
export class SoaringSpecialGiftCtrl extends BaseCtrl {
  static get instance(): SoaringSpecialGiftCtrl {
    return BaseCtrl.single(SoaringSpecialGiftCtrl);
  }

  override setup(): void {
    // The model is looked up when a message arrives, not while the subscriptions are made.
    const model = () => SoaringSpecialGiftModel.instance;
    Channel.instance
      .subscribe(messages.specialGifts, this, (told) => model().update(told, "SOARING_SPECIALGIFT_GETINFO"))
      .subscribe(messages.specialGiftsChanged, this, (told) => model().update(told, "SOARING_SPECIALGIFT_UPDATE"))
      .subscribe(messages.specialGiftBought, this, ([code]) => codeDispose(code, "购买成功"))
      .subscribe(messages.soaringLottery, this, ([prizes]) => model().updatePrizes(prizes));
  }

  override requstData(): void {
    this.GetDiscountGiftFSInfo();
  }

  GetDiscountGiftFSInfo(): void {
    Channel.instance.publish(messages.askSpecialGifts);
  }

  BuyDiscountGiftFS(id: number): void {
    Channel.instance.publish(messages.buySpecialGift, [id]);
  }

  getLottery(): void {
    Channel.instance.publish(messages.askSoaringLottery);
  }
}
