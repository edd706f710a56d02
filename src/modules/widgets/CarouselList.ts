import type { Make } from "../../engine/layout/blueprint";
import { timer } from "../../engine/time/Timer";
import { Component } from "../../engine/ui/Component";
import type { ItemRender } from "../core/ItemRender";
import { createRow } from "./createRow";

const VERTICAL = 1;
/** Speeds are pixels for each frame of a sixtieth of a second. */
const FRAME_MS = 1000 / 60;

/** A list that scrolls by itself without end. Data that fits stands still. */
export class CarouselList<T = unknown> extends Component {
  /** 1 downwards, 2 to the right. */
  scrollDir = VERTICAL;
  space = 0;
  /** Rows in view. */
  count = 1;
  /** Negative: the other way round. */
  moveSpeed = 1;
  private readonly content = new Component();
  private itemRender: Make<ItemRender<T>> | null = null;
  private readonly rows: ItemRender<T>[] = [];
  private _datas: readonly T[] = [];
  /** The way that the content has gone. */
  private moved = 0;

  constructor() {
    super();
    this.addChild(this.content);
    this.on("display", this, this.start);
    this.on("undisplay", this, this.stop);
  }

  setItemRender(itemRender: Make<ItemRender<T>>): void {
    this.itemRender = itemRender;
  }

  get datas(): readonly T[] {
    return this._datas;
  }

  set datas(value: readonly T[]) {
    this._datas = value;
    this.moved = 0;
    // One row more than fits: it comes in while the first one goes out.
    const needed = value.length > this.count ? this.count + 1 : value.length;
    while (this.rows.length < needed) this.addRow();
    for (const row of this.rows.splice(needed)) row.destroy();
    for (const row of this.rows) row.index = -1;
    const [row] = this.rows;
    if (row) {
      const length = this.step * this.count - this.space;
      if (this.scrollDir === VERTICAL) this.size(row.width, length);
      else this.size(length, row.height);
    }
    this.content.scrollRect = { x: 0, y: 0, width: this.width, height: this.height };
    this.place();
    this.start();
  }

  protected override onDestroy(): void {
    this.stop();
    super.onDestroy();
  }

  /** From one row to the next. */
  private get step(): number {
    const [row] = this.rows;
    return row ? (this.scrollDir === VERTICAL ? row.height : row.width) + this.space : 0;
  }

  private addRow(): void {
    if (!this.itemRender) throw new Error("CarouselList: there is no class for its rows");
    this.rows.push(this.content.addChild(createRow(this.itemRender)));
  }

  private start(): void {
    if (this.displayedInStage && this._datas.length > this.count) timer.eachFrame(this, this.move);
    else this.stop();
  }

  private stop(): void {
    timer.clear(this, this.move);
  }

  private move(): void {
    this.moved += (this.moveSpeed * timer.delta) / FRAME_MS;
    this.place();
  }

  /** Each row shows the data that has come to its place; it is filled only when that is another one. */
  private place(): void {
    const { step, rows } = this;
    const total = this._datas.length;
    if (total === 0) return;
    const first = Math.floor(this.moved / step);
    for (const i of rows.keys()) {
      const place = first + i;
      const row = rows[modulo(place, rows.length)];
      const index = modulo(place, total);
      const data = this._datas[index];
      if (!row || data === undefined) continue;
      if (row.index !== index) {
        row.index = index;
        row.data = data;
      }
      const at = place * step - this.moved;
      if (this.scrollDir === VERTICAL) row.y = at;
      else row.x = at;
    }
  }
}

const modulo = (value: number, by: number): number => ((value % by) + by) % by;
