/*
 * Connects the server's shop messages with `StoreModel` and the views. Replies about purchases and
 * offers are written to the model first, and then an event on the dispatcher lets views read them
 * from there. Replies to a purchase or a refresh carry a code that becomes a notice. `setup` has
 * to run before any of this works, as it subscribes the handlers and asks for the first data.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { goldNotEnoughAlert } from "../common/costs";
import { WindowManager } from "../core/WindowManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { registerCurrency, SCORE_KEY } from "../player/currencies";
import * as messages from "./messages";
import { SIGN_IN_SCORE, StoreModel } from "./StoreModel";

const NINE_DOOR_COIN = 94730001;
const NO_INGOTS = 12012;
const RECHARGE = 111;

/** Buys in the shops. */
export class StoreCtrl extends BaseCtrl {
  static get instance(): StoreCtrl {
    return BaseCtrl.single(StoreCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    // The handlers are subscribed before the two requests below go out, so that no answer comes in
    // unheard.
    channel.subscribe(messages.mallPurchases, this, this.GetMallInfoReply);
    channel.subscribe(messages.changedPurchases, this, this.UpdateMallInfo);
    channel.subscribe(messages.wareBought, this, this.BuyMallItemReply);
    channel.subscribe(messages.pavilionGoods, this, this.GetXianFuMall2InfoReply);
    channel.subscribe(messages.pavilionGoodsBought, this, this.BuyXianFuMall2GoodsReply);
    channel.subscribe(messages.pavilionRefreshed, this, this.F5XianFuMall2Reply);
    // Registered as a function, so the amount is read from the model whenever it is asked for and
    // follows each reply.
    registerCurrency(NINE_DOOR_COIN, () => StoreModel.instance.nineDoorCoin);
    this.GetYuGeInfo();
    channel.publish(messages.askMall);
    GlobalData.dispatcher.on("BLESSING_UPDATE", this, this.checkRP);
    GlobalData.dispatcher.on("UPDATE_ITEM_SCORE", this, this.scoreChanged);
  }

  GetYuGeInfo(): void {
    Channel.instance.publish(messages.askPavilion);
  }

  BuyYuGeGoods(id: number): void {
    Channel.instance.publish(messages.buyPavilionGoods, [id]);
  }

  F5YuGe(): void {
    Channel.instance.publish(messages.refreshPavilion);
  }

  openRecharge(): void {
    WindowManager.instance.open(RECHARGE);
  }

  private checkRP(): void {
    StoreModel.instance.checkRP();
  }

  /**
   * Other scores cannot change the red point, so they do not cause a walk through the mall's
   * table.
   */
  private scoreChanged([key]: readonly [key: number, value: number, source: number]): void {
    if (key === SCORE_KEY[SIGN_IN_SCORE]) this.checkRP();
  }

  private GetMallInfoReply([purchases, coin]: Replied<typeof messages.mallPurchases>): void {
    StoreModel.instance.nineDoorCoin = coin;
    // This setter empties the record before filling it. The coin is set ahead of the event, so
    // listeners see both values new.
    StoreModel.instance.GetMallInfo = purchases;
    GlobalData.dispatcher.event("STORE_JIUMEN_UPDATE");
  }

  private UpdateMallInfo([purchases, coin]: Replied<typeof messages.changedPurchases>): void {
    StoreModel.instance.nineDoorCoin = coin;
    // Merges instead of replacing: if wares 1 and 2 are on record and 2 comes in, 1 stays as it
    // was.
    StoreModel.instance.UpdateMallInfo = purchases;
    GlobalData.dispatcher.event("STORE_JIUMEN_UPDATE");
  }

  private BuyMallItemReply(reply: Replied<typeof messages.wareBought>): void {
    // The setter sends `PURCHASE_REPLY` at once, so its listeners run before the player gets a
    // notice. The code for missing ingots opens an alert of its own; the others go to
    // `noticeError`.
    StoreModel.instance.PurchaseReply = reply;
    if (reply[0] === NO_INGOTS) goldNotEnoughAlert();
    else noticeError(reply[0]);
  }

  private GetXianFuMall2InfoReply([goods, nextRefresh]: Replied<typeof messages.pavilionGoods>): void {
    // Goods and refresh time belong together, so both are stored before the event goes out.
    StoreModel.instance.idList = goods;
    StoreModel.instance.f5Time = nextRefresh;
    GlobalData.dispatcher.event("STORE_XIANFU_UPDATE");
  }

  private BuyXianFuMall2GoodsReply([code]: Replied<typeof messages.pavilionGoodsBought>): void {
    // Tells the outcome and leaves the model alone; the goods change there when `pavilionGoods`
    // comes in.
    codeDispose(code, "购买成功");
  }

  private F5XianFuMall2Reply([code]: Replied<typeof messages.pavilionRefreshed>): void {
    codeDispose(code, "刷新成功");
  }
}
