/*
 * A notice with a button that leads to the panel of the secret arts.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { MagicArtCtrl } from "./MagicArtCtrl";
import { MagicArtAlertUI } from "./ui/MagicArtAlertUI";

const PANEL = 43;

/** Tells once that there are secret arts. */
export class MagicArtAlert extends MagicArtAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.goBtn.on("click", this, () => {
      this.close();
      BottomTabCtrl.instance.openTabByPanel(PANEL);
    });
  }

  /**
   * Reporting on close covers the button as well as other ways out; the server's reply then sets
   * clickBool, which keeps the notice from opening again.
   */
  override onClosed(type?: string): void {
    MagicArtCtrl.instance.clickQL();
    super.onClosed(type);
  }
}
