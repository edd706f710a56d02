/*
 * Keeps a node at set distances from its parent's edges or middle, and greys or recolours it.
 * Every change of a rule, of the node's size or of its parent ends in one placing step, which
 * reads the parent's size and sets position and, with two opposite edges given, size. Grey and the
 * colour matrix are kept apart and joined into one filter list. Switching a node off uses the grey
 * flag and also shuts out the pointer.
 */
import { ColorMatrixFilter, type Filter } from "pixi.js";
import { Sprite } from "../display/Sprite";

/**
 * An absent rule is not in force, while 0 is a real distance.
 */
interface Relative {
  centerX?: number;
  centerY?: number;
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

/** A node that places itself relative to its parent and can be switched off. The base of all controls. */
export class Component extends Sprite {
  private relative: Relative | null = null;
  private _layoutEnabled = true;
  private _gray = false;
  private _disabled = false;
  private _colourFilter: Filter | null = null;
  /**
   * Placing may set the node's own width or height. A size change that comes back through
   * `_resized` finds this true and stops, which prevents endless placing.
   */
  private placing = false;
  private shownData: unknown = null;

  /** What a list row or a reusable part shows. */
  get dataSource(): unknown {
    return this.shownData;
  }

  set dataSource(value: unknown) {
    this.shownData = value;
  }

  /** Distance of the middle from the parent's middle; NaN takes the rule back. The same goes for the others. */
  get centerX(): number {
    return this.relative?.centerX ?? Number.NaN;
  }

  set centerX(value: number) {
    this.setRelative("centerX", value);
  }

  get centerY(): number {
    return this.relative?.centerY ?? Number.NaN;
  }

  set centerY(value: number) {
    this.setRelative("centerY", value);
  }

  /** With `right` too it sets the width. */
  get left(): number {
    return this.relative?.left ?? Number.NaN;
  }

  set left(value: number) {
    this.setRelative("left", value);
  }

  get right(): number {
    return this.relative?.right ?? Number.NaN;
  }

  set right(value: number) {
    this.setRelative("right", value);
  }

  /** With `bottom` too it sets the height. */
  get top(): number {
    return this.relative?.top ?? Number.NaN;
  }

  set top(value: number) {
    this.setRelative("top", value);
  }

  get bottom(): number {
    return this.relative?.bottom ?? Number.NaN;
  }

  set bottom(value: number) {
    this.setRelative("bottom", value);
  }

  get layoutEnabled(): boolean {
    return this._layoutEnabled;
  }

  set layoutEnabled(value: boolean) {
    this._layoutEnabled = value;
    // Switching off leaves the node where it is; switching on applies at once the rules set
    // meanwhile.
    this.placeInParent();
  }

  get gray(): boolean {
    return this._gray;
  }

  set gray(value: boolean) {
    if (this._gray === value) return;
    this._gray = value;
    this.applyFilters();
  }

  /** Grey and deaf to the pointer. */
  get disabled(): boolean {
    return this._disabled;
  }

  set disabled(value: boolean) {
    if (this._disabled === value) return;
    this._disabled = value;
    // Writes the same flag as `gray`, so after each change both read alike.
    this.gray = value;
  }

  /** Changes the colours of all that the node shows by a matrix of 4 rows and 5 columns; null changes nothing. */
  get colorMatrix(): readonly number[] | null {
    return this._colourFilter ? (this._colourFilter as ColorMatrixFilter).matrix : null;
  }

  set colorMatrix(value: readonly number[] | null) {
    if (value) {
      const filter = (this._colourFilter as ColorMatrixFilter | null) ?? new ColorMatrixFilter();
      // Copied, so later changes to the caller's array don't reach the filter.
      filter.matrix = [...value] as ColorMatrixFilter["matrix"];
      // The filter is in the list already and has just got its new matrix; the list needs no
      // rebuilding.
      if (this._colourFilter) return;
      this._colourFilter = filter;
    } else {
      this._colourFilter = null;
    }
    this.applyFilters();
  }

  override get _takesMouse(): boolean {
    return !this._disabled && super._takesMouse;
  }

  override _resized(): void {
    super._resized();
    this.placeInParent();
  }

  override _sizeShown(): void {
    this.placeInParent();
    super._sizeShown();
  }

  override _parentChanged(): void {
    this.placeInParent();
  }

  private setRelative(rule: keyof Relative, value: number): void {
    this.relative ??= {};
    // Deleted rather than stored as NaN, because the placing methods test for undefined.
    if (Number.isNaN(value)) delete this.relative[rule];
    else this.relative[rule] = value;
    this.placeInParent();
  }

  private placeInParent(): void {
    const parent = this.parent;
    if (!this.relative || !this._layoutEnabled || this.placing || !(parent instanceof Sprite)) return;
    this.placing = true;
    this.placeAcross(this.relative, parent.width);
    this.placeDown(this.relative, parent.height);
    this.placing = false;
  }

  private placeAcross({ left, right, centerX }: Relative, room: number): void {
    // Comes first, since pivot and displayed width build on it. Width is in the node's own units:
    // room 500, left 20, right 30 and scale 2 give 225. A scale of 0 counts as 1 to avoid dividing
    // by zero.
    if (left !== undefined && right !== undefined) this.width = (room - left - right) / (this.scaleX || 1);
    // `x` is where the pivot stands, not the left edge. A node 100 wide with anchor 0.5 and scale
    // 1 has its pivot at 50; in a room of 400 with `centerX` 10 it gets x = 150 + 10 + 50 = 210.
    const pivot = (this.pivotX + this.anchorX * this.width) * this.scaleX;
    // The middle wins over `left`, and `left` over `right`; with all three, the edges still set
    // the width.
    if (centerX !== undefined) this.x = Math.round((room - this.displayWidth) / 2 + centerX + pivot);
    else if (left !== undefined) this.x = left + pivot;
    else if (right !== undefined) this.x = Math.round(room - this.displayWidth - right + pivot);
  }

  private placeDown({ top, bottom, centerY }: Relative, room: number): void {
    // The same down the other axis: in a room of 300, a node shown 50 high with `bottom` 20 and no
    // pivot gets y = 230.
    if (top !== undefined && bottom !== undefined) this.height = (room - top - bottom) / (this.scaleY || 1);
    const pivot = (this.pivotY + this.anchorY * this.height) * this.scaleY;
    if (centerY !== undefined) this.y = Math.round((room - this.displayHeight) / 2 + centerY + pivot);
    else if (top !== undefined) this.y = top + pivot;
    else if (bottom !== undefined) this.y = Math.round(room - this.displayHeight - bottom + pivot);
  }

  private applyFilters(): void {
    const filters: Filter[] = [];
    if (this._colourFilter) filters.push(this._colourFilter);
    if (this._gray) filters.push(greyFilter());
    this._filters = filters;
  }
}

/**
 * Shared, so a change to its matrix would show on every grey node; colour matrices therefore get a
 * filter per node.
 */
let grey: ColorMatrixFilter | null = null;

/** One filter serves all grey nodes. */
function greyFilter(): Filter {
  if (!grey) {
    grey = new ColorMatrixFilter();
    grey.desaturate();
  }
  return grey;
}
