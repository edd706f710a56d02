/*
 * Lets the player choose a number and use that many of the item, then closes the tips. The stepper
 * joins the number field and its four buttons; its listeners come and go with those of this part.
 */
import { useItem } from "../../bag/useItem";
import type { ItemRecord } from "../../player/messages";
import { NumInputCtrl } from "../../widgets/NumInputCtrl";
import { TipCompUseUI } from "../ui/TipCompUseUI";
import { closeTips } from "./closeTips";

/** Uses as many of an item as the player wants. */
export class TipCompUse extends TipCompUseUI {
  private stepper!: NumInputCtrl;

  protected override initialize(): void {
    super.initialize();
    const { numInput, addBtn, minusBtn, addTenBtn, minusTenBtn } = this;
    // Made here because it needs the field and the buttons, which it receives as they are.
    this.stepper = new NumInputCtrl(numInput, addBtn, minusBtn, addTenBtn, minusTenBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.stepper.addListeners();
    this.addAutoListener(this.btnUse, "click", this, this.use);
  }

  protected override removeListeners(): void {
    this.stepper.removeListeners();
    super.removeListeners();
  }

  override setData(record: ItemRecord | null): void {
    super.setData(record);
    if (!record) return;
    // The limit is set before the value, so the value never meets the limit of an earlier item.
    // With 30 held, the choice starts at 30 of 30.
    this.stepper.max = record[1];
    this.stepper.value = record[1];
  }

  private use(): void {
    if (!this.data) return;
    useItem(this.data, this.stepper.value);
    closeTips();
  }
}
