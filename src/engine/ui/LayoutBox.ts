import { Sprite } from "../display/Sprite";
import { timer } from "../time/Timer";
import { Box } from "./Box";

/**
 * A box that places its visible children one after another. Whatever changes, it does so once before the next frame,
 * or as soon as somebody asks for its size.
 */
export abstract class LayoutBox extends Box {
  private _space = 0;
  private waiting = false;
  private arranging = false;
  private shownWidth = 0;
  private shownHeight = 0;

  /** Pixels between two children. */
  get space(): number {
    return this._space;
  }

  set space(value: number) {
    this._space = value;
    this.arrangeLater();
  }

  /** Places the children now. */
  refresh(): void {
    timer.clear(this, this.refresh);
    this.waiting = false;
    this.arranging = true;
    this.arrange((this._childs ?? []).filter((child) => child instanceof Sprite && child.visible) as Sprite[]);
    this.arranging = false;
    const { width, height } = this;
    if (width === this.shownWidth && height === this.shownHeight) return;
    this.shownWidth = width;
    this.shownHeight = height;
    super._resized();
  }

  protected abstract arrange(childs: readonly Sprite[]): void;

  protected arrangeLater(): void {
    if (this.arranging || this.destroyed) return;
    this.waiting = true;
    timer.callLater(this, this.refresh);
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this.parent?._childChanged();
  }

  override _childChanged(): void {
    this.arrangeLater();
  }

  override _resized(): void {
    if (!Number.isNaN(this._width)) this.shownWidth = this._width;
    if (!Number.isNaN(this._height)) this.shownHeight = this._height;
    super._resized();
    this.arrangeLater();
  }

  protected override measureWidth(): number {
    if (this.waiting) this.refresh();
    return super.measureWidth();
  }

  protected override measureHeight(): number {
    if (this.waiting) this.refresh();
    return super.measureHeight();
  }
}

/** Moves a child so that its visible corner stands at a place, wherever its anchor is. */
export function putLeft(child: Sprite, left: number): void {
  child.x = left + (child.pivotX + child.anchorX * child.width) * child.scaleX;
}

export function putTop(child: Sprite, top: number): void {
  child.y = top + (child.pivotY + child.anchorY * child.height) * child.scaleY;
}
