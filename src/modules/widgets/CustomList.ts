import type { Sprite } from "../../engine/display/Sprite";
import { blueprint, type Make } from "../../engine/layout/blueprint";
import { timer } from "../../engine/time/Timer";
import { TweenGroup } from "../../engine/time/Tween";
import { Component } from "../../engine/ui/Component";
import { Scroller } from "../../engine/ui/Scroller";
import { TweenUtil } from "../common/TweenUtil";
import type { ItemRender } from "../core/ItemRender";
import { createRow } from "./createRow";

const VERTICAL = 1;
const HORIZONTAL = 2;
const FADE_STEP_MS = 50;
const TAP_MS = 300;

/**
 * A scrolling grid of rows that stay when the data changes. Rows may differ in size. Raises "select" after a selection.
 */
export class CustomList<T = unknown> extends Component {
  scrollDir = VERTICAL;
  /** Rows on each line of a vertical list. */
  hCount = 1;
  /** Rows in each column of a horizontal list. */
  vCount = 1;
  spaceX = 0;
  spaceY = 0;
  /** Where the first column of a horizontal list begins. */
  startXGap = 0;
  itemRender: Make<ItemRender<T>> | null = null;
  /** Rows come in one after the other when the list is filled for the first time. */
  fadeInTween = true;
  selectEnable = false;
  /** May refuse a row that the player taps. */
  canSelectHandler: ((index: number) => boolean) | null = null;
  selectedItem: ItemRender<T> | null = null;
  selectedData: T | null = null;
  readonly items: ItemRender<T>[] = [];

  private readonly content = new Component();
  private readonly fades = new TweenGroup();
  private _scroller: Scroller | null = null;
  private _datas: readonly T[] = [];
  private _selectedIndex = -1;
  private externalData: unknown = null;
  private isFilled = false;
  private fading = 0;
  private pendingIndex = -1;
  private contentLength = 0;
  private pressTime = 0;

  /** "v" runs downwards, anything else to the right. `gap` stands between rows and lines. */
  static override create<L extends Sprite>(
    this: Make<L>,
    direction = "",
    x = 0,
    y = 0,
    width = 0,
    height = 0,
    itemRender: Make<ItemRender> | null = null,
    gap = 0,
    perLine = 1,
  ): L {
    const list = new this(blueprint);
    if (direction && list instanceof CustomList) {
      list.scrollDir = direction === "v" ? VERTICAL : HORIZONTAL;
      list.pos(x, y).size(width, height);
      list.itemRender = itemRender;
      list.spaceX = list.spaceY = gap;
      list.hCount = list.vCount = perLine;
    }
    return list;
  }

  constructor() {
    super();
    this.content.name = "CustomListContainer";
    this.addChild(this.content);
  }

  get datas(): readonly T[] {
    return this._datas;
  }

  /** Shows the data with the rows that are there; the list stays where it is as far as it can. */
  set datas(value: readonly T[] | null) {
    this._datas = value ?? [];
    this.endFades();
    this.content.removeChildren();
    if (!value) return;
    const rows = value.map((data, i) => {
      const row = this.rowAt(i);
      row.setExternalData(this.externalData);
      row.index = i;
      row.data = data;
      this.content.addChild(row);
      return row;
    });
    this.place(rows, this.startXGap);
    if (!this.isFilled && this.fadeInTween) for (const [i, row] of rows.entries()) this.fadeIn(row, i);
    this.isFilled = true;
    this.showPart();
  }

  /** Places the rows again after their sizes have changed. */
  relayout(): void {
    this.endFades();
    this.place(this.items.slice(0, this._datas.length), 0);
    this.showPart();
  }

  /** What every row is given before its data. */
  setExternalData(value: unknown): void {
    this.externalData = value;
  }

  // ---- scrolling

  get scrollPos(): number {
    return this.scroller.value;
  }

  set scrollPos(value: number) {
    this.scrollTo(value);
  }

  scroll(offset: number): void {
    this.scrollTo(this.scrollPos + offset);
  }

  scrollTo(position: number): void {
    this.scroller.value = position;
  }

  /** Brings a row to the start of what is in view. */
  scrollToIndex(index: number): void {
    if (this.fading > 0) {
      this.pendingIndex = index;
      return;
    }
    const row = index < this._datas.length ? this.items[index] : undefined;
    if (row) this.scrollTo(this.isVertical ? row.y : row.x);
  }

  /** Moves the content by drags, throws and the wheel. */
  get scroller(): Scroller {
    const axis = this.isVertical ? "y" : "x";
    if (this._scroller?.axis !== axis) {
      this._scroller?.destroy();
      this._scroller = new Scroller(this, axis);
      this._scroller.on("change", this, this.showPart);
    }
    return this._scroller;
  }

  // ---- selection

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(index: number) {
    this.setSelectedIndex(index);
  }

  setSelectedIndex(index: number, fire = true): void {
    if (this.selectedItem) this.selectedItem.selected = false;
    this._selectedIndex = index;
    this.selectedItem = this.items[index] ?? null;
    this.selectedData = this._datas[index] ?? null;
    if (this.selectedItem) this.selectedItem.selected = true;
    if (fire) this.event("select");
  }

  protected override onResize(): void {
    this.showPart();
  }

  protected override onDestroy(): void {
    this.fades.removeAll();
    this._scroller?.destroy();
    for (const row of this.items) row.destroy();
    super.onDestroy();
  }

  private get isVertical(): boolean {
    return this.scrollDir === VERTICAL;
  }

  private rowAt(index: number): ItemRender<T> {
    const old = this.items[index];
    if (old) return old;
    if (!this.itemRender) throw new Error("CustomList: there is no class for its rows");
    const row = createRow(this.itemRender);
    row.on("mousedown", this, this.rowPressed);
    row.on("click", this, this.rowTapped, [row]);
    this.items[index] = row;
    return row;
  }

  /** Fills lines, or columns, one row after the other; each is as thick as its thickest row. */
  private place(rows: readonly ItemRender<T>[], startX: number): void {
    const down = this.isVertical;
    const perLine = down ? this.hCount : this.vCount;
    const [gapAlong, gapAcross] = down ? [this.spaceX, this.spaceY] : [this.spaceY, this.spaceX];
    let along = 0;
    let across = down ? 0 : startX;
    let thickness = 0;
    let longest = 0;
    for (const [i, row] of rows.entries()) {
      const [length, thick] = down ? [row.width, row.height] : [row.height, row.width];
      if (i % perLine === 0) {
        if (i > 0) across += thickness + gapAcross;
        along = 0;
        thickness = 0;
      } else along += length + gapAlong;
      thickness = Math.max(thickness, thick);
      longest = Math.max(longest, along + length);
      if (down) row.pos(along, across);
      else row.pos(across, along);
    }
    this.contentLength = across + thickness;
    if (down) this.content.size(longest, this.contentLength);
    else this.content.size(this.contentLength, longest);
  }

  private showPart(): void {
    const { width, height, scroller } = this;
    scroller._setRange(this.contentLength - (this.isVertical ? height : width));
    const at = scroller.value;
    this.content.scrollRect = this.isVertical ? { x: 0, y: at, width, height } : { x: at, y: 0, width, height };
  }

  private fadeIn(row: ItemRender<T>, index: number): void {
    const perLine = this.isVertical ? this.hCount : this.vCount;
    const turn = perLine > 1 ? index % perLine : index;
    this.fading++;
    TweenUtil.PlayItemIn(row, turn * FADE_STEP_MS, this.scrollDir, () => this.fadedIn(), this.fades);
  }

  private fadedIn(): void {
    this.fading--;
    if (this.fading > 0 || this.pendingIndex < 0) return;
    const index = this.pendingIndex;
    this.pendingIndex = -1;
    this.scrollToIndex(index);
  }

  /** Rows that are still coming in are there at once. */
  private endFades(): void {
    if (this.fading === 0) return;
    this.fades.removeAll();
    for (const row of this.items) row.alpha = 1;
    this.fading = 0;
    if (this.pendingIndex >= 0) timer.callLater(this, this.scrollPending);
  }

  private scrollPending(): void {
    const index = this.pendingIndex;
    this.pendingIndex = -1;
    if (index >= 0) this.scrollToIndex(index);
  }

  private rowPressed(): void {
    this.pressTime = timer.now;
  }

  private rowTapped(row: ItemRender<T>): void {
    const { index } = row;
    if (!this.selectEnable || !row.selectEnable || timer.now - this.pressTime >= TAP_MS) return;
    if (this.canSelectHandler?.(index) === false) return;
    this.setSelectedIndex(index);
  }
}
