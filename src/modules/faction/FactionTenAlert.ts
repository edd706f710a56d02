/*
 * Shows the prizes of ten wheel draws and offers ten more. Opening it fills the ten slots from the
 * cells it is given and compares the price with what the player holds. That comparison settles
 * whether a click on the button sends the next draw and closes the dialog, or opens the alert
 * about the lacking item.
 */
import { openLackPropAlert } from "../bag/BagUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { FactionCtrl } from "./FactionCtrl";
import { WHEEL_CELLS, WHEEL_COST } from "./rules";
import { FactionTenAlertUI } from "./ui/FactionTenAlertUI";

const TEN = 10;

/** Ten draws by the cells that they have won; cells count from 0. */
export class FactionTenAlert extends FactionTenAlertUI {
  private canPay = false;

  private get slots() {
    const { item0, item1, item2, item3, item4, item5, item6, item7, item8, item9 } = this;
    return [item0, item1, item2, item3, item4, item5, item6, item7, item8, item9];
  }

  protected override initialize(): void {
    super.initialize();
    this.tenBtn.on("click", this, this.drawAgain);
  }

  protected override setOpenParam(cells: readonly number[] | null): void {
    // Without cells the slots, the price and canPay stay as they were.
    if (!cells) return;
    const prizes = BlendCfg.instance.getIntParam(WHEEL_CELLS) ?? [];
    for (const [i, slot] of this.slots.entries()) {
      const cell = cells[i];
      // The config list is flat, with three numbers to a cell, so cell 4 starts at index 12: its
      // id is there and its count at 13. A slot without a cell gets an id of 0 and is emptied.
      const [id = 0, count = 0] = cell === undefined ? [] : prizes.slice(3 * cell);
      slot.data = id > 0 ? [id, count, 0, null] : null;
    }
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(WHEEL_COST) ?? [];
    const held = getPropCountById(itemId);
    this.canPay = held >= TEN * count;
    this.costImg.skin = getIconById(itemId, true);
    this.costTxt.text = `${held}/${TEN * count}`;
    this.costTxt.color = this.canPay ? COLOR_GREEN : COLOR_RED;
  }

  private drawAgain(): void {
    if (!this.canPay) {
      openLackPropAlert(BlendCfg.instance.getIntParam(WHEEL_COST)?.[0] ?? 0, 1);
      return;
    }
    FactionCtrl.instance.factionTurn(TEN);
    this.close();
  }
}
