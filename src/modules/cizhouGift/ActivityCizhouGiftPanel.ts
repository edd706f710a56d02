/*
 * Presents the gift packs as rows of a claim page. The members override what the page needs: its
 * texts, the end, the request for data and the rows, which come from the model's list for the
 * current template. A purchase goes out through the controller.
 */
import type { RowOf } from "../../../content/table";
import { vipFacts } from "../vip/facts";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { packRow } from "../widgets/packRow";
import { ActivityCizhouGiftCtrl } from "./ActivityCizhouGiftCtrl";
import { ActivityCizhouGiftModel } from "./ActivityCizhouGiftModel";

/** Packs for nothing and for items; those for a higher VIP level come last. */
export class ActivityCizhouGiftPanel extends ClaimPage {
  protected readonly title = "礼包购买";
  protected readonly about = "盛典礼包限量发售\n每周一重新上架";
  /**
   * The VIP event is listed because the lock on a row depends on the level.
   */
  protected readonly changes = ["ActivityCizhou_GiftUpdate", "VIP_UPDATE"] as const;

  protected override get end(): number {
    return ActivityCizhouGiftModel.instance.getEndTime();
  }

  protected override ask(): void {
    ActivityCizhouGiftCtrl.instance.activityGiftInfoReq();
  }

  /**
   * The sold-out flag is dropped here, since packRow receives the bought count and the limit.
   */
  protected get rows(): readonly Claimable[] {
    const model = ActivityCizhouGiftModel.instance;
    return model.getGiftList(model.tempateId).map(([row]) => this.rowOf(row));
  }

  /**
   * The lock is false once the level suffices and a text otherwise: level 4 against a limit of 5
   * gives VIP5可购买.
   */
  private rowOf({ id, name, limitBuy, svipLimit, cost, award }: RowOf<"operation_gift">): Claimable {
    return packRow({
      id,
      name,
      rewards: award,
      cost: cost[0],
      bought: ActivityCizhouGiftModel.instance.getBuyNum(id),
      limit: limitBuy,
      lock: vipFacts.vipLevel() < svipLimit && `VIP${svipLimit}可购买`,
      buy: () => ActivityCizhouGiftCtrl.instance.buy(id),
    });
  }
}
