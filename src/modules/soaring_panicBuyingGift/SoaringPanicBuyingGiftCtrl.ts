/*
 * Carries the flash sale between server and model: messages are handed to the model, and the
 * panel's wishes are sent out. It also closes a loop inside the program, since the model's event
 * for a new day comes back here and makes the model look at its stock again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import * as messages from "./messages";
import { SoaringPanicBuyingGiftModel } from "./SoaringPanicBuyingGiftModel";

/** The flash sale beside the ranking by points. */
export class SoaringPanicBuyingGiftCtrl extends BaseCtrl {
  static get instance(): SoaringPanicBuyingGiftCtrl {
    return BaseCtrl.single(SoaringPanicBuyingGiftCtrl);
  }

  override setup(): void {
    const model = () => SoaringPanicBuyingGiftModel.instance;
    Channel.instance
      .subscribe(messages.sale, this, (told) => model().getInfo(told))
      .subscribe(messages.saleChanged, this, (told) => model().updateInfo(told))
      .subscribe(messages.saleBought, this, ([code]) => {
        codeDispose(code, "购买成功");
        // Code 0 is success; with another code the local stock stays as it was.
        if (code === 0) model().isBuy();
      });
    // The method dateUpdate must not send this event itself, or the two would call each other
    // without end.
    GlobalData.dispatcher.on("SOARING_PANICBUYINGGIFT_NEXT_DAY_UPDATE", this, () => model().dateUpdate());
  }

  override requstData(): void {
    this.GetRushBuyFSInfo();
  }

  GetRushBuyFSInfo(): void {
    Channel.instance.publish(messages.askSale);
    // The check for a new day runs with each request and does not wait for the answer.
    SoaringPanicBuyingGiftModel.instance.openPanel();
  }

  BuyRushBuyFS(): void {
    Channel.instance.publish(messages.buySale);
  }
}
