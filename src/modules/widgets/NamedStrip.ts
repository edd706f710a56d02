/*
 * Fills a strip of tabs from the table of panels that a subclass supplies, and opens the panel
 * whose tab is chosen, unless it is the page already shown.
 */
import type { RedPoint } from "../../base/GameEvents";
import { WindowManager } from "../core/WindowManager";
import { CompPageTabList } from "./CompPageTabList";

/** Pages that lead to each other by names of their own. */
export abstract class NamedStrip extends CompPageTabList {
  protected abstract readonly pages: readonly (readonly [panelId: number, name: string, redPoint: RedPoint])[];
  private page = 0;

  /** Shows on which page it stands. */
  show(panelId: number): void {
    // Set before the tabs are touched: if the selection below raises "change", turn finds the same
    // id and opens nothing.
    this.page = panelId;
    const ids = this.pages.map(([id]) => id);
    this.setValue(
      this.pages.map(([, name]) => name),
      this.pages.map(([, , redPoint]) => redPoint),
      ids,
    );
    this.selectedIndex = ids.indexOf(panelId);
  }

  protected override initialize(): void {
    super.initialize();
    this.on("change", this, this.turn);
  }

  private turn(): void {
    const chosen = this.getSelectGroupId();
    if (chosen !== this.page) WindowManager.instance.openPanel(chosen);
  }
}
