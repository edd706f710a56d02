import type { Node } from "../display/Node";
import { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import type { PointerInfo } from "../stage/PointerInfo";
import { Box } from "./Box";

/** A group of buttons named "item0", "item1" ... of which one is selected. Raises "change" with the new index. */
export class Tab extends Box {
  private _selectedIndex = -1;

  constructor() {
    super();
    this.on("click", this, this.tap);
  }

  /** The buttons in their order. */
  get items(): Sprite[] {
    const items: Sprite[] = [];
    for (let item = this.getChildByName("item0"); item instanceof Sprite; ) {
      items.push(item);
      item = this.getChildByName(`item${items.length}`);
    }
    return items;
  }

  /** The selected button, -1 for none. */
  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(value: number) {
    if (this._selectedIndex === value) return;
    this._selectedIndex = value;
    this.showSelected();
    this.event("change", value);
  }

  override addChildAt<T extends Node>(node: T, index: number): T {
    // Also plain pictures serve as buttons.
    if (node instanceof Sprite) node.mouseEnabled = true;
    super.addChildAt(node, index);
    this.showSelected();
    return node;
  }

  private showSelected(): void {
    for (const [index, item] of this.items.entries()) {
      if ("selected" in item) item.selected = index === this._selectedIndex;
    }
  }

  private tap(info: PointerInfo): void {
    const index = this.items.findIndex((item) => item.contains(info.target));
    if (index >= 0) this.selectedIndex = index;
  }
}

registerControl("Tab", Tab);

declare module "../layout/layout" {
  interface Controls {
    Tab: Tab;
  }
}
