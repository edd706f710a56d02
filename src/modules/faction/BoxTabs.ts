/*
 * Switches between two panels through a strip of tabs. Each panel calls show with its own id to
 * mark its tab, and choosing the other tab opens the other panel.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { CompPageTabList } from "../widgets/CompPageTabList";

const PANELS = [901848, 901849];

/** The player's own treasure boxes, and those of others. */
export class BoxTabs extends CompPageTabList {
  private panelShown = 0;

  protected override initialize(): void {
    super.initialize();
    this.on("change", this, this.turn);
  }

  show(panelId: number): void {
    // Set before the index, so that a change event caused by show itself finds the panel already
    // open and turn does nothing.
    this.panelShown = panelId;
    this.setValue(["我的宝藏", "协助列表"], ["mineBaozangListRP", "helpBaozangListRP"], PANELS);
    this.selectedIndex = PANELS.indexOf(panelId);
  }

  private turn(): void {
    const chosen = this.getSelectGroupId();
    if (chosen !== this.panelShown) BottomTabCtrl.instance.openTabByPanel(chosen);
  }
}
