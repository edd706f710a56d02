import { OneYuanAlertUI } from "./ui/OneYuanAlertUI";

/** A gift for one yuan. Nothing sells it yet, so it can't be bought. */
export class OneYuanAlert extends OneYuanAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.imgGot.visible = false;
    this.buyBtn.disabled = true;
    this.closeBtn.on("click", this, this.close);
  }
}
