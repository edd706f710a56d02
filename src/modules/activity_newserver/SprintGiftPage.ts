/*
 * Lists gift packs for two windows with one class: panel 902414 sells for bound ingots, any other
 * for ingots. The packs, the bought counts and the end time come from
 * ActivityNewServerDiamondModel, and packRow turns each pack into a row. Requests go out through
 * ActivityNewServerCtrl.
 */
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { BOUND_INGOT, INGOT } from "../player/currencies";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { packRow } from "../widgets/packRow";
import { ActivityNewServerCtrl } from "./ActivityNewServerCtrl";
import { ActivityNewServerDiamondModel, FOR_BOUND_INGOTS, FOR_INGOTS } from "./ActivityNewServerDiamondModel";

/**
 * Must stay equal to the window id 902414 in the feature's list, or that window would show the
 * packs for ingots.
 */
const TIER_GIFTS = 902414;

/** Packs of the line that is ranked: one window sells for ingots, the other for bound ones. */
export class SprintGiftPage extends ClaimPage {
  protected readonly changes = ["SPRINT_GIFT_UPDATE", "SPRINT_RANK_UPDATE"] as const;

  private get isBound(): boolean {
    return this.panelId === TIER_GIFTS;
  }

  protected get title(): string {
    return this.isBound ? "冲阶礼包" : "钻石礼包";
  }

  protected get about(): string {
    return this.isBound ? "当前冲榜专属礼包\n每轮均有免费一份" : "元宝直购进阶材料\n助你更上一阶";
  }

  protected override get end(): number {
    return ActivityNewServerDiamondModel.instance.end;
  }

  protected override ask(): void {
    ActivityNewServerCtrl.instance.getCumulatepayInfo();
  }

  protected get rows(): readonly Claimable[] {
    const model = ActivityNewServerDiamondModel.instance;
    const currency = this.isBound ? BOUND_INGOT : INGOT;
    // The list of packs and the currency hang on the same flag, so each pack shows the currency of
    // its own list.
    return model.giftsOf(this.isBound ? FOR_BOUND_INGOTS : FOR_INGOTS).map(({ id, name, limit, param, items }) =>
      packRow({
        id,
        name,
        limit,
        rewards: items,
        bought: model.boughtOf(id),
        cost: [currency, param],
        buy() {
          // The request leaves only if the bag can take the pack's items.
          if (canAddItemsByBagIdCount(formatItemData(items))) ActivityNewServerCtrl.instance.getCumulatepayReward(id);
        },
      }),
    );
  }
}
