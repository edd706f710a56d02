/*
 * Lines children up from left to right with a gap between them, then, if asked, aligns them
 * vertically within the box.
 */
import type { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { LayoutBox, putLeft, putTop } from "./LayoutBox";

/** Places its children side by side. */
export class HBox extends LayoutBox {
  private _align: "none" | "top" | "middle" | "bottom" = "none";

  /** Where the children stand between top and bottom; "none" leaves them where they are. */
  get align(): "none" | "top" | "middle" | "bottom" {
    return this._align;
  }

  set align(value: "none" | "top" | "middle" | "bottom") {
    this._align = value;
    this.arrangeLater();
  }

  protected override arrange(childs: readonly Sprite[]): void {
    let left = 0;
    for (const child of childs) {
      putLeft(child, left);
      left += child.displayWidth + this.space;
    }
    // The part of the free height that goes above a child: 40 high in a room of 100, it stands at
    // 0, 30 or 60.
    const share = { none: null, top: 0, middle: 0.5, bottom: 1 }[this._align];
    if (share === null) return;
    // Without a set height the tallest child gives the room; the 0 covers a box with no children.
    const room = Number.isNaN(this._height) ? Math.max(0, ...childs.map((child) => child.displayHeight)) : this._height;
    for (const child of childs) putTop(child, Math.round((room - child.displayHeight) * share));
  }
}

registerControl("HBox", HBox);

declare module "../layout/layout" {
  interface Controls {
    HBox: HBox;
  }
}
