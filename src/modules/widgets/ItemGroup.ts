/*
 * Keeps one choice among rows that its owner has made. Taps on rows and writes to selectedIndex
 * both end in select, which asks canSelectHandler, moves the selected mark and raises the event.
 * Rows come in by setBtns and their data by datas, which needs the rows to be there already.
 */
import { EventDispatcher } from "../../engine/events/EventDispatcher";
import type { ItemRender } from "../core/ItemRender";

const CLICK = "ItemGroupClick";

/** One of several rows is chosen. Raises "change" at each choice, also of the same row. */
export class ItemGroup<T = unknown> extends EventDispatcher {
  items: readonly ItemRender<T>[] = [];
  selectedItem: ItemRender<T> | null = null;
  /** May refuse a row. */
  canSelectHandler: ((index: number) => boolean) | null = null;
  private _datas: readonly T[] = [];
  private _selectedIndex = -1;

  setBtns(...items: readonly ItemRender<T>[]): void {
    // Rows of an earlier call must be let go before the field is overwritten, or they would still
    // choose here.
    this.release();
    this.items = items;
    for (const item of items) {
      item.clickEventType = CLICK;
      item.on(CLICK, this, this.select);
    }
  }

  get datas(): readonly T[] {
    return this._datas;
  }

  set datas(value: readonly T[]) {
    // The choice stays as it is, so selectedData now reads the new data at the old index.
    this._datas = value;
    for (const [i, data] of value.entries()) {
      const item = this.items[i];
      // Data beyond the last row is kept but not shown; rows beyond the last data keep what they
      // had.
      if (!item) break;
      item.index = i;
      item.data = data;
    }
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(index: number) {
    this.select(index);
  }

  get selectedData(): T | null {
    return this._datas[this._selectedIndex] ?? null;
  }

  destroy(): void {
    this.release();
    this.items = [];
    this.selectedItem = null;
    this.canSelectHandler = null;
    this.offAll();
  }

  private release(): void {
    // The arguments must match those of on in setBtns for the listener to be found.
    for (const item of this.items) item.off(CLICK, this, this.select);
  }

  private select(index: number): void {
    // A refusal leaves the old choice and raises nothing, also when the index is set from code.
    if (this.canSelectHandler?.(index) === false) return;
    if (this.selectedItem) this.selectedItem.selected = false;
    this._selectedIndex = index;
    // An index without a row, such as -1, clears the choice and still raises "change".
    this.selectedItem = this.items[index] ?? null;
    if (this.selectedItem) this.selectedItem.selected = true;
    this.event("change");
  }
}
