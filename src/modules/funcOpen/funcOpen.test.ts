/*
 * Checks how functions open by level, day, rebirth and the server's list, using a small
 * action_open table and a fake line to the server. Each test starts with fresh models, and a
 * listener collects the ids from every FUNC_OPEN_UPDATE in changed, so both the states and the
 * number of announcements can be compared.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { none, request } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { PlayerModel } from "../player/PlayerModel";
import { ActivityOpenModel } from "./ActivityOpenModel";
import { FuncOpenCtrl } from "./FuncOpenCtrl";
import { FuncOpenModel } from "./FuncOpenModel";
import { type ActivityRow, activities } from "./messages";

const [FREE, PETS, FAIR, REBORN, UNKNOWN] = [1, 2, 3, 4, 99];
const askPets = request(2137999, none);
let level = 1;
let openDay = 1;
let line: GameLine;
const changed: (readonly number[])[] = [];
GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", null, (ids) => changed.push(ids));

// Clearing both models drops decided states and activity rows, which would otherwise leak from one
// test to the next.
beforeEach(async () => {
  for (const Model of [FuncOpenModel, ActivityOpenModel]) ModulesUtil.clearInstance(Model);
  await useTables({
    action_open: [
      { id: FREE },
      {
        id: PETS,
        // At level 20, or at level 10 from the third day on.
        openCond: [
          [[1, 20]],
          [
            [1, 10],
            [4, 3],
          ],
        ],
        showCond: [[[1, 5]]],
      },
      { id: FAIR, isActivity: 1 },
      { id: REBORN, openCond: [[[6, 1]]] },
    ],
  });
  [level, openDay] = [1, 1];
  // The getters read the variables at each call, so a test changes level or day by plain
  // assignment.
  vi.spyOn(PlayerModel.instance, "level", "get").mockImplementation(() => level);
  vi.spyOn(PlayerModel.instance, "openDay", "get").mockImplementation(() => openDay);
  line = new GameLine();
  line.logIn();
  FuncOpenCtrl.instance.setup();
  // Emptied in place, since the listener above holds this very array; events from the setup don't
  // count.
  changed.length = 0;
});

const fair = (state: number): readonly [readonly ActivityRow[]] => [[[FAIR, 7, 2, state, 5000, []]]];

// At level 10 the second group needs day 3 as well, so day 2 stays closed. The tip names the first
// group's condition, hence level 20 even where only the day is missing.
it.each([
  [1, 1, false, false, "20级开启"],
  [5, 3, false, true, "20级开启"],
  [10, 2, false, true, "20级开启"],
  [10, 3, true, true, ""],
  [20, 1, true, true, ""],
])("opens a function at level %i on day %i: %s", (newLevel, day, isOpen, isShown, tip) => {
  [level, openDay] = [newLevel, day];
  const model = FuncOpenModel.instance;
  expect([model.getFuncIsOpen(PETS), model.getFuncNeedShow(PETS), model.getFuncOpenTipById(PETS)]).toEqual([
    isOpen,
    isShown,
    tip,
  ]);
  // FREE has no conditions to meet, 0 is open without a table row, and 99 isn't listed.
  expect([model.getFuncIsOpen(FREE), model.getFuncIsOpen(0), model.getFuncIsOpen(UNKNOWN)]).toEqual([
    true,
    true,
    false,
  ]);
});

it("tells once of all that a level opens, and lets a feature ask for its data only then", () => {
  FuncOpenCtrl.instance.registeFuncReq(PETS, askPets);
  const asked: number[] = [];
  for (const newLevel of [19, 20, 21]) {
    level = newLevel;
    GlobalData.dispatcher.event("PLAYER_UPDATE_LEVEL");
    asked.push(line.askedFor(askPets).length);
  }
  // Level 19 changes nothing, 20 opens PETS and sends its request, and 21 finds it open already.
  // The counts add up over the steps, so the last 1 means no second request.
  expect([changed, asked]).toEqual([[[PETS]], [0, 1, 1]]);
});

it("tells of what a rebirth opens", () => {
  PlayerModel.instance.bornLev = 99;
  PlayerModel.instance.bornLev = 100;
  expect(changed).toEqual([[REBORN]]);
  // PlayerModel isn't renewed before each test, so the rebirth has to be undone by hand.
  PlayerModel.instance.bornLev = 0;
});

it("goes by the server's list of activities, and by a feature's own word until that list changes", () => {
  const model = FuncOpenModel.instance;
  const states: number[] = [];
  const steps = [
    () => line.say(activities, fair(5)),
    () => model.setActionOpen(FAIR, 2),
    () => model.setActionOpen(FAIR, 2),
    () => line.say(activities, fair(5)),
    () => line.say(activities, fair(3)),
    () => model.setActionOpen(FAIR, 1),
    () => line.say(activities, [[]]),
  ];
  for (const step of steps) {
    step();
    states.push(model.getFuncStateById(FAIR));
  }
  // State 5 reads as 1, then the feature's 2 holds even when the server repeats 5. A raw state of
  // 3 differs from 5 and ends the decision; the empty list likewise ends the later 1 and leaves 0.
  expect(states).toEqual([1, 2, 2, 2, 3, 1, 0]);
  // Once for every list, and for what a feature says anew.
  expect(changed).toEqual([[FAIR], [FAIR], [FAIR], [FAIR], [FAIR], []]);
  // The empty list removed the row, so both lookups fall back to -1.
  expect([ActivityOpenModel.instance.getSkinIdByFuncId(FAIR), ActivityOpenModel.instance.getEndTime(FAIR)]).toEqual([
    -1, -1,
  ]);
});
