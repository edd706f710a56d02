/*
 * Connects the gift packs with the server. Pack information goes to the model, the result of a
 * purchase goes to codeDispose, and two methods send the requests. A purchase reply does not touch
 * the model, so the bought counts change only with the next gifts message.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { ActivityCizhouGiftModel } from "./ActivityCizhouGiftModel";
import { askGifts, buyGift, type Gifts, giftBought, gifts } from "./messages";

export class ActivityCizhouGiftCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouGiftCtrl {
    return BaseCtrl.single(ActivityCizhouGiftCtrl);
  }

  override setup(): void {
    const model = (): ActivityCizhouGiftModel => ActivityCizhouGiftModel.instance;
    Channel.instance
      .subscribe(gifts, this, (info: Gifts) => model().updatePnlInfo(info))
      .subscribe(giftBought, this, ([code]: readonly [code: number]) => codeDispose(code, "购买成功"));
    // What the player holds and his VIP level are not part of the gifts message, so the red dot is
    // worked out again whenever they change.
    for (const event of ["BAG_UPDATE", "PLAYER_UPDATE_MONEY", "VIP_UPDATE"] as const) {
      GlobalData.dispatcher.on(event, this, () => model().updateRp());
    }
  }

  override redDotInit(): void {
    ActivityCizhouGiftModel.instance.redDotInit();
  }

  activityGiftInfoReq(): void {
    Channel.instance.publish(askGifts);
  }

  buy(giftId: number, count = 1): void {
    Channel.instance.publish(buyGift, [giftId, count]);
  }
}
