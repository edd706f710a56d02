/*
 * Shows the personal bosses as one of three linked tabs. The list itself is run by a page object
 * bound to this view, to which addListeners and onOpened are passed on after the base class has
 * done its part.
 */
import { FIELD_PAGES, linkPages } from "../zongzi/linkPages";
import { BossCopiesPage } from "./BossCopiesPage";
import { PERSONAL } from "./messages";
import { SingleBossModel } from "./SingleBossModel";
import { SingleBossViewUI } from "./ui/SingleBossViewUI";

/** The personal bosses. */
export class SingleBossPanel extends SingleBossViewUI {
  /**
   * The model is handed over as a function, so the page can fetch the instance when it needs it.
   */
  private readonly page = new BossCopiesPage(this, () => SingleBossModel.instance, PERSONAL, "激活VIP");

  protected override initialize(): void {
    super.initialize();
    const dots = [this.singleBossDot, this.multiBossDot, this.yunMengBossDot];
    linkPages(FIELD_PAGES, 0, [this.singleBoss, this.multiBoss, this.yunMengBoss], dots);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.page.addListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.page.open();
  }
}
