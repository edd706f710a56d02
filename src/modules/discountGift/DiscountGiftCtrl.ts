/*
 * Carries two kinds of offers between server and models: discount bundles, kept in
 * `discountGiftModel`, and gifts for growing systems, kept in DiscountGiftKFModel. `setup`
 * subscribes first and asks afterwards, so the replies find their handlers. The buying methods
 * only send; codes come back as notices, and new counts or states arrive as separate messages.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { offerOn } from "../ride/CommonAdWidget";
import { DiscountGiftKFModel } from "./DiscountGiftKFModel";
import { discountGiftModel } from "./discountGiftModel";
import * as messages from "./messages";

const [SALE, ADVANCEMENT] = [902302, 902303];
const LATER_MS = 1000;
/** The systems that have gifts on their pages. */
const OFFERED_ON = [12, 177];

/** Buys bundles and the gifts of growing systems. */
export class DiscountGiftCtrl extends BaseCtrl {
  static get instance(): DiscountGiftCtrl {
    return BaseCtrl.single(DiscountGiftCtrl);
  }

  override setup(): void {
    discountGiftModel.forget();
    const channel = Channel.instance;
    // Reads `instance` anew for each message, because `forget` puts another object in its place.
    const took = (info: messages.DiscountInfo): void => discountGiftModel.instance.updateData(info);
    channel.subscribe(messages.discount, this, took);
    channel.subscribe(messages.discountChanged, this, took);
    channel.subscribe(messages.discountBought, this, this.DiscountGiftBuyReply);
    channel.subscribe(messages.advancement, this, this.GetDiscountGiftKfInfoReply);
    channel.subscribe(messages.advancementChanged, this, this.UpdateDiscountGiftKFInfo);
    channel.subscribe(messages.advancementBought, this, ([code]) => noticeError(code));
    // Progress of a system can make a free gift available, so the red dots are worked out again.
    GlobalData.dispatcher.on("MAGIC_WEAPON_UPDATE", this, this.checkRP);
    FuncOpenCtrl.instance.registeFuncReq(SALE, messages.askDiscount);
    FuncOpenCtrl.instance.registeFuncReq(ADVANCEMENT, messages.askAdvancement);
    this.GetDiscountGiftInfo();
    // The gifts of systems are asked for a second after the bundles.
    timer.after(LATER_MS, this, this.GetDiscountGiftKfInfo);
    for (const funcId of OFFERED_ON) {
      offerOn(funcId, {
        picture: "resources/icon/ad/ad_jinjiehaoli.png",
        // A function, so the answer follows the gifts: once the last one of this system is bought,
        // the offer is no longer open.
        isOpen: () => WindowManager.instance.canOpen(ADVANCEMENT) && DiscountGiftKFModel.instance.isOpen(funcId),
        open: () => WindowManager.instance.open(ADVANCEMENT, [funcId]),
      });
    }
  }

  GetDiscountGiftInfo(): void {
    Channel.instance.publish(messages.askDiscount);
  }

  DiscountGiftBuy(): void {
    Channel.instance.publish(messages.buyDiscount);
  }

  GetDiscountGiftKfInfo(): void {
    Channel.instance.publish(messages.askAdvancement);
  }

  buyDiscountGiftKf(id: number): void {
    Channel.instance.publish(messages.buyAdvancement, [id]);
  }

  checkRP(): void {
    // The model is passed as the caller, because its `checkRP` reads `this.series`; with the
    // controller there it would fail.
    timer.callLater(DiscountGiftKFModel.instance, DiscountGiftKFModel.instance.checkRP);
  }

  private DiscountGiftBuyReply([code]: Replied<typeof messages.discountBought>): void {
    // The code is kept and shown, but the count of bought bundles stays as it is until a discount
    // message brings it.
    discountGiftModel.instance.ReceiveResult = code;
    noticeError(code);
  }

  private GetDiscountGiftKfInfoReply(info: messages.SeriesInfo): void {
    // The first reply replaces whatever was known; `updateGiftInfo`, used for changes, touches the
    // named systems alone. The dots come after either, as they are worked out from the stored
    // gifts.
    DiscountGiftKFModel.instance.initGiftInfo(info);
    DiscountGiftKFModel.instance.checkRP();
  }

  private UpdateDiscountGiftKFInfo(info: messages.SeriesInfo): void {
    DiscountGiftKFModel.instance.updateGiftInfo(info);
    DiscountGiftKFModel.instance.checkRP();
  }
}
