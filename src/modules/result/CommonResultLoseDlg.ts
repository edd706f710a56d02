import { CommonResultDlg } from "./CommonResultDlg";

/** The same for a fight that was lost, in colder colours. */
export class CommonResultLoseDlg extends CommonResultDlg {
  protected override initialize(): void {
    super.initialize();
    this.imgBg.skin = "common/img_common_huode02.png";
    this.txtTitle.font = "font_fail";
  }
}
