/*
 * Shows the same number of rows twice, first through a List that gets an array and a cell class,
 * then as real children of a VBox in a Panel. Each `build` hands back the box whose rows are
 * counted and a way to scroll it, so `measure` can run one loop for both. They share the stage,
 * which is emptied after each measurement so that the next doesn't carry its nodes.
 */
import "../../src/engine/platform/node";
import { Stage } from "../../src/engine/stage/Stage";
import { timer } from "../../src/engine/time/Timer";
import { Box } from "../../src/engine/ui/Box";
import { List } from "../../src/engine/ui/List";
import { Panel } from "../../src/engine/ui/Panel";
import { VBox } from "../../src/engine/ui/VBox";

// What one frame of scrolling through 5,000 rows costs, beside a panel that keeps all of them.

const ROWS = 5000;
const FRAMES = 2000;
const PARTS = 8;

class Row extends Box {
  index = -1;

  constructor() {
    super();
    this.size(640, 100);
    for (let i = 0; i < PARTS; i++)
      this.addChild(new Box())
        .pos(i * 80, 10)
        .size(70, 80);
  }
}

function aliveBelow(box: Box): number {
  let count = 0;
  for (let i = 0; i < box.numChildren; i++) if (box.getChildAt(i) instanceof Row) count++;
  return count;
}

function measure(name: string, build: () => { scroll(to: number): void; rows: Box }): void {
  const start = performance.now();
  const { scroll, rows } = build();
  // This tick belongs to building: work put off until the next frame counts there and not in the
  // first scroll.
  timer.advance(16);
  const built = performance.now() - start;
  const frames: number[] = [];
  for (let i = 0; i < FRAMES; i++) {
    const from = performance.now();
    // Moves on by 397 a frame, about four rows, and wraps round once: frame 1259 asks for 499,823
    // and frame 1260 for 220.
    scroll((i * 397) % (ROWS * 100));
    timer.advance(16);
    frames.push(performance.now() - from);
  }
  frames.sort((a, b) => a - b);
  const at = (share: number): string => (frames[Math.floor(FRAMES * share)] ?? 0).toFixed(3);
  console.log(
    `${name}: ${aliveBelow(rows)} rows alive, built in ${built.toFixed(1)} ms, a frame ${at(0.5)} ms, 99 % below ${at(0.99)} ms`,
  );
  Stage.instance.removeChildren();
}

measure("List", () => {
  const list = Stage.instance.addChild(List.create());
  list.cell = Row;
  list.size(640, 900);
  list.array = Array.from({ length: ROWS }, (_, i) => i);
  return { rows: list, scroll: (to) => (list.scrollBar.value = to) };
});

measure("Panel with all rows", () => {
  const panel = Stage.instance.addChild(Panel.create());
  panel.size(640, 900);
  const rows = panel.addChild(VBox.create());
  for (let i = 0; i < ROWS; i++) rows.addChild(Row.create());
  return { rows, scroll: (to) => panel.scrollTo(0, to) };
});
