/*
 * Hands all its work to BossCopiesPage, which drives the controls of this panel. The panel only
 * passes on the two moments it needs: adding listeners and being opened.
 */
import { BossCopiesPage } from "../single_boss/BossCopiesPage";
import { STORY } from "../single_boss/messages";
import { JuQingBossViewUI } from "./ui/JuQingBossViewUI";
import { ZongZiBossModel } from "./ZongZiBossModel";

/** The dead of whom the story tells. */
export class JuQingBossPanel extends JuQingBossViewUI {
  /**
   * The model is given as a function, so it is fetched when asked for and not while the panel is
   * built.
   */
  private readonly page = new BossCopiesPage(this, () => ZongZiBossModel.instance, STORY, "一键扫荡");

  protected override addListeners(): void {
    super.addListeners();
    this.page.addListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.page.open();
  }
}
