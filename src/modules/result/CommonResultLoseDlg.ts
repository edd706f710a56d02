import { Easing } from "../../engine/time/Tween";
import { CommonResultDlg } from "./CommonResultDlg";
import type { Entrance } from "./Entrance";

const FALL = 150;
const FALL_MS = 800;

/** The same for a fight that was lost, in colder colours. */
export class CommonResultLoseDlg extends CommonResultDlg {
  protected override initialize(): void {
    super.initialize();
    this.imgBg.skin = "common/img_common_huode02.png";
    this.txtTitle.font = "font_fail";
  }

  /** The title falls, and lies there. */
  protected override enterTitle(entrance: Entrance): void {
    entrance
      .bring(this.imgBg, { alpha: 0 }, FALL_MS / 2)
      .bring(this.txtTitle, { alpha: 0, pivotY: FALL }, FALL_MS, Easing.Bounce.Out)
      .pause(FALL_MS / 2);
  }
}
