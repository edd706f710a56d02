/*
 * Puts a `ClassList` on the stage, taps its rows and reads the result from the names of the cells,
 * so that opening and closing are tested by what shows.
 */
import { expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { Stage } from "../../engine/stage/Stage";
import { ClassList, type TopClass } from "./ClassList";
import { ClassRow } from "./ClassRow";

const classes: TopClass[] = [
  {
    id: 11,
    name: "一阶",
    subs: [
      { id: 1, name: "蓝装" },
      { id: 2, name: "紫装", hasDot: true },
      { id: 3, name: "橙装", isGray: true },
    ],
  },
  { id: 12, name: "二阶", subs: [{ id: 1, name: "蓝装" }] },
];

it("opens one class at a time, and refuses what is still closed", () => {
  const list = ClassList.create();
  list.size(180, 600);
  Stage.instance.addChild(list);
  const [chosen, refused] = [vi.fn(), vi.fn()];
  Object.assign(list, { chosen, refused });
  list.setClasses(classes);
  const names = (): string[] => list.cells.map((row) => (row instanceof ClassRow ? row.dataText.text : ""));
  const tapRow = (index: number): void => tap(list.cells[index] as ClassRow);
  expect(names()).toEqual(["一阶", "二阶"]);
  tapRow(0);
  expect([names(), chosen.mock.lastCall]).toEqual([
    ["一阶", "蓝装", "紫装", "橙装", "二阶"],
    [11, 1],
  ]);
  // Row 3 is the grey 橙装: the tap goes to `refused` with [11, 3] and the chosen sub class stays 1.
  tapRow(3);
  expect([refused.mock.lastCall, list.subClass]).toEqual([[11, 3], 1]);
  tapRow(2);
  list.setClasses([...classes]);
  expect([chosen.mock.lastCall, list.topClass, list.subClass]).toEqual([[11, 2], 11, 2]);
  // With class 11 open its three subs push 二阶 down to index 4. Opening it closes 11, so from here
  // on it is row 1.
  tapRow(4);
  expect([names(), chosen.mock.lastCall]).toEqual([
    ["一阶", "二阶", "蓝装"],
    [12, 1],
  ]);
  tapRow(1);
  expect([names(), list.topClass, list.subClass]).toEqual([["一阶", "二阶"], 12, 1]);
  tapRow(1);
  // Closing and reopening aren't choices: the three calls come from the taps on rows 0, 2 and 4.
  expect([names(), chosen.mock.calls.length]).toEqual([["一阶", "二阶", "蓝装"], 3]);
});
