import type { Sprite } from "../display/Sprite";
import { timer } from "../time/Timer";
import { Box } from "./Box";
import { HScrollBar, type ScrollBar, THICKNESS, VScrollBar } from "./ScrollBar";
import { Scroller } from "./Scroller";

/**
 * A box that shows a part of its content and scrolls the rest. It scrolls up and down, unless it is
 * given a horizontal bar only; bars without a skin are never seen.
 */
export abstract class ScrollBox extends Box {
  private across: Scroller | null = null;
  private down: Scroller | null = null;
  private vBar: VScrollBar | null = null;
  private hBar: HScrollBar | null = null;
  /** An update is due. */
  protected waiting = false;
  private measuring = false;
  private _vScrollBarSkin: string | null = null;
  private _hScrollBarSkin: string | null = null;

  /** Picture of the vertical bar; null when there is none, "" when it scrolls without a visible bar. */
  get vScrollBarSkin(): string | null {
    return this._vScrollBarSkin;
  }

  set vScrollBarSkin(value: string | null) {
    this._vScrollBarSkin = value;
    if (value?.trim() || this.vBar) this.vScrollBar.skin = value ?? "";
    this.updateLater();
  }

  get hScrollBarSkin(): string | null {
    return this._hScrollBarSkin;
  }

  set hScrollBarSkin(value: string | null) {
    this._hScrollBarSkin = value;
    if (value?.trim() || this.hBar) this.hScrollBar.skin = value ?? "";
    this.updateLater();
  }

  get vScrollBar(): ScrollBar {
    this.vBar ??= this.addBar(VScrollBar.create(), this.scrollerOf("y"));
    return this.vBar;
  }

  get hScrollBar(): ScrollBar {
    this.hBar ??= this.addBar(HScrollBar.create(), this.scrollerOf("x"));
    return this.hBar;
  }

  /** How far the content reaches. */
  protected abstract get contentWidth(): number;
  protected abstract get contentHeight(): number;

  protected get scrollsAcross(): boolean {
    return this.wish("x") > 0;
  }

  protected get scrollsDown(): boolean {
    return this.wish("y") > 0 || !this.scrollsAcross;
  }

  /** How plainly somebody wants a bar: 2 by its skin, 1 by using it, 0 not at all. */
  protected wish(axis: "x" | "y"): number {
    const [skin, bar] = axis === "x" ? [this._hScrollBarSkin, this.hBar] : [this._vScrollBarSkin, this.vBar];
    if (skin !== null) return 2;
    return bar ? 1 : 0;
  }

  /** Whether to hide what lies outside also when nothing can be scrolled. */
  protected get clipsAlways(): boolean {
    return false;
  }

  /** Another part of the content has come into view. */
  protected onScroll(): void {}

  /** Fits ranges, clipping and bars to the content. */
  protected update(): void {
    this.waiting = false;
    this.measuring = true;
    const { width, height } = this;
    const restAcross = this.scrollsAcross ? this.contentWidth - width : 0;
    const restDown = this.scrollsDown ? this.contentHeight - height : 0;
    this.measuring = false;
    if (restAcross > 0 || this.across) this.scrollerOf("x")._setRange(restAcross);
    if (restDown > 0 || this.down) this.scrollerOf("y")._setRange(restDown);
    this.showPart();
    this.vBar?.size(THICKNESS, height).showThumb();
    this.hBar?.size(width, THICKNESS).showThumb();
  }

  /** Runs `update` once before the next frame, or when somebody asks for a result of it. */
  protected updateLater(): void {
    // Measuring lets the children settle, which they report.
    if (this.measuring || this.destroyed) return;
    this.waiting = true;
    timer.callLater(this, this.update);
  }

  protected settle(): void {
    if (this.waiting) timer.runCallLater(this, this.update);
  }

  protected scrollerOf(axis: "x" | "y"): Scroller {
    const old = axis === "x" ? this.across : this.down;
    if (old) return old;
    const made = new Scroller(this, axis, () => this.settle());
    made.on("change", this, this.scrolled);
    if (axis === "x") this.across = made;
    else this.down = made;
    return made;
  }

  override _resized(): void {
    super._resized();
    this.updateLater();
  }

  /** The content has given the box another size. */
  protected tellSize(): void {
    super._resized();
  }

  override containsPoint(x: number, y: number): boolean {
    return super.containsPoint(x - (this.across?.value ?? 0), y - (this.down?.value ?? 0));
  }

  override _hit(x: number, y: number): Sprite | null {
    // While it moves, the finger is on the whole and not on one of its parts.
    if (this.across?.busy || this.down?.busy) return this.containsPoint(x, y) ? this : null;
    return super._hit(x, y);
  }

  protected override _releaseView(): void {
    for (const part of [this.across, this.down, this.vBar, this.hBar]) part?.destroy();
    super._releaseView();
  }

  private addBar<T extends ScrollBar>(bar: T, scroller: Scroller): T {
    bar.scroller = scroller;
    this._view.addChild(bar._view);
    this.updateLater();
    return bar;
  }

  private scrolled(): void {
    this.showPart();
    this.onScroll();
  }

  private showPart(): void {
    const x = this.across?.value ?? 0;
    const y = this.down?.value ?? 0;
    const { width, height } = this;
    const moves = this.across?._scrolls || this.down?._scrolls;
    if (moves || this.clipsAlways) this.scrollRect = { x, y, width, height };
    else if (this.scrollRect) this.scrollRect = null;
    // The bars stand still while the content moves below them.
    this.vBar?.pos(x + width - THICKNESS, y);
    this.hBar?.pos(x, y + height - THICKNESS);
  }
}
