/*
 * Draws one gift of a system's series and handles its two buttons. `setData` shows exactly one of
 * three things: the way to the system while the star isn't reached, the buy button once it is, or
 * the stamp after buying. The taps read `data` at that moment, so they follow whichever gift the
 * item holds.
 */
import { useCurrencyConfirm } from "../common/costs";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { INGOT } from "../player/currencies";
import { allGrowth } from "../ride/growth";
import { DiscountGiftCtrl } from "./DiscountGiftCtrl";
import { DiscountGiftKFModel, type Gift } from "./DiscountGiftKFModel";
import { DiscountGiftKFItemUI } from "./ui/DiscountGiftKFItemUI";

const STARS_OF_RANK = 10;

/** A gift for a star: the way there, then its price, then the stamp. */
export class DiscountGiftKFItem extends DiscountGiftKFItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txtHtmlCondition.style, { fontSize: 24, color: "#fff3d6", bold: true });
    this.goBtn.on("click", this, () => {
      const system = this.systemOf(this.data?.[0]);
      if (system) WindowManager.instance.openByActionId(system.rankFuncID);
    });
    this.sureBtn.on("click", this, () => {
      const [gift] = this.data ?? [];
      if (!gift) return;
      // Wrapped in a function because a priced gift must first pass the currency confirmation,
      // while a free one is bought at once.
      const buy = (): void => DiscountGiftCtrl.instance.buyDiscountGiftKf(gift.id);
      if (gift.cost > 0) useCurrencyConfirm(INGOT, gift.cost, buy);
      else buy();
    });
  }

  override setData(entry: readonly [gift: Gift, isBought: boolean] | null): void {
    super.setData(entry);
    if (!entry) return;
    const [gift, isBought] = entry;
    const isReached = DiscountGiftKFModel.instance.isReached(gift);
    const { star, cost, gifts } = gift;
    // Stars count on from 0 across ranks of ten, while the text counts both from 1: star 25 reads
    // as rank 3, star 6, and star 0 as rank 1, star 1.
    const goal = `${Math.floor(star / STARS_OF_RANK) + 1}阶${(star % STARS_OF_RANK) + 1}星`;
    this.txtHtmlCondition.innerHTML = `${this.systemOf(gift)?.name ?? ""}达到<span style='color:#2be45c'>${goal}</span>可购买`;
    fillSlots([this.continueBase1, this.continueBase2, this.continueBase3], gifts);
    this.goBtn.visible = !isBought && !isReached;
    this.sureBtn.visible = !isBought && isReached;
    this.imgGeted.visible = isBought;
    // A cost of 0 or less marks a free gift, with a red dot in place of the price.
    this.goFree.visible = this.rpImg.visible = cost <= 0;
    this.priceImg.visible = this.nowPriceText.visible = cost > 0;
    this.nowPriceText.text = `${cost}`;
  }

  private systemOf(gift: Gift | undefined) {
    // Gifts name their system by its `rideAdFuncID`. With no match the name stays empty and the go
    // button does nothing.
    return allGrowth().find(({ system }) => system.rideAdFuncID === gift?.type)?.system;
  }
}
