/*
 * Puts lists on the shared stage and drives them with simulated pointer events and a clock moved
 * by `timer.advance`. `listOf` builds and settles a list, `drag` or `tap` touches it, and the
 * tests then compare its scroll position and living cells. The stage and its pointers outlive a
 * test, so a press has to be lifted before the next one begins.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { Sprite } from "../display/Sprite";
import { layout } from "../layout/layout";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { Box, View } from "./Box";
import { List } from "./List";
import { Panel } from "./Panel";

const stage = Stage.instance;
const pointers = stage.pointers;

/**
 * `List.fill` sets a property only if the cell already has it, so both fields need a starting
 * value. The fixed size spares the list from drawing a row just to measure it.
 */
class Row extends Box {
  index = -1;
  selected = false;
  constructor() {
    super();
    this.size(400, 100);
  }
}

/**
 * Each element equals its index, so a cell's `dataSource` tells which row it shows. `set` runs
 * before the first update, which therefore already sees its settings.
 */
function listOf(count: number, set: (list: List) => void = () => {}): List {
  const list = List.create();
  list.cell = Row;
  list.size(400, 600);
  list.selectEnable = true;
  list.array = Array.from({ length: count }, (_, i) => i);
  set(list);
  stage.addChild(list);
  timer.advance(16);
  return list;
}

/** Moves a finger by some pixels in every frame. */
function drag(x: number, y: number, byX: number, byY: number, frames: number, frame = 16): void {
  // The finger stays down at the end, so that a test can read the position before it calls
  // `pointers.up`. Time passes before each move, which gives the drag a steady speed.
  pointers.down(x, y);
  for (let i = 1; i <= frames; i++) {
    timer.advance(frame, frame);
    pointers.move(x + byX * i, y + byY * i);
  }
}

const tap = (x: number, y: number): void => {
  pointers.down(x, y);
  pointers.up(x, y);
};

beforeEach(() => stage.removeChildren());
// Gives `console.error` back after the test that silences it.
afterEach(() => vi.restoreAllMocks());

describe("scrolling under a finger", () => {
  it("follows the finger, runs on when thrown and keeps only the rows in view", () => {
    const list = listOf(5000);
    drag(200, 500, 0, -10, 10);
    // The finger went 100 pixels and the list 95; the drags further down also end 5 short.
    expect(list.scrollBar.value).toBe(95);
    pointers.up(200, 400);
    timer.advance(3000);
    const rest = list.scrollBar.value;
    expect(rest).toBeGreaterThan(250);
    timer.advance(500);
    expect(list.scrollBar.value).toBe(rest);
    list.scrollTo(4000);
    const cells = list.cells as Row[];
    // Six rows of 100 fill the 600 pixels and one more is kept, hence 7. Cells that are not needed
    // leave the list, so `numChildren` agrees.
    expect([cells.length, list.numChildren, cells[0]?.index, cells[0]?.dataSource, cells[0]?.y]).toEqual([
      7, 7, 4000, 4000, 400000,
    ]);
  });

  it("comes to rest at the same place at any frame rate", () => {
    const rests = [8, 16, 33].map((frame) => {
      const list = listOf(500);
      drag(200, 500, 0, -frame, 4, frame);
      pointers.up(200, 500 - 4 * frame);
      timer.advance(3000, frame);
      // The finger moves one pixel per millisecond at each rate but covers 32, 64 or 132 pixels,
      // so its own way is taken off and the run after the release is compared.
      return list.scrollBar.value - 4 * frame;
    });
    expect(Math.max(...rests) - Math.min(...rests)).toBeLessThan(2);
  });

  it("is thrown by a flick that a busy page hears of at once", () => {
    const list = listOf(500);
    const moments = [
      (): void => pointers.down(200, 500),
      (): void => pointers.move(200, 400),
      (): void => pointers.up(200, 400),
    ];
    for (const [i, tell] of moments.entries()) {
      // All three events arrive in one go, yet their times lie 40 ms apart. The speed has to come
      // from these times, as the clock stands still between the calls.
      pointers.time = timer.now - 500 + i * 40;
      tell();
    }
    pointers.time = null;
    timer.advance(3000);
    expect(list.scrollBar.value).toBeGreaterThan(500);
  });

  it("can be pulled over its end by no more than the elastic distance and comes back in time", () => {
    const list = listOf(50);
    drag(200, 100, 0, 100, 4);
    // A pull of 400 pixels moves the list by less than 50.
    expect(list.scrollBar.value).toBeLessThan(-35);
    expect(list.scrollBar.value).toBeGreaterThan(-50);
    pointers.up(200, 500);
    timer.advance(210);
    expect(list.scrollBar.value).toBe(0);
    list.scrollBar.elasticDistance = 0;
    drag(200, 100, 0, 100, 4);
    expect(list.scrollBar.value).toBe(0);
    pointers.up(200, 500);
  });

  it("bounces softly when a throw reaches the end", () => {
    const list = listOf(10);
    drag(200, 500, 0, -40, 4);
    pointers.up(200, 340);
    const seen: number[] = [];
    for (let i = 0; i < 80; i++) {
      timer.advance(16);
      seen.push(list.scrollBar.value);
    }
    // Ten rows leave a range of 1000 - 600 = 400. The throw must pass it visibly, by 50 at most,
    // and end exactly on it.
    expect(Math.max(...seen)).toBeGreaterThan(410);
    expect(Math.max(...seen)).toBeLessThanOrEqual(450);
    expect(seen.at(-1)).toBe(400);
  });

  it("gives the inner of two scrollers its own axis, and the outer one what is left", () => {
    const panel = Panel.create();
    panel.size(400, 600);
    const strip = listOf(20, (list) => {
      // An empty skin still counts as a wish for a horizontal bar, so the strip scrolls sideways
      // without showing one.
      list.hScrollBarSkin = "";
      list.size(400, 100);
    });
    const tall = new Box();
    tall.size(400, 2000);
    panel.addChildren(tall, strip);
    stage.addChild(panel);
    timer.advance(16);
    const places = (): number[] => [strip.scrollBar.value, panel.vScrollBar.value];
    drag(300, 50, -20, -5, 5);
    pointers.up(200, 25);
    // Fixes the strip's position after the release; the checks below find it still at 95, so it
    // must not run on.
    strip.scrollBar.value = 95;
    expect(places()).toEqual([95, 0]);
    drag(300, 50, 3, -9, 5);
    // This drag is mostly vertical, so the panel takes it: 45 pixels of finger, 40 of scrolling.
    expect(places()).toEqual([95, 40]);
    pointers.up(315, 5);
    panel.scrollTo();
    pointers.wheel(300, 50, 120);
    timer.advance(200);
    expect(places()).toEqual([95, 120]);
  });
});

describe("choosing rows", () => {
  it("takes a tap, also on the chosen row, but no drag and no press that stops a running list", () => {
    const list = listOf(100);
    const chosen: number[] = [];
    const heard = vi.fn();
    list.selectHandler = (index) => chosen.push(index);
    // Cells are reused, so these listeners stay on them while the rows they show change.
    for (const cell of list.cells) cell.on("mousedown", null, heard);
    tap(200, 250);
    tap(200, 250);
    expect([chosen, list.selectedIndex, (list.getCell(2) as Row).selected, list.getCell(50)]).toEqual([
      [2, 2],
      2,
      true,
      null,
    ]);
    drag(200, 500, 0, -30, 4);
    pointers.up(200, 380);
    timer.advance(32);
    heard.mockClear();
    const running = list.scrollBar.value;
    tap(200, 250);
    timer.advance(200);
    // While the list moves, `_hit` answers with the list itself, so no cell hears the press. The
    // tap only stops it, and the position holds for the next 200 ms.
    expect([chosen.length, heard.mock.calls.length, list.scrollBar.value]).toEqual([2, 0, running]);
    tap(200, 250);
    expect([chosen.length, heard.mock.calls.length]).toEqual([3, 1]);
  });
});

describe("rows", () => {
  it("come from a template of the layout and are drawn by the handler; one that throws doesn't hide the others", () => {
    class SampleUI extends layout(View, {}, [
      {
        type: "List",
        var: "list",
        repeatX: 3,
        spaceX: 10,
        spaceY: 20,
        child: [{ type: "Box", name: "render", width: 90, height: 80, child: [{ type: "Box", name: "icon" }] }],
      },
    ]) {}
    const { list } = SampleUI.create();
    const log = vi.spyOn(console, "error").mockImplementation(() => {});
    list.renderHandler = (cell: Box, index) => {
      if (index === 1) throw new Error("broken");
      (cell.getChildByName("icon") as Sprite).x = index;
    };
    list.array = ["a", "b", "c", "d"];
    // Reading the width runs the waiting update, so no frame is needed. Three columns give 3 * 100
    // - 10 = 290, and four elements fill two lines: 2 * 100 - 20 = 180.
    expect([list.width, list.height, list.numChildren]).toEqual([290, 180, 4]);
    const last = list.getCell(3) as Box;
    expect([last.y, (last.getChildByName("icon") as Sprite).x]).toEqual([100, 3]);
    expect(log).toHaveBeenCalledOnce();
    list.array = ["a"];
    expect([list.height, list.numChildren]).toEqual([80, 1]);
  });

  it("keep the place of the list when data comes, as far as it reaches", () => {
    const list = listOf(50);
    list.scrollTo(20);
    list.array = list.array.slice(0, 40);
    expect([list.startIndex, list.scrollBar.value]).toEqual([20, 2000]);
    list.array = list.array.slice(0, 10);
    expect(list.getCell(9)).not.toBeNull();
    // Ten rows reach only to 1000 - 600 = 400, so the old 2000 is cut to that and the last row is
    // in view.
    expect(list.scrollBar.value).toBe(400);
  });
});
