import { WindowManager } from "../core/WindowManager";
import { ZDSixKarmaGloveUI } from "./ui/ZDSixKarmaWidgetsUI";

const CHEER = 2950;

/** The way to the sects while the player is on the six paths. */
export class ZDSixKarmaGlove extends ZDSixKarmaGloveUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = 3;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnGlove, "click", this, () => WindowManager.instance.openDialog(CHEER));
  }

  override onOpened(): void {
    super.onOpened();
    this.bottom = 500;
    this.right = 10;
  }
}
