/*
 * Shows records in a centred grid of at most five columns and sizes itself to fit. setData turns
 * its input into records, hides the part when there are none, and otherwise fills the list and
 * calls updatHeight. The list then calls showCell for its cells, which read from the same records,
 * so these must be set before the list gets its array.
 */
import type { Sprite } from "../../../engine/display/Sprite";
import { getItemRewardList } from "../../item/ItemUtil";
import type { ItemRecord } from "../../player/messages";
import { TipCompItemListUI, type TipItemCell } from "../ui/TipCompItemListUI";
import { GAP } from "./TipPart";

const SLOT = 100;
const MOST_COLUMNS = 5;
const MARKED = 999;

/**
 * A record starts with a numeric id and a list starts with a record, so the first entry tells them
 * apart.
 */
const isList = (value: ItemRecord | readonly ItemRecord[]): value is readonly ItemRecord[] => Array.isArray(value[0]);

/** A grid of items, or of what is inside one item. */
export class TipCompitemList extends TipCompItemListUI {
  private records: readonly ItemRecord[] = [];

  protected override initialize(): void {
    super.initialize();
    this.list.renderHandler = (cell: Sprite, index) => this.showCell(cell as TipItemCell, index);
  }

  override setData(value: ItemRecord | readonly ItemRecord[] | null): void {
    super.setData(value);
    if (!value) this.records = [];
    else if (isList(value)) this.records = value;
    else this.records = getItemRewardList(value[0]).map(([id, count]) => [id, count, 0, null]);
    this.visible = this.records.length > 0;
    if (!this.visible) return;
    this.list.array = this.records;
    this.updatHeight();
  }

  /**
   * Gaps lie only between cells: 7 records give 5 columns and 2 rows, so with spaces of 12 the
   * grid is 5*100 + 4*12 = 548 wide and 2*100 + 12 = 212 high. It needs at least one record, or
   * the width would turn negative.
   */
  updatHeight(): void {
    const columns = Math.min(MOST_COLUMNS, this.records.length);
    const rows = Math.ceil(this.records.length / MOST_COLUMNS);
    const { spaceX, spaceY } = this.list;
    this.list.repeatX = columns;
    this.list.size(columns * SLOT + (columns - 1) * spaceX, rows * SLOT + (rows - 1) * spaceY);
    this.list.x = Math.round((this.width - this.list.width) / 2);
    this.height = this.list.height + GAP;
  }

  private showCell(cell: TipItemCell, index: number): void {
    const record = this.records[index] ?? null;
    cell.item.dataSource = record;
    cell.img.visible = record?.[2] === MARKED;
  }
}
