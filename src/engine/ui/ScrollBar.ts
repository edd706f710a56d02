import { registerControl } from "../layout/controls";
import { Component } from "./Component";
import { Image } from "./Image";
import { Scroller } from "./Scroller";

export const THICKNESS = 8;
const SHORTEST = 40;

/**
 * Shows how far some content is scrolled, and is the handle by which code reads and moves it. Without a skin it is
 * never seen. Raises "change" when the position is another one.
 */
export abstract class ScrollBar extends Component {
  protected abstract readonly axis: "x" | "y";
  private _scroller: Scroller | null = null;
  private thumb: Image | null = null;
  private _skin = "";

  /** The picture of the mark; "" or " " shows none, and the content scrolls all the same. */
  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    this._skin = value;
    if (value.trim() === "") {
      this.thumb?.destroy();
      this.thumb = null;
      return;
    }
    this.thumb ??= this.addChild(new Image());
    this.thumb.skin = value;
    this.showThumb();
  }

  /** The scroll position in pixels. */
  get value(): number {
    return this.scroller.value;
  }

  set value(value: number) {
    this.scroller.value = value;
  }

  /** The last scroll position. It holds until the content changes. */
  get max(): number {
    return this.scroller.max;
  }

  set max(value: number) {
    this.scroller.max = value;
    this.showThumb();
  }

  /** How far the content can be pulled over its ends; 0 stops it hard. */
  get elasticDistance(): number {
    return this.scroller.elasticDistance;
  }

  set elasticDistance(value: number) {
    this.scroller.elasticDistance = value;
  }

  /** Milliseconds in which it comes back from there. */
  get elasticBackTime(): number {
    return this.scroller.elasticBackTime;
  }

  set elasticBackTime(value: number) {
    this.scroller.elasticBackTime = value;
  }

  /** Whether the content follows the finger and the wheel. */
  get draggable(): boolean {
    return this.scroller.draggable;
  }

  set draggable(value: boolean) {
    this.scroller.draggable = value;
  }

  /** What moves the content; a bar that belongs to none has one of its own. */
  get scroller(): Scroller {
    if (!this._scroller) {
      this.scroller = new Scroller(this, this.axis);
      this.scroller.draggable = false;
    }
    return this._scroller as Scroller;
  }

  set scroller(value: Scroller) {
    this._scroller?.off("change", this, this.follow);
    this._scroller = value;
    value.on("change", this, this.follow);
  }

  /** @internal Lays the mark along the bar, which is as long as the part of the content that is seen at once. */
  showThumb(): void {
    const thumb = this.thumb;
    if (!thumb) return;
    const view = this.axis === "x" ? this.width : this.height;
    const { value, max } = this.scroller;
    thumb.visible = max > 0;
    if (max <= 0) return;
    const full = Math.max(SHORTEST, (view * view) / (view + max));
    const over = value < 0 ? -value : Math.max(0, value - max);
    const length = Math.max(THICKNESS, full - over);
    const at = value < 0 ? 0 : value > max ? view - length : ((view - full) * value) / max;
    if (this.axis === "x") thumb.pos(at, 0).size(length, this.height || THICKNESS);
    else thumb.pos(0, at).size(this.width || THICKNESS, length);
  }

  protected override onDestroy(): void {
    this._scroller?.off("change", this, this.follow);
  }

  private follow(): void {
    this.showThumb();
    this.event("change");
  }
}

export class VScrollBar extends ScrollBar {
  protected readonly axis = "y";
}

export class HScrollBar extends ScrollBar {
  protected readonly axis = "x";
}

registerControl("VScrollBar", VScrollBar);
registerControl("HScrollBar", HScrollBar);

declare module "../layout/layout" {
  interface Controls {
    VScrollBar: VScrollBar;
    HScrollBar: HScrollBar;
  }
}
