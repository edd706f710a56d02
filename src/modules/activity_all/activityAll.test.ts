/*
 * Checks the reminders and the paper against small tables, with openDialog replaced by a spy, so
 * no window is really opened. The model is a single instance that keeps its state between steps,
 * so the order of the calls within a test is part of what it checks.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ActivityPreviewCtrl } from "../activityPreview/ActivityPreviewCtrl";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { ActivityAllModel, DAILY_ISSUE } from "./ActivityAllModel";

const [TREASURES, REALM] = [17, 21];
const [COMING, RUNNING] = [1, 2];
const open = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
/**
 * Empties the list of recorded calls while reading it, so each expectation sees just what was
 * opened since the last one. A reminder is given as its row's id, the paper as its dialog id,
 * because it is opened without a row.
 */
const opened = (): unknown[] => open.mock.calls.splice(0).map(([id, row]) => (row ? (row as { id: number }).id : id));

beforeEach(async () => {
  await useTables({
    activity_all: [
      { id: 131, sceneType: TREASURES, reminds: 1 },
      { id: 142, sceneType: REALM, reminds: 1 },
    ],
    great_tombraide: [{ day: 3, comes: 1 }],
  });
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
});

it("reminds of each activity once, and only in the field", () => {
  const isFree = vi.spyOn(SceneUtil, "isCommonScene", "get").mockReturnValue(false);
  const told = (treasures: number, realm: number): unknown[] => {
    DungeonModel.instance.sceneStates = [
      [TREASURES, 0, treasures, 0],
      [REALM, 0, realm, 0],
    ];
    ActivityPreviewCtrl.instance.updateSceneState();
    return opened();
  };
  expect(told(RUNNING, COMING)).toEqual([]);
  isFree.mockReturnValue(true);
  // Both activities are running, yet one reminder comes, that of the first.
  expect(told(RUNNING, RUNNING)).toEqual([131]);
  expect(told(RUNNING, RUNNING)).toEqual([]);
  expect(told(COMING, RUNNING)).toEqual([142]);
  expect(told(RUNNING, COMING)).toEqual([]);
});

it("brings the paper once on a day that has an issue, after the reminder that stands there", () => {
  const hub = ActivityAllModel.instance;
  PlayerModel.instance.openDay = 2;
  hub.lanyuanHandler();
  // Day 2 has no row in the table, so the call above opened nothing. Day 3 has one.
  PlayerModel.instance.openDay = 3;
  hub.showActivityAllAlert(131);
  // The reminder still stands, so this returns before the day is stored, and the paper is still
  // due when closed() asks again.
  hub.lanyuanHandler();
  expect(opened()).toEqual([131]);
  hub.closed();
  hub.lanyuanHandler();
  expect(opened()).toEqual([DAILY_ISSUE]);
});
