/** Something that a grid can place. */
export interface LayoutItem {
  readonly x: number;
  readonly y: number;
  getWidth(): number;
  getHeight(): number;
  setPosX(x: number): void;
  setPosY(y: number): void;
  scale(x: number, y: number): void;
}

/** Places things in rows. Without a number of things for each row all of them stand in one. */
export class Layout {
  protected readonly m_LayoutItem: (LayoutItem | null)[] = [];
  protected m_Width = 0;
  protected m_Height = 0;

  constructor(
    protected m_LineGap = 0,
    protected m_RowGap = 0,
    protected m_LineNum = 0,
    protected m_RowNum = 0,
  ) {}

  get lineGap(): number {
    return this.m_LineGap;
  }

  set lineGap(value: number) {
    this.m_LineGap = value;
  }

  get lineNum(): number {
    return this.m_LineNum;
  }

  set lineNum(value: number) {
    this.m_LineNum = value;
  }

  get rowNum(): number {
    return this.m_RowNum;
  }

  set rowNum(value: number) {
    this.m_RowNum = value;
  }

  /** How many things the grid is meant for. */
  get itemNum(): number {
    return this.m_RowNum * this.m_LineNum;
  }

  addItems(...items: readonly (LayoutItem | null)[]): this {
    this.m_LayoutItem.push(...items);
    return this;
  }

  getWidth(): number {
    return this.m_Width;
  }

  getHeight(): number {
    return this.m_Height;
  }

  updateLayout(): void {
    this.onLayout();
  }

  /** Its size is that at the last thing placed, which may stand in a short row. */
  protected onLayout(): void {
    let [x, y, count] = [0, 0, 0];
    let first: LayoutItem | null = null;
    for (const item of this.m_LayoutItem) {
      if (!item) return;
      this.prepare(item);
      item.setPosX(x);
      item.setPosY(y);
      this.m_Width = x + item.getWidth();
      this.m_Height = y + item.getHeight();
      first ??= item;
      count++;
      if (this.m_LineNum > 0 && count % this.m_LineNum === 0) {
        x = 0;
        y += first.getHeight() + this.m_RowGap;
        first = null;
      } else x += item.getWidth() + this.m_LineGap;
    }
  }

  /** Runs before an item is placed. */
  protected prepare(_item: LayoutItem): void {}
}
