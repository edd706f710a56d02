/*
 * Draws one tier in the strip of the weekly payments panel, with its first reward, its sum and a
 * red dot while it can be claimed.
 */
import { getPrizeStr } from "../recharge/prices";
import { ClaimState } from "../widgets/Claimable";
import { stateOfSum } from "./cumulated";
import type { PayTier } from "./PayEventModel";
import { RechangeTatolTopUpItemUI } from "./ui/RechangeTatolTopUpUI";

/** What a sum of payments brings, by its first thing. */
export class RechangeTatolTopUpItem extends RechangeTatolTopUpItemUI {
  override setData(tier: PayTier | null): void {
    super.setData(tier);
    if (!tier) return;
    const [reward] = tier.rewards;
    if (reward) this.m_icon.data = [reward[0], reward[1], 0, null];
    this.txt_rechage.text = `充值${getPrizeStr(tier.need)}`;
    // Read from the model only when data is set, so the list must be filled anew after a change.
    this.redDot.visible = stateOfSum(tier) === ClaimState.ready;
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.m_select_img.visible = isSelected;
  }
}
