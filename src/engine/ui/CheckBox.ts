import { registerControl } from "../layout/controls";
import { Button } from "./Button";

const GAP = 8;

/** A box that can be ticked, with its label beside it. */
export class CheckBox extends Button {
  override toggle = true;

  protected override placeLabel(): void {
    const { caption } = this;
    if (!caption) return;
    caption.align = "left";
    caption.height = this.height;
    caption.pos(this.width + GAP, 0);
  }

  /** A tap on the label ticks the box too. */
  override containsPoint(x: number, y: number): boolean {
    const reach = this.caption ? this.caption.x + this.caption.width : this.width;
    return x >= 0 && y >= 0 && x < reach && y < this.height;
  }
}

registerControl("CheckBox", CheckBox);

declare module "../layout/layout" {
  interface Controls {
    CheckBox: CheckBox;
  }
}
