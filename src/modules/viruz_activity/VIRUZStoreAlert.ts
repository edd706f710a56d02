/*
 * Lets the player choose how much principal to store, and sends the amount through the controller.
 * The opener passes the item ids and the limit; setOpenParam counts the bag and sets the stepper,
 * whose changes then rewrite the text. The counts are taken once, so a bag that changes while the
 * dialog is open goes unseen.
 */
import { BagModel } from "../bag/BagModel";
import { getIconById } from "../common/items";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { VIRUZStoreAlertUI } from "./ui/VIRUZStoreAlertUI";
import { VIRUZActivityCtrl } from "./VIRUZActivityCtrl";

const ICON = 30;

/** Puts principal into the store. */
export class VIRUZStoreAlert extends VIRUZStoreAlertUI {
  private stepper!: NumInputCtrl;
  private held: readonly (readonly [itemId: number, count: number])[] = [];
  private free = 0;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.stepper = new NumInputCtrl(this.numInput, this.addBtn, this.minusBtn, this.addTenBtn, this.minusTenBtn);
    this.stepper.on("change", this, this.tell);
    this.okBtn.on("click", this, this.store);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.stepper.addListeners();
  }

  protected override removeListeners(): void {
    this.stepper.removeListeners();
    super.removeListeners();
  }

  protected override setOpenParam([itemIds, free]: readonly [itemIds: readonly number[], free: number]): void {
    const countOf = (id: number): number => BagModel.instance.getItemCountById(id);
    // Items with a count of 0 are dropped, so the text names only what the player has.
    this.held = itemIds.map((id) => [id, countOf(id)] as const).filter(([, count]) => count > 0);
    this.free = free;
    // Setting the number to its limit is no news to the player.
    this.stepper.notice = "";
    // Both limits hold at once: counts of 2 and 3 with a limit of 4 give min(4, 5) = 4.
    this.stepper.max = Math.min(free, this.principal);
    this.stepper.value = 1;
    this.stepper.notice = "存入数量";
  }

  private get principal(): number {
    return this.held.reduce((sum, [, count]) => sum + count, 0);
  }

  private tell(): void {
    const icon = (id: number): string => `<img src="${getIconById(id, true)}" width="${ICON}" height="${ICON}"/>`;
    const each = this.held.map(([id, count]) => `${icon(id)}${count}张,`).join("");
    this.infoTxt.innerHTML =
      this.principal > 0
        ? `您当前拥有${each}最多能存${this.free}本金,将存入${this.stepper.value}本金`
        : "您没有本金，无法存入";
  }

  private store(): void {
    const amount = this.stepper.value;
    // An amount above the principal, such as 1 when nothing is held, closes the dialog without a
    // deposit. One below 1, or within the principal but over the limit, leaves it open.
    if (amount >= 1 && amount <= this.principal && amount <= this.free) VIRUZActivityCtrl.instance.deposit(amount);
    else if (amount <= this.principal) return;
    this.close();
  }
}
