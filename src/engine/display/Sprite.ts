import { type BLEND_MODES, Graphics as Drawing, type Filter, Point, Rectangle } from "pixi.js";
import { blueprint, type Make } from "../layout/blueprint";
import { Graphics } from "./Graphics";
import { IS_STAGE, NOTICE_MOUSE, Node } from "./Node";

export interface PointLike {
  x: number;
  y: number;
}

/** Where a node takes the pointer, in its own coordinates, when its size doesn't say it. */
export interface HitArea {
  contains(x: number, y: number): boolean;
}

const DEGREES = 180 / Math.PI;
const reused = new Point();

/** A node with a place, a size, drawings of its own and a part in the pointer's events. */
export class Sprite extends Node {
  /** Lets the pointer through where nothing is drawn, instead of catching it on the whole width and height. */
  mouseThrough = false;
  hitArea: HitArea | null = null;
  /** Above 0: the tutorial can point at this node. */
  guideCompId = 0;
  /** `initialize` is over. */
  protected isMade = false;
  /** Hints of layouts; the renderer caches by itself. */
  cacheAs = "none";
  staticCache = false;
  /** @internal NaN as long as the content decides. */
  protected _width = Number.NaN;
  protected _height = Number.NaN;
  private _graphics: Graphics | null = null;
  private _pivotX = 0;
  private _pivotY = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _mask: Sprite | null = null;
  private _scroll: Rectangle | null = null;
  private clip: Drawing | null = null;
  private mouse: boolean | null = null;

  /** Makes an object of this class, builds it and hands it out ready for use. */
  static create<T extends Sprite>(this: Make<T>): T {
    const made = new this(blueprint);
    made.preinitialize();
    made.createChildren();
    made.initialize();
    made.isMade = true;
    return made;
  }

  /** Runs before the layout is built. */
  protected preinitialize(): void {}

  /** Builds the layout. */
  protected createChildren(): void {}

  /** Runs once when every node of the layout is there. */
  protected initialize(): void {}

  // ---- place

  get x(): number {
    return this._view.position.x;
  }

  set x(value: number) {
    this._view.position.x = value;
  }

  get y(): number {
    return this._view.position.y;
  }

  set y(value: number) {
    this._view.position.y = value;
  }

  pos(x: number, y: number): this {
    this._view.position.set(x, y);
    return this;
  }

  get scaleX(): number {
    return this._view.scale.x;
  }

  set scaleX(value: number) {
    this._view.scale.x = value;
    this._sizeShown();
  }

  get scaleY(): number {
    return this._view.scale.y;
  }

  set scaleY(value: number) {
    this._view.scale.y = value;
    this._sizeShown();
  }

  scale(x: number, y = x): this {
    this._view.scale.set(x, y);
    this._sizeShown();
    return this;
  }

  get rotation(): number {
    return this._view.rotation * DEGREES;
  }

  set rotation(degrees: number) {
    this._view.rotation = degrees / DEGREES;
  }

  get skewX(): number {
    return this._view.skew.x * DEGREES;
  }

  set skewX(degrees: number) {
    this._view.skew.x = degrees / DEGREES;
  }

  get skewY(): number {
    return this._view.skew.y * DEGREES;
  }

  set skewY(degrees: number) {
    this._view.skew.y = degrees / DEGREES;
  }

  get pivotX(): number {
    return this._pivotX;
  }

  set pivotX(value: number) {
    this._pivotX = value;
    this.placePivot();
  }

  get pivotY(): number {
    return this._pivotY;
  }

  set pivotY(value: number) {
    this._pivotY = value;
    this.placePivot();
  }

  pivot(x: number, y: number): this {
    this._pivotX = x;
    this._pivotY = y;
    this.placePivot();
    return this;
  }

  /** The pivot as a share of the size; follows the size. */
  get anchorX(): number {
    return this._anchorX;
  }

  set anchorX(value: number) {
    this._anchorX = value;
    this.placePivot();
  }

  get anchorY(): number {
    return this._anchorY;
  }

  set anchorY(value: number) {
    this._anchorY = value;
    this.placePivot();
  }

  // ---- size

  /** As set, else as far as the content reaches. */
  get width(): number {
    return Number.isNaN(this._width) ? this.measureWidth() : this._width;
  }

  set width(value: number) {
    if (this._width === value) return;
    this._width = value;
    this._resized();
  }

  get height(): number {
    return Number.isNaN(this._height) ? this.measureHeight() : this._height;
  }

  set height(value: number) {
    if (this._height === value) return;
    this._height = value;
    this._resized();
  }

  size(width: number, height: number): this {
    if (this._width === width && this._height === height) return this;
    this._width = width;
    this._height = height;
    this._resized();
    return this;
  }

  /** The size that the parent sees. */
  get displayWidth(): number {
    return this.width * Math.abs(this.scaleX);
  }

  get displayHeight(): number {
    return this.height * Math.abs(this.scaleY);
  }

  protected measureWidth(): number {
    let far = this._graphics?.extentX ?? 0;
    for (const child of this._childs ?? []) {
      if (child instanceof Sprite && child.visible) far = Math.max(far, child.x - child.shiftX + child.displayWidth);
    }
    return far;
  }

  protected measureHeight(): number {
    let far = this._graphics?.extentY ?? 0;
    for (const child of this._childs ?? []) {
      if (child instanceof Sprite && child.visible) far = Math.max(far, child.y - child.shiftY + child.displayHeight);
    }
    return far;
  }

  /** The size has changed: fit what is drawn to it. */
  protected onResize(): void {}

  /** @internal Tells everybody that the size is another one. */
  _resized(): void {
    this.placePivot();
    this.onResize();
    for (const child of this._childs ?? []) child._parentChanged();
    this._sizeShown();
    this.event("resize");
  }

  /** @internal The parent sees another size. */
  _sizeShown(): void {
    this.parent?._childChanged();
  }

  override _childChanged(): void {
    if (this._anchorX || this._anchorY) this.placePivot();
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this._sizeShown();
  }

  /** How far anchor and pivot move the top left corner. */
  private get shiftX(): number {
    return (this._pivotX + (this._anchorX ? this._anchorX * this.width : 0)) * this.scaleX;
  }

  private get shiftY(): number {
    return (this._pivotY + (this._anchorY ? this._anchorY * this.height : 0)) * this.scaleY;
  }

  private placePivot(): void {
    const x = this._pivotX + (this._anchorX ? this._anchorX * this.width : 0) + (this._scroll?.x ?? 0);
    const y = this._pivotY + (this._anchorY ? this._anchorY * this.height : 0) + (this._scroll?.y ?? 0);
    const pivot = this._view.pivot;
    if (pivot.x !== x || pivot.y !== y) pivot.set(x, y);
  }

  // ---- look

  get alpha(): number {
    return this._view.alpha;
  }

  set alpha(value: number) {
    this._view.alpha = value;
  }

  get visible(): boolean {
    return this._view.visible;
  }

  set visible(value: boolean) {
    if (this._view.visible === value) return;
    this._view.visible = value;
    this._sizeShown();
  }

  get blendMode(): string {
    return this._view.blendMode;
  }

  set blendMode(value: string) {
    this._view.blendMode = value as BLEND_MODES;
  }

  get graphics(): Graphics {
    if (!this._graphics) this.graphics = new Graphics();
    return this._graphics as Graphics;
  }

  set graphics(value: Graphics) {
    if (this._graphics === value) return;
    this._graphics?.attach(null);
    this._graphics = value;
    value.attach(this);
  }

  /** @internal Filters of the renderer; game code sets `gray` or a colour filter. */
  protected set _filters(value: readonly Filter[]) {
    this._view.filters = value.length > 0 ? [...value] : null;
  }

  /** What covers this node shows it; the mask follows the node when it stands nowhere itself. */
  get mask(): Sprite | null {
    return this._mask;
  }

  set mask(value: Sprite | null) {
    if (this._mask === value) return;
    const old = this._mask;
    this._mask = value;
    this._view.mask = null;
    if (old && !old.parent && !old.destroyed) this._view.removeChild(old._view);
    if (!value) return;
    if (!value.parent) this._view.addChild(value._view);
    this._view.mask = value._view;
    // A picture masks by its alpha as it is drawn, with its own size.
    for (const effect of this._view.effects ?? []) {
      if ("renderMaskToTexture" in effect) effect.renderMaskToTexture = true;
      if ("channel" in effect) effect.channel = "alpha";
    }
  }

  /** Shows only this part of the content, moved to the node's origin. */
  get scrollRect(): Rectangle | null {
    return this._scroll;
  }

  set scrollRect(value: { x: number; y: number; width: number; height: number } | null) {
    if (!value) {
      this._scroll = null;
      this._view.mask = null;
      this.clip?.destroy();
      this.clip = null;
      this.placePivot();
      return;
    }
    const { x, y, width, height } = value;
    const old = this._scroll;
    this._scroll = new Rectangle(x, y, width, height);
    this.placePivot();
    const clip = this.clip ?? this._view.addChild(new Drawing());
    this.clip = clip;
    this._view.mask = clip;
    if (old?.width !== width || old?.height !== height) clip.clear().rect(0, 0, width, height).fill(0);
    clip.position.set(x, y);
  }

  // ---- pointer

  /** Decides whether the pointer finds this node; unset, it does when somebody listens. */
  get mouseEnabled(): boolean {
    return this.mouse ?? this._takesMouse;
  }

  set mouseEnabled(value: boolean) {
    this.mouse = value;
    if (value) this._markUp(NOTICE_MOUSE);
  }

  /** @internal */
  get _takesMouse(): boolean {
    return this.mouse ?? (this._bits & NOTICE_MOUSE) !== 0;
  }

  /** @internal The topmost node under a point of this node's own coordinates. */
  _hit(x: number, y: number): Sprite | null {
    if (this._scroll && !this._scroll.contains(x, y)) return null;
    if (this._mask && !this._mask.containsPoint(...this.intoMask(x, y))) return null;
    const childs = this._childs ?? [];
    for (let i = childs.length - 1; i >= 0; i--) {
      const child = childs[i];
      if (!(child instanceof Sprite) || !child.visible || !child._takesMouse) continue;
      const inside = child.fromParent(x, y);
      const found = child._hit(inside.x, inside.y);
      if (found) return found;
    }
    return this.catches(x, y) ? this : null;
  }

  /** Whether a point of the node's own coordinates lies on it. */
  containsPoint(x: number, y: number): boolean {
    if (this.hitArea) return this.hitArea.contains(x, y);
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  private catches(x: number, y: number): boolean {
    if (this.hitArea) return this.hitArea.contains(x, y);
    if (this.mouseThrough) {
      const drawn = this._graphics;
      return !!drawn && x >= 0 && y >= 0 && x < drawn.extentX && y < drawn.extentY;
    }
    // A group without a size of its own catches nothing beside its children.
    if (Number.isNaN(this._width) && Number.isNaN(this._height) && !this.hasOwnContent) return false;
    return this.containsPoint(x, y);
  }

  /** Whether the size comes from something that this node draws itself. */
  protected get hasOwnContent(): boolean {
    return (this._graphics?.cmds.length ?? 0) > 0;
  }

  private intoMask(x: number, y: number): [number, number] {
    const mask = this._mask;
    if (!mask) return [x, y];
    const point = mask.parent ? mask.globalToLocal(this.localToGlobal({ x, y })) : mask.fromParent(x, y);
    return [point.x, point.y];
  }

  /** The pointer in this node's coordinates. */
  get mouseX(): number {
    return this.globalToLocal(Sprite.pointer).x;
  }

  get mouseY(): number {
    return this.globalToLocal(Sprite.pointer).y;
  }

  /** Where the pointer was last seen, in stage coordinates. */
  static readonly pointer: PointLike = { x: 0, y: 0 };

  /** From stage coordinates to this node's own. */
  globalToLocal(point: Readonly<PointLike>): PointLike {
    const parent = this.parent;
    const outside = parent instanceof Sprite && !(this._bits & IS_STAGE) ? parent.globalToLocal(point) : point;
    return this._bits & IS_STAGE ? { x: point.x, y: point.y } : this.fromParent(outside.x, outside.y);
  }

  /** From this node's coordinates to those of the stage. */
  localToGlobal(point: Readonly<PointLike>): PointLike {
    let x = point.x;
    let y = point.y;
    for (let node: Node | null = this; node && !(node._bits & IS_STAGE); node = node.parent) {
      node._view.updateLocalTransform();
      const out = node._view.localTransform.apply({ x, y }, reused);
      x = out.x;
      y = out.y;
    }
    return { x, y };
  }

  private fromParent(x: number, y: number): PointLike {
    this._view.updateLocalTransform();
    const inside = this._view.localTransform.applyInverse({ x, y }, reused);
    return { x: inside.x, y: inside.y };
  }

  protected override _releaseView(): void {
    this._graphics?.destroy();
    this.clip?.destroy();
    if (this._mask && !this._mask.parent) this._mask.destroy();
    super._releaseView();
  }
}
