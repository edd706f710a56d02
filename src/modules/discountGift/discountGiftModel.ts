import { GlobalData } from "../../base/GlobalData";
import type { DiscountInfo } from "./messages";

/** The bundles on sale, and how many the player has bought. */
export class discountGiftModel {
  static instance = new discountGiftModel();

  /** 0 not open, 1 open, 2 ended. */
  discountGiftState = 0;
  type = 0;
  /** The level that the next purchase falls in. */
  ID = 0;
  /** When the sale ends, on the server's clock. */
  restTm = 0;
  curCount = 0;
  maxCount = 0;
  isDayOver = 0;
  ReceiveResult = 0;

  /** Another player has another sale. */
  static forget(): void {
    discountGiftModel.instance = new discountGiftModel();
  }

  updateData([state, type, id, restMs, bought, most, isDayOver]: DiscountInfo): void {
    this.discountGiftState = state;
    this.type = type;
    this.ID = id;
    this.restTm = GlobalData.serverTime + restMs;
    this.curCount = bought;
    this.maxCount = most;
    this.isDayOver = isDayOver;
    GlobalData.dispatcher.event("DISCOUNT_GIFT_UPDATE");
  }
}
