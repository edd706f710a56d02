/*
 * Tests how CustomList places, fades, scrolls and selects its rows on the shared stage and timer.
 * listOf builds a list of 320 by 200 with a gap of 10, and rows take their height from their data,
 * so the expected positions follow from the numbers given.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { layout } from "../../engine/layout/layout";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { ItemRender } from "../core/ItemRender";
import { CustomList } from "./CustomList";

class Row extends layout(ItemRender<number>, { width: 100, height: 50 }, []) {
  /** The data is the row's height. */
  override setData(value: number | null): void {
    super.setData(value);
    if (value) this.height = value;
  }
}

const listOf = (
  datas: readonly number[],
  set: Partial<CustomList<number>> = {},
  direction = "v",
): CustomList<number> => {
  const list = CustomList.create<CustomList<number>>(direction, 0, 0, 320, 200, Row, 10);
  // The settings must be there before the data, since filling the list already places the rows and
  // starts the fade.
  Object.assign(list, set);
  Stage.instance.addChild(list);
  list.datas = datas;
  return list;
};
const places = (list: CustomList<number>): [x: number, y: number][] => list.items.map(({ x, y }) => [x, y]);

beforeEach(() => Stage.instance.removeChildren());

it("fills line after line, each as thick as its thickest row", () => {
  const list = listOf([50, 80, 50, 50, 50], { hCount: 3, fadeInTween: false });
  // The first line is 80 thick, so the second begins at 80 + 10 = 90; columns are 100 + 10 = 110
  // apart.
  expect(places(list)).toEqual([
    [0, 0],
    [110, 0],
    [220, 0],
    [0, 90],
    [110, 90],
  ]);
  const across = listOf([50, 50, 50], { vCount: 2, startXGap: 7, fadeInTween: false }, "h");
  expect(places(across)).toEqual([
    [7, 0],
    [7, 60],
    [117, 0],
  ]);
});

it("lets the rows in one after the other, once, and only then scrolls to one", () => {
  const list = listOf([50, 50, 50, 50, 50, 50], { hCount: 2 });
  list.scrollToIndex(4);
  timer.advance(40);
  // With two rows on a line the delay is 0 or 50 ms by column, so after 40 ms only the left column
  // shows.
  expect(list.items.map(({ alpha }) => alpha > 0)).toEqual([true, false, true, false, true, false]);
  expect(list.scrollPos).toBe(0);
  timer.advance(400);
  // Three lines are 3 * 50 + 2 * 10 = 170 high, less than the view of 200, so the delayed scroll
  // ends at 0.
  expect([list.scrollPos, list.items.every(({ alpha }) => alpha === 1)]).toEqual([0, true]);
  list.datas = Array(20).fill(50);
  expect(list.items.every(({ alpha }) => alpha === 1)).toBe(true);
  list.scrollToIndex(10);
  // Row 10 opens the sixth line, at 5 * 60 = 300.
  expect(list.scrollPos).toBe(300);
});

it("stays where it is when it is filled again, as far as it can", () => {
  const list = listOf(Array(20).fill(50), { fadeInTween: false });
  list.scrollTo(500);
  list.datas = Array(15).fill(50);
  expect(list.scrollPos).toBe(500);
  list.datas = Array(6).fill(50);
  // Six rows are 350 high, which leaves 350 - 200 = 150 to scroll.
  expect(list.scrollPos).toBe(150);
  list.scroll(1000);
  expect(list.scrollPos).toBe(150);
  list.datas = [50];
  list.scroll(30);
  expect(list.scrollPos).toBe(0);
});

it("selects the row that the player taps, unless it is refused", () => {
  const list = listOf([50, 60, 70], { selectEnable: true, fadeInTween: false });
  const told = vi.fn();
  list.on("select", null, () => told(list.selectedData));
  const [, second, third] = list.items;
  if (second) tap(second);
  list.canSelectHandler = (index) => index !== 2;
  if (third) tap(third);
  expect([list.selectedIndex, list.selectedItem === second, second?.selected]).toEqual([1, true, true]);
  list.selectedIndex = -1;
  // The refused tap raises nothing; clearing the selection does, with null as its data.
  expect([second?.selected, told.mock.calls]).toEqual([false, [[60], [null]]]);
});
