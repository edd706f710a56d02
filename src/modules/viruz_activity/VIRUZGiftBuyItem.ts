/*
 * Draws one purchase task as a row with either a done mark or a button that leads to the purchase.
 * Whether it is done is worked out from the recharge count at each setData, so the list must be
 * filled again after a payment.
 */
import { WindowManager } from "../core/WindowManager";
import { VIRUZGiftBuyItemUI } from "./ui/VIRUZGiftBuyItemUI";
import { VIRUZActivityModel } from "./VIRUZActivityModel";

export interface PurchaseTask {
  readonly taskID: number;
  readonly taskName: string;
  /** The function where the task is done. */
  readonly jump: number;
}

/** A task of the channel: something to buy. */
export class VIRUZGiftBuyItem extends VIRUZGiftBuyItemUI {
  protected override initialize(): void {
    super.initialize();
    // Reads the data at the click, so a row that has been given another task opens the right
    // place.
    this.goBtn.on("click", this, () => WindowManager.instance.openByActionId(this.data?.jump ?? 0));
  }

  override setData(task: PurchaseTask | null): void {
    super.setData(task);
    if (!task) return;
    const isDone = VIRUZActivityModel.instance.isOperationSetFinish(task.taskID);
    this.nameTxt.text = task.taskName;
    this.doneTxt.visible = isDone;
    this.goBtn.visible = !isDone;
  }
}
