import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { goldNotEnoughAlert } from "../common/costs";
import { noticeError } from "../notice/noticeError";
import { registerCurrency } from "../player/currencies";
import * as messages from "./messages";
import { StoreModel } from "./StoreModel";

const NINE_DOOR_COIN = 94730001;
const NO_INGOTS = 12012;

/** Buys in the shops. */
export class StoreCtrl extends BaseCtrl {
  static get instance(): StoreCtrl {
    return BaseCtrl.single(StoreCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.mallPurchases, this, this.GetMallInfoReply);
    channel.subscribe(messages.changedPurchases, this, this.UpdateMallInfo);
    channel.subscribe(messages.wareBought, this, this.BuyMallItemReply);
    registerCurrency(NINE_DOOR_COIN, () => StoreModel.instance.nineDoorCoin);
    channel.publish(messages.askMall);
  }

  private GetMallInfoReply([purchases, coin]: Replied<typeof messages.mallPurchases>): void {
    StoreModel.instance.nineDoorCoin = coin;
    StoreModel.instance.GetMallInfo = purchases;
    GlobalData.dispatcher.event("STORE_JIUMEN_UPDATE");
  }

  private UpdateMallInfo([purchases, coin]: Replied<typeof messages.changedPurchases>): void {
    StoreModel.instance.nineDoorCoin = coin;
    StoreModel.instance.UpdateMallInfo = purchases;
    GlobalData.dispatcher.event("STORE_JIUMEN_UPDATE");
  }

  private BuyMallItemReply(reply: Replied<typeof messages.wareBought>): void {
    StoreModel.instance.PurchaseReply = reply;
    if (reply[0] === NO_INGOTS) goldNotEnoughAlert();
    else noticeError(reply[0]);
  }
}
