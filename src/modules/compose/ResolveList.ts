/*
 * Keeps a multiple choice in the selected flags of the rows themselves, so there is no separate
 * list to keep in step. The bulk methods change those flags without firing select.
 */
import { getItemQualityById } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";

const RARE_FROM = 4;

/** Any number of its rows can be chosen: a tap turns one over. */
export class ResolveList extends CustomList<ItemRecord> {
  private get rows() {
    // Only rows that have a parent count here.
    return this.items.filter(({ parent }) => parent !== null);
  }

  override setSelectedIndex(index: number, fire = true): void {
    const row = this.items[index];
    // The same index twice restores the first state.
    if (row) row.selected = !row.selected;
    if (fire) this.event("select");
  }

  get selectedDatas(): ItemRecord[] {
    return this.rows.flatMap(({ selected, data }) => (selected && data ? [data] : []));
  }

  allSelectedDatas(): void {
    for (const row of this.rows) row.selected = true;
  }

  clearSelectedDatas(): void {
    for (const row of this.rows) row.selected = false;
  }

  getAllItemNum(): number {
    // Adds up amounts, so stacks of 5 and 2 give 7.
    return this.rows.reduce((sum, { data }) => sum + (data?.[1] ?? 0), 0);
  }

  /** False before there has been anything to show. */
  checkAllSelect(): boolean {
    return this.items.length > 0 && this.rows.every(({ selected }) => selected);
  }

  qualitySelectedDatas(): void {
    this.mark(true);
  }

  qualityUnSelectedDatas(): void {
    this.mark(false);
  }

  private mark(on: boolean): void {
    // Rows of quality 4 and above keep their state.
    for (const row of this.rows) if (row.data && getItemQualityById(row.data[0]) < RARE_FROM) row.selected = on;
  }
}
