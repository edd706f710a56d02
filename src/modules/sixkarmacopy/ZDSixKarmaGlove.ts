import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { ZDSixKarmaGloveUI } from "./ui/ZDSixKarmaWidgetsUI";

const CHEER = 2950;
/** The skill of the spirit companion stands in the same corner. */
const [COMPANION, ABOVE_COMPANION] = [16888, 668];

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
    this.bottom = FuncOpenModel.instance.getFuncIsOpen(COMPANION) ? ABOVE_COMPANION : 500;
    this.right = 10;
  }
}
