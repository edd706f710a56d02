import { BagCtrl } from "../../bag/BagCtrl";
import { checkIsManualGift } from "../../bag/gifts";
import { WindowManager } from "../../core/WindowManager";
import type { ItemRecord } from "../../player/messages";
import { NumInputCtrl } from "../../widgets/NumInputCtrl";
import { TipCompUseUI } from "../ui/TipCompUseUI";
import { closeTips } from "./closeTips";

const CHOOSE_CONTENT = 138;

/** Uses as many of an item as the player wants. */
export class TipCompUse extends TipCompUseUI {
  private stepper!: NumInputCtrl;

  protected override initialize(): void {
    super.initialize();
    const { numInput, addBtn, minusBtn, addTenBtn, minusTenBtn } = this;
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
    this.stepper.max = record[1];
    this.stepper.value = record[1];
  }

  private use(): void {
    const record = this.data;
    if (!record) return;
    const [id, , uid] = record;
    const count = this.stepper.value;
    const ownUse = BagCtrl.instance.ownUses.get(id);
    if (checkIsManualGift(id)) WindowManager.instance.openDialog(CHOOSE_CONTENT, [record, count]);
    else if (ownUse) ownUse(id, count);
    else BagCtrl.instance.useBagItemByIdUid(id, uid, count);
    closeTips();
  }
}
