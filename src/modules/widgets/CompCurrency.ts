import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { CompCurrencyUI } from "./ui/CompCurrencyUI";

const ENOUGH = "#ffffff";
const SHORT = "#ec7171";
/** The row knows its width when its pictures and texts have come. */
const CENTRE_AFTER_MS = 100;

/** What something costs: up to three items, what is held beside what is needed. */
export class CompCurrency extends CompCurrencyUI {
  setCurrncyList(costs: readonly (readonly [itemId: number, needed: number])[]): void {
    for (const [i, box] of [this.box1, this.box2, this.box3].entries()) {
      box.removeSelf();
      const cost = costs[i];
      if (!cost) continue;
      const [itemId, needed] = cost;
      const held = getPropCountById(itemId);
      const amount = box.getChildByName("txtNum") as Text;
      (box.getChildByName("imgCoin") as Image).skin = getIconById(itemId, true);
      amount.text = `${held}/${needed}`;
      amount.color = held >= needed ? ENOUGH : SHORT;
      this.boxContainer.addChild(box);
    }
    this.timerOnce(CENTRE_AFTER_MS, this, this.centre);
  }

  private centre(): void {
    this.boxContainer.x = Math.floor((this.width - this.boxContainer.width) / 2);
  }

  /** Boxes that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const box of [this.box1, this.box2, this.box3]) box.destroy();
    super.onDestroy();
  }
}
