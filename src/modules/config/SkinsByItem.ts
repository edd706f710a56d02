/** Answers which appearance an item belongs to, for every accessor of appearances that items activate. */
export abstract class SkinsByItem<Row> {
  /** The row that speaks for each appearance. */
  protected abstract readonly skins: ReadonlyMap<number, Row>;

  protected abstract itemOf(row: Row): number | undefined;

  protected abstract qualityOf(row: Row): number;

  haveItem(itemId: number): boolean {
    return this.find(itemId) !== undefined;
  }

  /** The appearance that an item activates. */
  getItemIdBayShowId(itemId: number): number | null {
    return this.find(itemId)?.[0] ?? null;
  }

  /** The quality of the appearance that an item activates. */
  getpingZhiBayShowId(itemId: number): number | null {
    const found = this.find(itemId);
    return found ? this.qualityOf(found[1]) : null;
  }

  private find(itemId: number): [id: number, row: Row] | undefined {
    return [...this.skins].find(([id, row]) => id !== 0 && this.itemOf(row) === itemId);
  }
}
