/*
 * Moves a row of item cells to the left at an even pace and reuses them: a cell that has left on
 * the left side goes to the right end and takes the next id. Setting the items builds and fills
 * the row, and a handler called at each frame moves it between the display and undisplay events.
 */
import { timer } from "../../engine/time/Timer";
import { Component } from "../../engine/ui/Component";
import { BaseItem } from "../item/BaseItem";

/** Pixels that the items move in a millisecond. */
const SPEED = 60 / 1000;
const LONGEST_STEP_MS = 100;
const SCALE = 0.8;
const STEP = 112;

/** Items that pass by, over and over, as long as they can be seen. */
export class ItemStrip extends Component {
  private readonly cells: BaseItem[] = [];
  private ids: readonly number[] = [];
  private next = 0;
  private last = 0;

  constructor() {
    super();
    this.on("display", this, this.start);
    this.on("undisplay", this, this.stop);
  }

  set items(ids: readonly number[]) {
    this.ids = ids;
    this.next = 0;
    // One cell more than the width holds covers the gap while the first slides out: 500 pixels
    // give ceil(4.46) + 1 = 6. The width has to be set before the items.
    const count = ids.length > 0 ? Math.ceil(this.width / STEP) + 1 : 0;
    while (this.cells.length < count) this.cells.push(this.addChild(BaseItem.create()));
    for (const [i, cell] of this.cells.entries()) {
      cell.scale(SCALE, SCALE).pos(i * STEP, 0);
      this.fill(cell);
    }
  }

  protected override onResize(): void {
    super.onResize();
    this.scrollRect = { x: 0, y: 0, width: this.width, height: this.height };
  }

  protected override onDestroy(): void {
    this.stop();
    super.onDestroy();
  }

  private start(): void {
    this.last = timer.now;
    timer.eachFrame(this, this.move);
  }

  private stop(): void {
    timer.clear(this, this.move);
  }

  private move(): void {
    const way = Math.min(LONGEST_STEP_MS, timer.now - this.last) * SPEED;
    this.last = timer.now;
    for (const cell of this.cells) {
      cell.x -= way;
      if (cell.x > -STEP) continue;
      // Adding the length of the row, not setting a fixed place, keeps the overshoot and so the
      // even gaps.
      cell.x += this.cells.length * STEP;
      this.fill(cell);
    }
  }

  private fill(cell: BaseItem): void {
    const id = this.ids[this.next++ % this.ids.length];
    cell.dataSource = id ? [id, 0, 0, null] : null;
  }
}
