/*
 * Turns parallel lists of labels, red points and group ids into tab cells and keeps the index of
 * the chosen one. Taps and the `selectedIndex` setter both end in `select`, which redraws the
 * cells and then tells listeners.
 */
import type { RedPoint } from "../../base/GameEvents";
import type { Sprite } from "../../engine/display/Sprite";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CompPageTabListUI, type PageTab, PageTabCell } from "./ui/CompPageTabListUI";

const MOST_WIDTH = 632;
const TAB_WIDTH = 153;

class TabCell extends PageTabCell {
  override setData(tab: PageTab | null): void {
    super.setData(tab);
    this.btn.label = tab?.label ?? "";
    const points = RedPointCtrl.instance;
    // A cell may get another tab's data, so its dot first leaves the old red points; otherwise
    // those would go on lighting it.
    points.retireRedPoint(this.redDot);
    this.redDot.visible = false;
    if (tab?.redPoints.length) points.registeRedPoint(this.redDot, tab.redPoints);
  }

  protected override onDestroy(): void {
    // The dot must leave the controller before the cell is destroyed.
    RedPointCtrl.instance.retireRedPoint(this.redDot);
    super.onDestroy();
  }
}

/** A strip of tabs that scrolls sideways. Raises "change" after every choice. */
export class CompPageTabList extends CompPageTabListUI {
  private groupIds: readonly number[] = [];
  private chosen = 0;

  protected override initialize(): void {
    super.initialize();
    this.listTab.cell = TabCell;
    this.listTab.selectEnable = true;
    this.listTab.selectHandler = (index) => this.select(index);
    // Selection is drawn from `chosen` on each render, so a change of it shows only after a
    // refresh.
    this.listTab.renderHandler = (cell: Sprite, index) => {
      (cell as TabCell).btn.selected = index === this.chosen;
    };
  }

  /** The three lists say the same tabs' labels, red points ("" for none) and groups. */
  setValue(
    labels: readonly string[],
    redPoints: readonly (RedPoint | readonly RedPoint[])[],
    groupIds: readonly number[],
  ): void {
    const count = labels.length;
    this.groupIds = groupIds;
    // With a spacing of 6, four tabs need 630 and fit; a fifth reaches the limit and the strip
    // scrolls.
    this.listTab.width = Math.min(MOST_WIDTH, this.listTab.spaceX * (count - 1) + TAB_WIDTH * count);
    this.listTab.array = labels.map(
      (label, i): PageTab => ({
        label,
        redPoints: [redPoints[i] ?? []].flat().filter((name) => name !== ""),
      }),
    );
  }

  get selectedIndex(): number {
    return this.chosen;
  }

  set selectedIndex(index: number) {
    this.select(index);
  }

  getSelectGroupId(): number {
    return this.groupIds[this.chosen] ?? 0;
  }

  private select(index: number): void {
    // An index outside the tabs is ignored without an event. Choosing the current tab again does
    // raise "change".
    if (index < 0 || index >= this.listTab.array.length) return;
    this.chosen = index;
    this.listTab.scrollTo(index);
    this.listTab.refresh();
    this.event("change");
  }
}
