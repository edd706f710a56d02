import { CommonResultDlg } from "./CommonResultDlg";

/** The same for a fight that was lost. */
export class CommonResultLoseDlg extends CommonResultDlg {
  protected override initialize(): void {
    super.initialize();
    this.lookDefeated();
  }
}
