/*
 * Checks how rankings reach the model and how their end is announced in window 736. A GameLine
 * speaks for the server: end() reports rankings as ended, rank() delivers the rows of one, and
 * told() lists the windows opened since. Every test starts with a cleared model, an empty storage
 * and a player of sufficient level.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import type { RankRow } from "../rankingList/messages";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouModel } from "./ActivityCizhouModel";
import { ActivityCizhouRankCtl } from "./ActivityCizhouRankCtl";
import * as messages from "./messages";

const [FIRST, SECOND, SILENT] = [71, 72, 73];
const END = 5000;
const GATE = 3101;
/**
 * Only id, place and value differ from filler here: the place is the fifth element, and 90, the
 * value, the sixth.
 */
const row = (id: number, place: number): RankRow => [id, 1, "霁月", 0, place, 90, 0, 0, 0, 0];
const open = vi.spyOn(WindowManager.instance, "open");
let line: GameLine;

beforeEach(async () => {
  await useTables({
    rank_type: [
      { id: FIRST, lastRank: 1 },
      { id: SECOND, lastRank: 1 },
      { id: SILENT, lastRank: 0 },
    ],
  });
  // A new map for each test, so that an end noted as told in one does not silence the next.
  const kept = new Map<string, string>();
  vi.spyOn(deviceStorage, "get").mockImplementation((key) => kept.get(key) ?? null);
  vi.spyOn(deviceStorage, "set").mockImplementation((key, value) => void kept.set(key, value));
  // Model and controller are single instances and would carry rankings over from the test before;
  // the controller is set up again after the login.
  ModulesUtil.clearInstance(ActivityCizhouModel);
  ActivityCizhouRankCtl.instance.dispose();
  open.mockReset().mockReturnValue(undefined);
  PlayerModel.instance.bornLev = 100;
  vi.spyOn(PlayerModel.instance, "level", "get").mockReturnValue(100);
  line = new GameLine();
  line.logIn();
  ActivityCizhouCtl.instance.setup();
  ActivityCizhouRankCtl.instance.setup();
});

const end = (...types: readonly number[]): void =>
  line.say(messages.endedRanks, [types.map((type) => [type, END, [], 0, 0] as const)]);
const rank = (type: number, rows = [row(7, 1)]): void => line.say(messages.crossRank, [[type, rows], 40]);
/**
 * Reduces each call to the window's id and the first element of its parameter, the type of the
 * ranking.
 */
const told = (): unknown[] => open.mock.calls.map(([id, param]) => [id, (param as [number])[0]]);
/**
 * As open is mocked, nobody closes the window; the callback in the second element of its parameter
 * is run by hand to let the next one come.
 */
const closeLast = (): void => {
  const [, closed] = (open.mock.lastCall ?? [])[1] as unknown as [number, () => void];
  closed();
};

it("keeps rankings apart by their type", () => {
  rank(FIRST);
  rank(SECOND, []);
  const model = ActivityCizhouModel.instance;
  expect([model.rowsOf(FIRST).length, model.rowsOf(SECOND), model.GetCrossActivityRank(SILENT)]).toEqual([
    1,
    [],
    undefined,
  ]);
});

it("tells the end of rankings one after the other, and each end once", () => {
  end(FIRST, SECOND, SILENT);
  expect(line.askedFor(messages.askCrossRank)).toEqual([[FIRST], [SECOND], [SILENT]]);
  // SECOND comes twice and SILENT once while the window of FIRST is open, and none of them may
  // open a second one.
  for (const type of [FIRST, SECOND, SILENT, SECOND]) rank(type);
  expect(told()).toEqual([[736, FIRST]]);
  // The first call closes FIRST and brings SECOND, the next closes SECOND and brings nothing:
  // SILENT has lastRank 0 in the table. Rows of FIRST coming again do not reopen it either.
  closeLast();
  closeLast();
  rank(FIRST);
  expect(told()).toEqual([
    [736, FIRST],
    [736, SECOND],
  ]);
});

// The columns are the stored text, level, bornLev and the expected number of windows. With an end
// of 5000, a stored 4999 lets the window open, while 5000 or a text that is no number does not.
it.each([
  ["an older end was told", `${END - 1}`, 100, 100, 1],
  ["this end was told", `${END}`, 100, 100, 0],
  ["what is stored is no time", "later", 100, 100, 0],
  ["the level is too low", null, 99, 100, 0],
  ["the player has yet to be reborn", null, 100, 0, 0],
])("announces by what the device has told: %s", (_, stored, level, bornLev, times) => {
  if (stored) deviceStorage.set(`CizhouRankModel|${FIRST}`, stored);
  vi.spyOn(PlayerModel.instance, "level", "get").mockReturnValue(level);
  PlayerModel.instance.bornLev = bornLev;
  end(FIRST);
  rank(FIRST);
  expect(told().length).toBe(times);
  PlayerModel.instance.bornLev = 100;
  // Here the announcement is only put off: with bornLev at 100, the same rows coming again open
  // the window.
  if (bornLev === 0) {
    rank(FIRST);
    expect(told().length).toBe(1);
  }
});

it("tells nobody of an end who fights or plays elsewhere, before he is back on the field", () => {
  const isOnField = vi.spyOn(SceneUtil, "isCommonScene", "get").mockReturnValue(false);
  end(FIRST);
  rank(FIRST);
  GlobalData.dispatcher.event("SCENE_ENTER", 2361);
  expect(told()).toEqual([]);
  isOnField.mockReturnValue(true);
  const isPlaying = vi.spyOn(WindowManager.instance, "isOpened").mockImplementation((id) => id === GATE);
  // The scene would now allow it, but GATE counts as open, so neither entering a scene nor closing
  // another window, 5, may tell the end.
  GlobalData.dispatcher.event("SCENE_ENTER", 1001);
  GlobalData.dispatcher.event("PANEL_CLOSE", 5);
  expect(told()).toEqual([]);
  isPlaying.mockReturnValue(false);
  // Closing GATE sets the waiting announcement free, and the second event must not repeat it.
  for (let i = 0; i < 2; i++) GlobalData.dispatcher.event("PANEL_CLOSE", GATE);
  expect(told()).toEqual([[736, FIRST]]);
});

it("remembers when a ranking ended that a newer list leaves out", () => {
  end(FIRST);
  // This list names SECOND alone, so the current end of FIRST falls back to 0 while the history
  // still gives 5000.
  end(SECOND);
  const model = ActivityCizhouModel.instance;
  expect([model.getHistoryEndRankTimeByType(FIRST), model.GetActivityEndRankTimeByType(FIRST)]).toEqual([END, 0]);
});
