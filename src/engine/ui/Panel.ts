import { registerControl } from "../layout/controls";
import { ScrollBox } from "./ScrollBox";

/** A window on a larger content: its children, which scroll under the finger and the wheel. */
export class Panel extends ScrollBox {
  /** Measures the content again, after children were moved without a change of their size. */
  refresh(): void {
    this.updateLater();
  }

  /** Shows the content from this position on, as far as it reaches. */
  scrollTo(x = 0, y = 0): void {
    this.settle();
    if (this.scrollsAcross) this.scrollerOf("x").value = x;
    if (this.scrollsDown) this.scrollerOf("y").value = y;
  }

  override _childChanged(): void {
    super._childChanged();
    this.updateLater();
  }

  protected override get contentWidth(): number {
    return this.measureWidth();
  }

  protected override get contentHeight(): number {
    return this.measureHeight();
  }

  protected override get clipsAlways(): boolean {
    return !Number.isNaN(this._width) && !Number.isNaN(this._height);
  }
}

registerControl("Panel", Panel);

declare module "../layout/layout" {
  interface Controls {
    Panel: Panel;
  }
}
