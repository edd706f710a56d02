/*
 * Checks what sweeps cost and how rows of attempts turn into red points, daily list values and
 * sums. Before each test the tables are loaded and the dungeon model starts anew, since
 * updateTimes merges rows into those already there.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import type { RedPoint } from "../../base/GameEvents";
import { ModulesUtil } from "../common/ModulesUtil";
import { DailyDungeonModel } from "../dailyDungeon/DailyDungeonModel";
import { DailyTaskModel } from "../dailyTask/DailyTaskModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { getSdMoneyOrCishu, initTimesTable, updateTimes } from "./copyTimes";
import { DungeonModel } from "./DungeonModel";
import type { TimesRow } from "./messages";

const [GOLD, WEAPON, MOUNT] = [2051, 2301, 2071];

/**
 * One challenge and two sweeps a day, so 3 left means that the copy is untouched.
 */
const row = (mapId: number, left: number, passed = true): TimesRow => [mapId, 1, 0, 0, 3, 1, left, 2, 0, passed, 0];
const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

beforeEach(async () => {
  ModulesUtil.clearInstance(DungeonModel);
  await useTables({
    action_open: [{ id: 370 }, { id: 219 }, { id: 25, openCond: [[[1, 999]]] }],
    blend: [{ id: 10319, numbers: [0, 0, 10, 20, 30] }],
  });
  initTimesTable();
});

it("lists what each sweep costs, and what all that are left cost together", () => {
  const fees = (made?: number) => DailyDungeonModel.instance.getNum(WEAPON, made, 3);
  // The fees are 10, 20 and 30: after two sweeps only 30 is left to pay, after three nothing.
  expect([fees(), fees(0), fees(2), fees(3)]).toEqual([
    [10, 60],
    [10, 60],
    [30, 30],
    [30, 0],
  ]);
  expect(DailyDungeonModel.instance.getNum(2391, 1, 3)).toEqual([50, 0]);
});

it("lights for a trial while it is open, for material until it is fought, and then for a sweep that one can pay", () => {
  const ingots = vi.spyOn(PlayerModel.instance, "getCurrencyById").mockReturnValue(0);
  updateTimes([row(GOLD, 1), row(WEAPON, 3), row(MOUNT, 3)]);
  expect([isLit("goldDupRP"), isLit("DailyDungeonRP"), isLit("dailyDungeonRP")]).toEqual([true, true, true]);
  // MOUNT keeps its earlier row with 3 left, so its function must not count as open, or 3 >= 1 + 2
  // would keep the material points lit.
  updateTimes([row(GOLD, 0), row(WEAPON, 2)]);
  expect([isLit("goldDupRP"), isLit("DailyDungeonRP")]).toEqual([false, false]);
  ingots.mockReturnValue(50);
  // No row changes, but the points are worked out anew: 50 ingots now cover the next fee of 20.
  updateTimes([]);
  expect(isLit("DailyDungeonRP")).toBe(true);
  expect(DailyTaskModel.instance.getFunctionValue(219)).toEqual([2, 3]);
});

it("adds up what is left to sweep", () => {
  updateTimes([row(GOLD, 0), row(WEAPON, 2), row(MOUNT, 3, false)]);
  // WEAPON's two sweeps cost 10 + 20; MOUNT isn't passed, so it only sets the flag.
  expect(getSdMoneyOrCishu(1, [WEAPON, MOUNT])).toEqual([30, true, 2]);
  expect(getSdMoneyOrCishu(2, [GOLD, WEAPON])).toEqual([1, false, 2]);
  expect(getSdMoneyOrCishu(1, [MOUNT])).toEqual([0, true, 0]);
});
