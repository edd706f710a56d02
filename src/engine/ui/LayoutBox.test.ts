/*
 * Checks how stacked boxes settle inside a scrolling panel: a size that is asked for is right at
 * once, while later changes wait for `timer.advance` before the resize event goes out.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { Box } from "./Box";
import { HBox } from "./HBox";
import { Panel } from "./Panel";
import { VBox } from "./VBox";

const sized = (width: number, height: number): Box => {
  const box = new Box();
  box.size(width, height);
  return box;
};

beforeEach(() => Stage.instance.removeChildren());

it("stacks visible children, follows their changes once a frame and tells its size at once", () => {
  const panel = Panel.create();
  panel.size(300, 200);
  const column = panel.addChild(VBox.create());
  const row = HBox.create();
  const resized = vi.fn();
  column.space = 10;
  column.align = "center";
  column.centerX = 0;
  column.on("resize", null, resized);
  row.space = 5;
  row.align = "middle";
  const [a, b, c] = [sized(50, 20), sized(30, 40), sized(200, 300)];
  row.addChildren(a, b);
  column.addChildren(row, c);
  Stage.instance.addChild(panel);

  // Reading the height settles the column: 40 + 10 + 300 = 350, of which 150 lie outside the
  // panel's 200. The row is 50 + 5 + 30 = 85 wide, so centring it in 200 gives 57.5, expected as
  // 58.
  expect([column.height, panel.vScrollBar.max, b.x, a.y, row.x, c.y, column.x]).toEqual([350, 150, 55, 10, 58, 50, 50]);
  resized.mockClear();
  b.height = 100;
  a.visible = false;
  c.height += 40;
  expect(resized).not.toHaveBeenCalled();
  timer.advance(16);
  // The row is now 100 high, so `c` starts at 110 and the range is 110 + 340 - 200 = 250.
  expect([resized.mock.calls.length, b.x, c.y, panel.vScrollBar.max]).toEqual([1, 0, 110, 250]);
});

it("keeps a range that was set by hand until the content changes", () => {
  const panel = Panel.create();
  panel.size(300, 200);
  const text = panel.addChild(sized(300, 100));
  panel.vScrollBar.max = 500;
  timer.advance(32);
  panel.scrollTo(0, 900);
  expect(panel.vScrollBar.value).toBe(500);
  text.height = 260;
  // The new content replaces the 500 by 260 - 200 = 60 and pulls the position back with it.
  expect([panel.vScrollBar.max, panel.vScrollBar.value]).toEqual([60, 60]);
});
