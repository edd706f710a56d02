/*
 * Stacks children from the top with a fixed space between them, then shifts them sideways if an
 * alignment is set. A new alignment only asks for a later arrangement.
 */
import type { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { LayoutBox, putLeft, putTop } from "./LayoutBox";

/** Places its children one below the other. */
export class VBox extends LayoutBox {
  private _align: "none" | "left" | "center" | "right" = "none";

  /** Where the children stand between left and right; "none" leaves them where they are. */
  get align(): "none" | "left" | "center" | "right" {
    return this._align;
  }

  set align(value: "none" | "left" | "center" | "right") {
    this._align = value;
    this.arrangeLater();
  }

  protected override arrange(childs: readonly Sprite[]): void {
    let top = 0;
    for (const child of childs) {
      putTop(child, top);
      // Heights of 30 and 50 with a space of 10 give tops of 0 and 40.
      top += child.displayHeight + this.space;
    }
    const share = { none: null, left: 0, center: 0.5, right: 1 }[this._align];
    if (share === null) return;
    // Without a width of its own the box takes its widest child as the room; the 0 keeps an empty
    // box from yielding minus infinity.
    const room = Number.isNaN(this._width) ? Math.max(0, ...childs.map((child) => child.displayWidth)) : this._width;
    for (const child of childs) putLeft(child, Math.round((room - child.displayWidth) * share));
  }
}

registerControl("VBox", VBox);

declare module "../layout/layout" {
  interface Controls {
    VBox: VBox;
  }
}
