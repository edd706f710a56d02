/*
 * Shows records as one centred row of item slots, adding slots when needed and reusing earlier
 * ones. Since show reads gap and named, they must be set before it is called.
 */
import { layout } from "../../engine/layout/layout";
import { centerChainArr } from "../common/arrange";
import { BaseView } from "../core/BaseView";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";

/** Things side by side in the middle of its width. */
export class GainRow extends layout(BaseView, { height: 130 }, []) {
  gap = 44;
  named = true;
  private readonly slots: BaseItem[] = [];

  show(gains: readonly ItemRecord[]): void {
    while (this.slots.length < gains.length) this.slots.push(this.addChild(BaseItem.create()));
    for (const [i, slot] of this.slots.entries()) {
      // After five gains, a call with two hides the other three.
      slot.visible = i < gains.length;
      slot.nameVisible = this.named;
      slot.dataSource = gains[i] ?? null;
    }
    centerChainArr(this.width, this.slots.slice(0, gains.length), this.gap);
  }
}
