import type { RowOf } from "../../../content/table";
import { useCurrencyConfirm } from "../common/costs";
import { getItemNameById } from "../common/items";
import { vipFacts } from "../vip/facts";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { ActivityCizhouGiftCtrl } from "./ActivityCizhouGiftCtrl";
import { ActivityCizhouGiftModel } from "./ActivityCizhouGiftModel";

/** Packs for nothing and for items; those for a higher VIP level come last. */
export class ActivityCizhouGiftPanel extends ClaimPage {
  protected readonly title = "礼包购买";
  protected readonly about = "盛典礼包限量发售\n每周一重新上架";
  protected readonly changes = ["ActivityCizhou_GiftUpdate"] as const;

  protected override get end(): number {
    return ActivityCizhouGiftModel.instance.getEndTime();
  }

  protected override ask(): void {
    ActivityCizhouGiftCtrl.instance.activityGiftInfoReq();
  }

  protected get rows(): readonly Claimable[] {
    const model = ActivityCizhouGiftModel.instance;
    return model.getGiftList(model.tempateId).map(([row, isSoldOut]) => this.rowOf(row, isSoldOut));
  }

  private rowOf(
    { id, name, limitBuy, svipLimit, cost, award }: RowOf<"operation_gift">,
    isSoldOut: boolean,
  ): Claimable {
    const [item = 0, price = 0] = cost[0] ?? [];
    const isLocked = vipFacts.vipLevel() < svipLimit;
    const isReady = !isLocked && price === 0;
    const buy = (): void => ActivityCizhouGiftCtrl.instance.buy(id);
    const asked = price > 0 ? `${price}${getItemNameById(item)}` : "免费";
    const limit = limitBuy > 0 ? `　限购${ActivityCizhouGiftModel.instance.getBuyNum(id)}/${limitBuy}` : "";
    return {
      id,
      text: `${name}<span style="color:#ffd592">　${asked}</span><span style="color:#b8bfc9">${limit}</span>`,
      rewards: award,
      state: isSoldOut ? ClaimState.claimed : isReady ? ClaimState.ready : ClaimState.notYet,
      ...(isLocked && { lock: `VIP${svipLimit}可购买` }),
      claim: buy,
      go: ["购买", () => useCurrencyConfirm(item, price, buy)],
    };
  }
}
