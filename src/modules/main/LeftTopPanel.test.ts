/*
 * Tests the upper left panel against small made-up tables: folding, places, filtering, sliding and
 * the events for its neighbours. Before each test the tables are loaded and a new panel is opened
 * on map 1001. Time moves only through timer.advance, so a test can look at the panel in the
 * middle of a slide or after it. The tests act through taps, dispatched events and calls on the
 * panel, and read the result from its buttons and from the static state.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { registerFeatures } from "../core/registerFeatures";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import fightTalisman from "../fight_talisman/feature";
import { firstPayFacts } from "../firstPay/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { monthCardFacts } from "../monthCard/facts";
import monthCard from "../monthCard/feature";
import { wenjuanFacts } from "../wenjuan/facts";
import wenjuan from "../wenjuan/feature";
import { LeftTopPanel } from "./LeftTopPanel";
import { judgeIsShow } from "./shownEntries";

const IN_GRID = Array.from({ length: 7 }, (_, i) => 1101 + i);
/**
 * The only grid entry with keepFolded set, hence the only one left while folded.
 */
const KEPT = 1101;
const IN_COLUMN = 201;
const WITHOUT_WINDOW = 301;
const SIDE_BY_SIDE = [10031, 10032];
const [OPEN, CLOSED] = [1, 2];
const [MONTH_CARD, FIRST_PAY_GIFT, SURVEY] = [40, 240, 77000];
let panel: LeftTopPanel;

registerFeatures([monthCard, fightTalisman, wenjuan]);
// WITHOUT_WINDOW is left out on purpose: an entry with no registered window must not show. The
// loaders give empty modules, as no test opens a window.
WindowConfig.register(
  [...IN_GRID, IN_COLUMN, MONTH_CARD, FIRST_PAY_GIFT, SURVEY].map(
    (id): WindowRow => [id, PANEL, () => Promise.resolve({}), null, 0, id],
  ),
);

beforeEach(async () => {
  await useTables({
    scene: [{ id: 1001 }, { id: 1002, type: 1 }, ...SIDE_BY_SIDE.map((id) => ({ id }))],
    scene_group: SIDE_BY_SIDE.map((mapId) => ({ mapId, groupId: 3 })),
    action_open: [
      ...IN_GRID.map((id) => ({ id, name: `${id}`, place: 1, keepFolded: id === KEPT ? 1 : 0 })),
      { id: IN_COLUMN, place: -1 },
      { id: WITHOUT_WINDOW, place: 1 },
      ...[MONTH_CARD, FIRST_PAY_GIFT, SURVEY].map((id) => ({ id })),
    ],
  });
  SceneModel.instance.setEnterSceneInfo([1001, 0, 0, 1, 0, 0]);
  // Clears away the panel of the test before.
  Stage.instance.removeChildren();
  panel = LeftTopPanel.create();
  panel.setOpenParamInterface(1001);
  Stage.instance.addChild(panel);
  // Outlasts the 100 ms moves of the entries and reaches the 500 ms timer of the tip.
  timer.advance(500);
});

/**
 * Having a button isn't enough, as entries that were taken in keep theirs but leave the stage.
 */
const shown = (): number[] =>
  [...IN_GRID, IN_COLUMN, WITHOUT_WINDOW].filter((id) => panel.getBtn(id)?.displayedInStage);
const placeOf = (id: number) => [panel.getBtn(id)?.x, panel.getBtn(id)?.y];

it("shows few entries until the player unfolds them, and none that leads nowhere", () => {
  expect([shown(), panel.unfoldBtn.visible]).toEqual([[KEPT], true]);
  tap(panel.unfoldBtn);
  timer.advance(500);
  expect(shown()).toEqual([...IN_GRID, IN_COLUMN]);
  // Five entries fill a row: 1105 is the fifth at x 465, and 1106 starts the second row at x 125,
  // 85 lower. The column entry stands to the left of that row.
  expect([placeOf(1105), placeOf(1106), placeOf(IN_COLUMN)]).toEqual([
    [465, 170],
    [125, 255],
    [15, 255],
  ]);
  expect(LeftTopPanel.lineNum).toBe(2);
});

it("takes entries away while their features have nothing to offer", () => {
  const offered = (): boolean[] => [MONTH_CARD, FIRST_PAY_GIFT, SURVEY].map(judgeIsShow);
  const firstPay = vi.spyOn(firstPayFacts, "giveState").mockReturnValue(-1);
  // The gift is offered at state -1 and gone at 0, the month card goes once it is owned, and the
  // survey needs hasWenjuan.
  expect(offered()).toEqual([true, true, false]);
  firstPay.mockReturnValue(0);
  vi.spyOn(monthCardFacts, "isOwned").mockReturnValue(true);
  vi.spyOn(wenjuanFacts, "hasWenjuan").mockReturnValue(true);
  expect(offered()).toEqual([false, false, true]);
});

it("tells its neighbours when functions that open or close change its rows", () => {
  const heard = vi.fn();
  GlobalData.dispatcher.on("ACTION_LEFTTOP_SHOW_ALL_BTN", null, heard);
  // Closing the only entry shown while folded leaves 0 rows, and opening it gives 1 again. The
  // payment event after that changes neither value, so no third call is expected.
  for (const state of [CLOSED, OPEN]) FuncOpenModel.instance.setActionOpen(KEPT, state);
  GlobalData.dispatcher.event("FIRST_PAY_UPDATE");
  expect(heard.mock.calls).toEqual([
    [true, 0],
    [true, 1],
  ]);
});

it("stays when it is opened again while it leaves", () => {
  panel.close();
  // Stops in the middle of the slide out, before the panel has closed.
  timer.advance(100);
  panel.setOpenParamInterface(1001);
  timer.advance(1000);
  expect([panel.displayedInStage, panel.left]).toEqual([true, 0]);
  // A panel that was brought back must still be able to leave.
  panel.close();
  timer.advance(1000);
  expect(panel.displayedInStage).toBe(false);
});

it("makes room in a gate and comes back as the player left it", () => {
  tap(panel.unfoldBtn);
  // Map 1002 has type 1, which folds the panel whatever the player chose before.
  GlobalData.dispatcher.event("SCENE_ENTER", 1002);
  timer.advance(500);
  expect([LeftTopPanel.isShowAll, shown()]).toEqual([false, [KEPT]]);
  GlobalData.dispatcher.event("SCENE_ENTER", 1001);
  timer.advance(500);
  // The seven grid entries and the one in the column.
  expect([LeftTopPanel.isShowAll, shown().length]).toEqual([true, IN_GRID.length + 1]);
});

it("comes in anew on every map but on the next one of a group", () => {
  const heard = vi.fn();
  GlobalData.dispatcher.on("ACTION_LEFTTOP_SHOW_ALL_BTN", null, heard);
  const comesIn = SIDE_BY_SIDE.map((mapId) => {
    GlobalData.dispatcher.event("SCENE_ENTER", mapId);
    // Read before time moves on: a panel that comes in anew starts beyond the left edge.
    const isAway = Number(panel.left) < 0;
    timer.advance(500);
    return isAway;
  });
  // Both maps belong to group 3, so the second brings neither a slide nor another event.
  expect([comesIn, heard.mock.calls.length]).toEqual([[true, false], 1]);
});
