import { Container } from "pixi.js";
import { EventDispatcher, type Listener } from "../events/EventDispatcher";
import { timer } from "../time/Timer";

const NO_CHILDREN: Node[] = [];

/** "display" and "undisplay" are wanted for this node or one below it. */
export const NOTICE_DISPLAY = 0x1;
/** This node or one below it listens to the pointer. */
export const NOTICE_MOUSE = 0x2;
/** This node is the stage itself. */
export const IS_STAGE = 0x4;

/** What a parent must know of the engine's drawing to order it; game code never touches it. */
type View = Container;

/** The base of everything that can stand on the stage. */
export class Node extends EventDispatcher {
  name = "";
  /** @internal What is drawn for this node: its own content first, then its children. */
  readonly _view: View;
  /** @internal How many of the view's first children are the node's own content. */
  _contentCount = 0;
  /** @internal */
  _childs: Node[] | null = NO_CHILDREN;
  /** @internal */
  _bits = 0;
  /** @internal */
  _zOrder = 0;
  /** @internal Where this node was last seen among its parent's children. */
  _place = 0;
  private _parent: Node | null = null;
  private _destroyed = false;
  private _displayedInStage = false;

  constructor() {
    super();
    this._view = this._createView();
  }

  get parent(): Node | null {
    return this._parent;
  }

  get destroyed(): boolean {
    return this._destroyed;
  }

  get numChildren(): number {
    return this._childs?.length ?? 0;
  }

  get displayedInStage(): boolean {
    if (this._bits & NOTICE_DISPLAY) return this._displayedInStage;
    let node: Node = this;
    while (node._parent) node = node._parent;
    return (node._bits & IS_STAGE) !== 0;
  }

  /** Higher is drawn later; equal numbers keep their order. */
  get zOrder(): number {
    return this._zOrder;
  }

  set zOrder(value: number) {
    if (this._zOrder === value) return;
    this._zOrder = value;
    this._parent?._reorder(this);
  }

  override _createListener(
    type: string,
    caller: object | null,
    listener: Listener,
    args: readonly unknown[] | null,
    once: boolean,
    offBefore = true,
  ): this {
    if (type === "display" || type === "undisplay") this._markUp(NOTICE_DISPLAY);
    else if (this.isMouseEvent(type)) this._markUp(NOTICE_MOUSE);
    return super._createListener(type, caller, listener, args, once, offBefore);
  }

  addChild<T extends Node>(node: T): T {
    return this.addChildAt(node, this.numChildren);
  }

  /** An index beyond the last child means the end. */
  addChildAt<T extends Node>(node: T, index: number): T {
    if (this._destroyed || node._destroyed || node.contains(this)) {
      console.error("addChild: a node can't be added here", this, node);
      return node;
    }
    if (node._parent === this) {
      this._move(node, index);
      return node;
    }
    node.removeSelf();
    this._attach(node, index);
    node._setParent(this);
    this._childChanged();
    return node;
  }

  addChildren(...nodes: Node[]): void {
    for (const node of nodes) this.addChild(node);
  }

  removeChild<T extends Node>(node: T): T {
    this.removeChildAt(this.getChildIndex(node));
    return node;
  }

  removeChildAt(index: number): Node | null {
    const node = this._childs?.[index];
    if (!node) return null;
    this._detach(node);
    node._setParent(null);
    this._childChanged();
    return node;
  }

  removeChildren(from = 0, to = this.numChildren): void {
    for (let i = to - 1; i >= from; i--) this.removeChildAt(i);
  }

  removeSelf(): this {
    this._parent?.removeChild(this);
    return this;
  }

  getChildAt(index: number): Node | null {
    return this._childs?.[index] ?? null;
  }

  getChildIndex(node: Node): number {
    const childs = this._childs ?? NO_CHILDREN;
    if (childs[node._place] !== node) node._place = childs.indexOf(node);
    return node._place;
  }

  setChildIndex(node: Node, index: number): void {
    if (node._parent === this) this.addChildAt(node, index);
  }

  getChildByName(name: string): Node | null {
    return this._childs?.find((child) => child.name === name) ?? null;
  }

  /** True for the node itself and all that stands below it. */
  contains(node: Node | null): boolean {
    for (let at = node; at; at = at._parent) if (at === this) return true;
    return false;
  }

  /** Ends the node. A second call does nothing. */
  destroy(destroyChild = true): void {
    if (this._destroyed) return;
    this._destroyed = true;
    this.removeSelf();
    try {
      this.onDestroy();
    } catch (error) {
      console.error("onDestroy:", this, error);
    }
    if (destroyChild) this.destroyChildren();
    else this.removeChildren();
    this._childs = null;
    this.offAll();
    timer.clearOwner(this);
    this._releaseView();
  }

  destroyChildren(): void {
    const childs = this._childs ?? NO_CHILDREN;
    while (childs.length > 0) childs[childs.length - 1]?.destroy();
  }

  /** Releases what the node holds. Its parent is gone; its children, handlers and timers are still there. */
  protected onDestroy(): void {}

  timerOnce(delay: number, caller: object, method: Listener, args?: readonly unknown[]): void {
    timer.after(delay, caller, method, args);
  }

  timerLoop(interval: number, caller: object, method: Listener, args?: readonly unknown[]): void {
    timer.every(interval, caller, method, args);
  }

  clearTimer(caller: object, method: Listener): void {
    timer.clear(caller, method);
  }

  callLater(method: Listener, args?: readonly unknown[]): void {
    timer.callLater(this, method, args);
  }

  /** @internal Sets the on-stage state of a node and of all below it that want to hear of it. */
  _displayChild(node: Node, display: boolean): void {
    const childs = node._childs;
    if (childs) {
      for (let i = 0; i < childs.length; i++) {
        const child = childs[i];
        if (!child || !(child._bits & NOTICE_DISPLAY)) continue;
        if (child._childs && child._childs.length > 0) this._displayChild(child, display);
        else child._setDisplay(display);
        // Who hears of it may change the order: nobody is left out, and nobody hears of it twice.
        if (childs[i] !== child) i = -1;
      }
    }
    node._setDisplay(display);
  }

  /** @internal */
  protected _createView(): View {
    return new Container();
  }

  /** @internal */
  protected _releaseView(): void {
    this._view.destroy();
    // Late answers and tweens still write to nodes that have gone: they find an empty view instead of an error.
    (this as { _view: View })._view = this._createView();
  }

  /** @internal What changes below this node often must not make the renderer go through all others again. */
  _drawApart(): void {
    this._view.enableRenderGroup();
  }

  /** @internal A child came, went or changed its size. */
  _childChanged(): void {}

  /** @internal The parent is another one or has another size. */
  _parentChanged(): void {}

  /** @internal */
  _markUp(bit: number): void {
    for (let node: Node | null = this; node && !(node._bits & bit); node = node._parent) {
      if (bit === NOTICE_DISPLAY) node._displayedInStage = node.displayedInStage;
      node._bits |= bit;
    }
  }

  /** @internal The node came onto the stage or left it; only told to nodes that have asked for display notices. */
  protected _setDisplay(display: boolean): void {
    if (this._displayedInStage === display) return;
    this._displayedInStage = display;
    this.event(display ? "display" : "undisplay");
  }

  private _setParent(parent: Node | null): void {
    this._parent = parent;
    if (!parent) {
      if (this._bits & NOTICE_DISPLAY) this._displayChild(this, false);
      return;
    }
    if (this._bits & NOTICE_MOUSE) parent._markUp(NOTICE_MOUSE);
    if (this._bits & NOTICE_DISPLAY) {
      parent._markUp(NOTICE_DISPLAY);
      if (parent._displayedInStage) this._displayChild(this, true);
    }
    if (this._parent === parent) this._parentChanged();
  }

  /** Lets a child overtake whom its new `zOrder` wants it to; most that go a step overtake nobody. */
  private _reorder(node: Node): void {
    const childs = this._childs ?? NO_CHILDREN;
    const index = this.getChildIndex(node);
    let at = index;
    for (let next = childs[at + 1]; next && next._zOrder <= node._zOrder; next = childs[at + 1]) this._put(next, at++);
    for (let next = childs[at - 1]; next && next._zOrder > node._zOrder; next = childs[at - 1]) this._put(next, at--);
    if (at === index) return;
    this._put(node, at);
    // The views have changed places already: the renderer has only to hear of it.
    const group = this._view.renderGroup ?? this._view.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  private _put(child: Node, place: number): void {
    (this._childs as Node[])[place] = child;
    this._view.children[place + this._contentCount] = child._view;
    child._place = place;
  }

  private _attach(node: Node, index: number): void {
    if (!this._childs || this._childs === NO_CHILDREN) this._childs = [];
    const childs = this._childs;
    let at = Math.max(0, Math.min(index, childs.length));
    while (at > 0 && (childs[at - 1]?._zOrder ?? 0) > node._zOrder) at--;
    while (at < childs.length && (childs[at]?._zOrder ?? 0) < node._zOrder) at++;
    if (at === childs.length) childs.push(node);
    else childs.splice(at, 0, node);
    const place = at + this._contentCount;
    if (place >= this._view.children.length) this._view.addChild(node._view);
    else this._view.addChildAt(node._view, place);
  }

  /** Its view stays in the parent's: taking it out and in again would make the renderer set up all below it anew. */
  private _move(node: Node, index: number): void {
    this._childs?.splice(this.getChildIndex(node), 1);
    this._attach(node, index);
  }

  private _detach(node: Node): void {
    const index = this.getChildIndex(node);
    if (index < 0 || !this._childs) return;
    this._childs.splice(index, 1);
    this._view.removeChild(node._view);
  }
}
