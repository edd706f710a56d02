import { Sprite } from "../display/Sprite";
import type { Make } from "../layout/blueprint";
import { registerControl } from "../layout/controls";
import type { PointerInfo } from "../stage/PointerInfo";
import { ScrollBox } from "./ScrollBox";

/** What a cell may have for its list to fill in; rows made from plain boxes have none of it. */
interface Row {
  index?: number;
  dataSource?: unknown;
  selected?: boolean;
  selectEnable?: boolean;
}

/** Written as a method so that a handler may name the class of its cells. */
interface Handlers {
  render(cell: Sprite, index: number): void;
}

/**
 * Shows an array in a grid of equal cells. Only those in view exist; they are filled anew as the list scrolls.
 *
 * It scrolls sideways when it has a horizontal bar only, or a single line and no bar at all.
 */
export class List extends ScrollBox {
  /** Draws a cell: runs whenever it shows another element, other data or another selection. */
  renderHandler: Handlers["render"] | null = null;
  /** A tap has chosen this row, which may have been chosen before. */
  selectHandler: ((index: number) => void) | null = null;
  private data: readonly unknown[] = [];
  private makeCell: (() => Sprite | null) | null = null;
  private _cell: Make<Sprite> | null = null;
  private _repeatX = 0;
  private _repeatY = 0;
  private _spaceX = 0;
  private _spaceY = 0;
  private _selectEnable = false;
  private _selectedIndex = -1;
  private pressed = -1;
  private cellWidth = 0;
  private cellHeight = 0;
  /** The cells in view by their index, and those that wait to be used again. */
  private readonly rows = new Map<number, Sprite>();
  private readonly spare: Sprite[] = [];
  private first = 0;
  private naturalSize = "";

  /** The elements; null shows none. A changed element shows after `refresh`. */
  get array(): readonly unknown[] {
    return this.data;
  }

  set array(value: readonly unknown[] | null) {
    this.data = value ?? [];
    this.updateLater();
  }

  /** The class of the cells. */
  get cell(): Make<Sprite> | null {
    return this._cell;
  }

  set cell(value: Make<Sprite> | null) {
    this._cell = value;
    this.itemRender = value && (() => Sprite.create.call(value) as Sprite);
  }

  /** Makes one cell; a layout sets it from the template among the list's children. */
  get itemRender(): (() => Sprite | null) | null {
    return this.makeCell;
  }

  set itemRender(value: (() => Sprite | null) | null) {
    this.makeCell = value;
    for (const cell of [...this.rows.values(), ...this.spare]) cell.destroy();
    this.rows.clear();
    this.spare.length = 0;
    this.cellWidth = 0;
    this.cellHeight = 0;
    this.updateLater();
  }

  /** Columns; 0 takes as many as fit. */
  get repeatX(): number {
    return this._repeatX;
  }

  set repeatX(value: number) {
    this._repeatX = value;
    this.updateLater();
  }

  /** Lines; 0 takes as many as fit. */
  get repeatY(): number {
    return this._repeatY;
  }

  set repeatY(value: number) {
    this._repeatY = value;
    this.updateLater();
  }

  /** Pixels between two columns; below 0 they overlap. */
  get spaceX(): number {
    return this._spaceX;
  }

  set spaceX(value: number) {
    this._spaceX = value;
    this.updateLater();
  }

  get spaceY(): number {
    return this._spaceY;
  }

  set spaceY(value: number) {
    this._spaceY = value;
    this.updateLater();
  }

  /** Whether a tap chooses a row. */
  get selectEnable(): boolean {
    return this._selectEnable;
  }

  set selectEnable(value: boolean) {
    this._selectEnable = value;
    this.off("mousedown", this, this.press).off("click", this, this.tap);
    if (value) this.on("mousedown", this, this.press).on("click", this, this.tap);
  }

  /** The chosen row, -1 for none. Choosing by code runs no handler but draws the rows. */
  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(value: number) {
    const old = this._selectedIndex;
    if (old === value) return;
    this._selectedIndex = value;
    if (!this.waiting) for (const index of [old, value]) this.fill(index);
  }

  get selectedItem(): unknown {
    return this.data[this._selectedIndex] ?? null;
  }

  /** The cells in view, in the order of their index. */
  get cells(): Sprite[] {
    this.settle();
    return [...this.rows].sort(([a], [b]) => a - b).map(([, cell]) => cell);
  }

  /** The first row in view. */
  get startIndex(): number {
    this.settle();
    return Math.min(Math.max(0, this.data.length - 1), Math.floor(this.bar.value / this.step) * this.perLine);
  }

  /** The bar along which the list scrolls. */
  get scrollBar() {
    return this.sideways ? this.hScrollBar : this.vScrollBar;
  }

  /** The cell that shows an element now, or null. */
  getCell(index: number): Sprite | null {
    this.settle();
    return this.rows.get(index) ?? null;
  }

  /** Puts a row at the start of the view, as far as the end of the list allows. */
  scrollTo(index: number, duration = 0): void {
    this.settle();
    const to = Math.floor(index / this.perLine) * this.step;
    if (duration > 0) this.bar.glideTo(to, duration);
    else this.bar.value = to;
  }

  /** Draws all cells again. */
  refresh(): void {
    this.updateLater();
  }

  protected override update(): void {
    this.measureCell();
    super.update();
    this.showRows(true);
    // A list without a size of its own is as large as its rows.
    const size = `${this.width} ${this.height}`;
    if (this.naturalSize === size) return;
    this.naturalSize = size;
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this.tellSize();
  }

  protected override onScroll(): void {
    this.showRows(false);
  }

  protected override get scrollsAcross(): boolean {
    return this.sideways;
  }

  protected override get scrollsDown(): boolean {
    return !this.sideways;
  }

  protected override get contentWidth(): number {
    return extent(this.sideways ? this.lines : this.perLine, this.cellWidth, this._spaceX);
  }

  protected override get contentHeight(): number {
    return extent(this.sideways ? this.perLine : this.lines, this.cellHeight, this._spaceY);
  }

  protected override measureWidth(): number {
    this.settle();
    const columns = this._repeatX || (this.sideways ? this.lines : this.perLine);
    return extent(columns, this.cellWidth, this._spaceX);
  }

  protected override measureHeight(): number {
    this.settle();
    const lines = this._repeatY || (this.sideways ? this.perLine : this.lines);
    return extent(lines, this.cellHeight, this._spaceY);
  }

  /** The cells have equal sizes and places of their own. */
  override _childChanged(): void {}

  protected override _releaseView(): void {
    for (const cell of this.spare) cell.destroy();
    this.rows.clear();
    super._releaseView();
  }

  private get sideways(): boolean {
    const [across, down] = [this.wish("x"), this.wish("y")];
    return across === down ? this._repeatY === 1 && this._repeatX !== 1 : across > down;
  }

  private get bar() {
    return this.scrollerOf(this.sideways ? "x" : "y");
  }

  /** Rows beside each other, across the way that the list scrolls. */
  private get perLine(): number {
    const repeat = this.sideways ? this._repeatY : this._repeatX;
    if (repeat > 0) return repeat;
    const room = this.sideways ? this._height : this._width;
    const cell = this.sideways ? this.cellHeight : this.cellWidth;
    const space = this.sideways ? this._spaceY : this._spaceX;
    return Number.isNaN(room) || cell + space <= 0 ? 1 : Math.max(1, Math.floor((room + space) / (cell + space)));
  }

  private get lines(): number {
    return Math.ceil(this.data.length / this.perLine);
  }

  /** From one line to the next. */
  private get step(): number {
    return Math.max(1, this.sideways ? this.cellWidth + this._spaceX : this.cellHeight + this._spaceY);
  }

  private measureCell(): void {
    if (this.cellWidth > 0 || this.data.length === 0) return;
    const cell = this.newCell();
    if (!cell) return;
    this.rows.set(0, cell);
    // Rows without a size of their own are as large as what the first one shows.
    if (cell.width === 0 || cell.height === 0) this.fill(0);
    this.cellWidth = cell.displayWidth;
    this.cellHeight = cell.displayHeight;
  }

  private newCell(): Sprite | null {
    try {
      return this.makeCell?.() ?? null;
    } catch (error) {
      console.error("list: making a cell:", this.name, error);
      return null;
    }
  }

  /** Brings the cells in view to life; `all` also fills those that are there already. */
  private showRows(all: boolean): void {
    const { perLine, step } = this;
    const view = this.sideways ? this.width : this.height;
    // One line more than fits, so that the number of cells stays the same wherever the list stands.
    const lines = Math.min(this.lines, Math.ceil(view / step) + 1);
    const line = Math.max(0, Math.min(this.lines - lines, Math.floor(this.bar.value / step)));
    const first = line * perLine;
    if (!all && first === this.first) return;
    this.first = first;
    const end = Math.min(this.data.length, first + lines * perLine);
    const free: Sprite[] = [];
    for (const [index, cell] of this.rows) {
      if (index >= first && index < end) continue;
      this.rows.delete(index);
      free.push(cell);
    }
    for (let index = first; index < end; index++) {
      const old = this.rows.get(index);
      if (old && !all) continue;
      const cell = old ?? free.pop() ?? this.spare.pop() ?? this.newCell();
      if (!cell) break;
      this.rows.set(index, cell);
      this.place(cell, index);
      this.fill(index);
    }
    for (const cell of free) this.spare.push(cell.removeSelf());
    if (this._spaceX < 0 || this._spaceY < 0) for (const cell of this.cells) this.addChild(cell);
  }

  private place(cell: Sprite, index: number): void {
    const line = Math.floor(index / this.perLine);
    const column = index % this.perLine;
    const [x, y] = this.sideways ? [line, column] : [column, line];
    cell.pos(x * (this.cellWidth + this._spaceX), y * (this.cellHeight + this._spaceY));
    if (cell.parent !== this) this.addChild(cell);
  }

  private fill(index: number): void {
    const cell = this.rows.get(index);
    if (!cell) return;
    const row: Row = cell as Sprite & Row;
    try {
      if ("index" in row) row.index = index;
      if ("dataSource" in row) row.dataSource = this.data[index];
      if ("selected" in row) row.selected = index === this._selectedIndex;
      this.renderHandler?.(cell, index);
    } catch (error) {
      console.error("list: drawing row", index, "of", this.name, error);
    }
  }

  private press(info: PointerInfo): void {
    this.pressed = this.indexAt(info);
  }

  private tap(info: PointerInfo): void {
    const index = this.indexAt(info);
    if (index < 0 || index !== this.pressed) return;
    if ((this.rows.get(index) as (Sprite & Row) | undefined)?.selectEnable === false) return;
    this.selectedIndex = index;
    this.selectHandler?.(index);
  }

  private indexAt({ stageX, stageY }: PointerInfo): number {
    for (const [index, cell] of this.rows) {
      const { x, y } = cell.globalToLocal({ x: stageX, y: stageY });
      if (cell.containsPoint(x, y)) return index;
    }
    return -1;
  }
}

function extent(count: number, size: number, space: number): number {
  return count > 0 ? count * (size + space) - space : 0;
}

registerControl("List", List);

declare module "../layout/layout" {
  interface Controls {
    List: List;
  }
}
