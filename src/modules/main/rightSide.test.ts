/*
 * Puts the right lower panel on a stage and checks which icons and activities it shows for given
 * states, then checks the rhythm of TimedTip by itself. The function states live in a map that the
 * spies read when called, so a test fills the map first and then dispatches its event.
 */
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { ActivityFuncItem } from "./ActivityFuncItem";
import { ActivityIconItem } from "./ActivityIconItem";
import { RightBottomPanel } from "./RightBottomPanel";
import { TimedTip } from "./TimedTip";

const [CLOSED, OPEN] = [2, 1];
const [COMING, RUNNING] = [1, 2];
const states = new Map<number, number>();

beforeEach(async () => {
  states.clear();
  // The stage is shared by the tests, so what an earlier one left there has to go first.
  Stage.instance.removeChildren();
  // The id follows from the scene type: 41 gives function 7041, which the expectations name.
  const activity_all = [40, 41, 50, 51, 52].map((sceneType) => ({ id: 7000 + sceneType, sceneType }));
  await useTables({ activity_all, action_open: activity_all.map(({ id }) => ({ id })) });
  const functions = FuncOpenModel.instance;
  vi.spyOn(functions, "getFuncStateById").mockImplementation((id) => states.get(id) ?? CLOSED);
  // The activities' functions, 7040 to 7052, are open by their range, although getFuncStateById
  // answers CLOSED for them.
  vi.spyOn(functions, "getFuncIsOpen").mockImplementation((id) => states.get(id) === OPEN || (id > 7000 && id < 7100));
});
afterAll(() => useTables({}));

/**
 * Gives funcId and x of the visible children of one class, in the order of the children; others
 * add an empty list, which flatMap drops.
 */
function shown(view: RightBottomPanel, Kind: typeof ActivityIconItem | typeof ActivityFuncItem): [number, number][] {
  const children = Array.from({ length: view.numChildren }, (_, i) => view.getChildAt(i));
  return children.flatMap((child): [number, number][] =>
    child instanceof Kind && child.visible ? [[child.funcId, child.x]] : [],
  );
}

it.each([
  ["the first that is open", [455, 90130], [455]],
  ["one under another name", [90090], [90070]],
  ["none that has ended", [81000, 90130], [90130], 81010],
  ["a second one beside it", [455, 82000], [455, 82000]],
])("shows in the row of attacks %s", (_, open, expected, notOver = 0) => {
  // Without a fourth value notOver is 0 and both stay open; the third case closes 81010, and 81000
  // is then missing although it is open itself.
  for (const id of [81010, 81110]) states.set(id, id === notOver ? CLOSED : OPEN);
  for (const id of open) states.set(id, OPEN);
  const view = Stage.instance.addChild(RightBottomPanel.create());
  GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[]]);
  expect(shown(view, ActivityIconItem).map(([id]) => id)).toEqual(expected);
});

// In the first case 50 leads the list but yields to two running ones. In the second 40 is dropped
// because 41 runs, so 50 gets the second place.
it.each([
  [
    "running ones first",
    [
      [50, COMING],
      [51, RUNNING],
      [52, RUNNING],
    ],
    [7051, 7052],
  ],
  [
    "nothing of an event that runs already",
    [
      [40, COMING],
      [41, RUNNING],
      [50, COMING],
    ],
    [7041, 7050],
  ],
])("shows two activities: %s", (_, list, expected) => {
  const view = Stage.instance.addChild(RightBottomPanel.create());
  DungeonModel.instance.sceneStates = list.map(([type = 0, state = 0]) => [type, 0, state, 0]);
  GlobalData.dispatcher.event("DUNGEON_SCENE_STATE_UPDATE");
  // The places are -90 and -180: the row grows to the left.
  expect(shown(view, ActivityFuncItem)).toEqual(expected.map((id, i) => [id, -90 * (i + 1)]));
});

it("shows a tip for a moment, and again after its interval", () => {
  const box = new Sprite();
  let now = 100_000;
  vi.spyOn(GlobalData, "serverTime", "get").mockImplementation(() => now);
  // Moves the faked clock by ms but the timer by one second, whatever ms is.
  const wait = (ms: number): boolean => {
    now += ms;
    timer.advance(1000);
    return box.visible;
  };
  const mayShow = vi.fn(() => true);
  const tip = new TimedTip(box, 5000, 60_000, mayShow);
  tip.start();
  // Since the start 0 and 4 s pass with the tip shown; at 6 s its 5 s are over, at 56 s it still
  // waits, and at 61 s the interval of 60 s has passed. The elements are evaluated in order, which
  // this relies on.
  expect([box.visible, wait(4000), wait(2000), wait(50_000), wait(5000)]).toEqual([true, true, false, false, true]);
  // The tip is visible at this point, so startNow has to hide it when mayShow refuses.
  mayShow.mockReturnValue(false);
  tip.startNow();
  expect(box.visible).toBe(false);
  tip.stop();
});
