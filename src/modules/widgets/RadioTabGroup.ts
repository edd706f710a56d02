/*
 * Gathers child buttons by name into a row of tabs, selects one at a time and shows the panel of
 * the same index. The tabs are bound by a timer after initialize; an index above 0 that was set
 * earlier is kept and applied then. Clicks and the setter both go through choose, while a button's
 * own "change" leads to a global event with the index and its panel.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { Button } from "../../engine/ui/Button";
import { BaseView } from "../core/BaseView";

/** Tabs of which exactly one is chosen; each shows its panel. Its children are the buttons "cbox_0", "cbox_1" ... */
export class RadioTabGroup extends BaseView {
  private readonly _tabs: Button[] = [];
  private _panels: readonly Sprite[] = [];
  private _selectedInd = 0;

  protected override initialize(): void {
    super.initialize();
    this.timerOnce(0, this, this.bindTabs);
  }

  get tabNumber(): number {
    return this._tabs.length;
  }

  registPanels(panels: readonly Sprite[]): void {
    this._panels = panels;
  }

  get selectedInd(): number {
    return this._selectedInd;
  }

  /** Also tells it when the tab was chosen before. */
  set selectedInd(value: number) {
    this._selectedInd = value;
    const tab = this._tabs[value];
    if (!tab) return;
    // choose returns early for a selected tab, so the mark comes off first; tabs and panels are
    // then set again even for the same index.
    tab.selected = false;
    this.choose(value);
  }

  private bindTabs(): void {
    for (let i = 0; i < this.numChildren; i++) {
      const tab = this.getChildByName(`cbox_${i}`);
      if (!(tab instanceof Button)) continue;
      this._tabs[i] = tab;
      tab.on("click", this, this.choose, [i]);
      tab.on("change", this, this.announce, [i]);
    }
    if (this._selectedInd > 0) this.selectedInd = this._selectedInd;
  }

  private choose(index: number): void {
    const chosen = this._tabs[index];
    if (!chosen || chosen.selected) return;
    this._selectedInd = index;
    for (const [i, tab] of this._tabs.entries()) {
      tab.selected = i === index;
      const panel = this._panels[i];
      if (panel) panel.visible = i === index;
    }
  }

  private announce(index: number): void {
    const panel = this._panels[index];
    // A tab that has just lost its selection, or has no panel, is not announced.
    if (this._tabs[index]?.selected && panel) GlobalData.dispatcher.event("radiotabsel", [index, panel]);
  }
}
