/*
 * Supplies ClaimPage with the texts, the events, the end time and the rows of the special packs.
 * The rows are worked out anew from the model on each access, and a purchase leaves through the
 * controller; the new count shows up once the server has told the model.
 */
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { BOUND_INGOT } from "../player/currencies";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { packRow } from "../widgets/packRow";
import { SoaringSpecialGiftCtrl } from "./SoaringSpecialGiftCtrl";
import { SoaringSpecialGiftModel } from "./SoaringSpecialGiftModel";

/** Packs for the line that is ranked by points. */
export class SoaringSpecialGiftPanel extends ClaimPage {
  protected readonly title = "特惠礼包";
  protected readonly about = "本轮冲榜专属礼包\n购买即可参与全服抽奖";
  /**
   * Both events that the model's update raises.
   */
  protected readonly changes = ["SOARING_SPECIALGIFT_GETINFO", "SOARING_SPECIALGIFT_UPDATE"] as const;

  protected override get end(): number {
    return SoaringSpecialGiftModel.instance.restTm;
  }

  protected override ask(): void {
    SoaringSpecialGiftCtrl.instance.GetDiscountGiftFSInfo();
  }

  /**
   * The lock is false while the type runs, otherwise the text that says it is over.
   */
  protected get rows(): readonly Claimable[] {
    const model = SoaringSpecialGiftModel.instance;
    return model.gifts.map(({ id, name, price, limit, rewards }) =>
      packRow({
        id,
        name,
        limit,
        rewards,
        bought: model.boughtOf(id),
        cost: [BOUND_INGOT, price],
        lock: model.endFlag !== 0 && "活动已结束",
        // Asks for the pack only if its rewards fit into the bag.
        buy() {
          if (canAddItemsByBagIdCount(formatItemData(rewards))) SoaringSpecialGiftCtrl.instance.BuyDiscountGiftFS(id);
        },
      }),
    );
  }
}
