import { CustomerDialogUI } from "./ui/CustomerDialogUI";

/** Where players find help outside the game. */
export class CustomerDialog extends CustomerDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.closeBtn.on("click", this, this.close);
  }
}
