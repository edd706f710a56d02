/*
 * Holds the partner's id handed in on opening and, on the button's click, sends the divorce for it
 * and closes; with no id it only closes.
 */
import { MarriageCtrl } from "./MarriageCtrl";
import { MarriageDivorceAlertUI } from "./ui/MarriageDivorceAlertUI";

/** The last word before a couple parts. */
export class MarriageDivorceAlert extends MarriageDivorceAlertUI {
  private partnerId = 0;

  protected override initialize(): void {
    super.initialize();
    this.divorceBtn.on("click", this, this.part);
  }

  protected override setOpenParam(partnerId: number | null): void {
    this.partnerId = partnerId ?? 0;
  }

  private part(): void {
    if (this.partnerId > 0) MarriageCtrl.instance.divorce(this.partnerId);
    this.close();
  }
}
