/*
 * Checks how PassTokenModel turns the server's news into red points, stored levels and tasks, and
 * summed awards. Each test gets a fresh model, three task rows for the soaring pass and a clock
 * that stands still, so the outcome depends only on the news built by levelOf and data. News go in
 * through the update method of a pass, and the red points are then read back through RedPointCtrl.
 */
import { beforeEach, expect, it, vi } from "vitest";
import passRows from "../../../content/rows/couplePass";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PassData, PassLevel, PassTask } from "./messages";
import { PassTokenModel } from "./PassTokenModel";

const [SOARING, MARRIAGE] = [501001, 505001];
/** A Wednesday noon in the server's zone. */
const WEDNESDAY = Date.UTC(2026, 11, 23, 4);
/**
 * 21:00 UTC on Sunday is 5:00 on Monday at UTC+8, the zone in which the Wednesday above is at
 * noon.
 */
const MONDAY = Date.UTC(2026, 11, 20, 21);

const model = (): PassTokenModel => PassTokenModel.instance;
/**
 * The keys of changes are places in the PassLevel tuple: 4 and 5 hold the states of normal and
 * extra awards, 7 the time of the last weekly reward. That time is this Monday by default, so no
 * weekly reward waits unless a test says so.
 */
const levelOf = (id: number, isActivated: boolean, changes: Partial<Record<number, unknown>> = {}): PassLevel =>
  Object.assign([id, 5, 0, isActivated, [], [], 0, MONDAY, null, 1, false], changes) as never;
const data = (levels: readonly PassLevel[], tasks: readonly PassTask[] = []): PassData => [
  levels,
  tasks,
  null,
  [[6, 9]],
];
/**
 * The names come back in the order listed here, whatever order they were lit in.
 */
const lit = (prefix: "soaringToken" | "marriageToken"): string[] =>
  (["RewardRP", "TaskRP", "TaskRP$1", "TaskRP$2", "TaskRP$3"] as const).filter((name) =>
    RedPointCtrl.instance.getRPProperty(`${prefix}${name}`),
  );

beforeEach(async () => {
  const soaring = [1, 2, 3].map((cycle) => ({ passId: SOARING, taskId: cycle, cycle }));
  await useTables({ pass_task: soaring }, passRows);
  // The model is shared, so without this the levels and tasks of one test would reach the next.
  ModulesUtil.clearInstance(PassTokenModel);
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(WEDNESDAY);
});

it("lights what can be claimed, each pass by its own rules", () => {
  const claimable = (id: number, ...tasks: number[]): PassTask[] => tasks.map((task) => [id, task, 1, 1]);
  // Nothing lights before activation: the claimable award is an extra one, and taskPoint answers 0
  // for task 4, whose cycle is 2.
  model().UpdateMarriageMonthPassData(data([levelOf(MARRIAGE, false, { 5: [[1, 1]] })], claimable(MARRIAGE, 4)));
  expect(lit("marriageToken")).toEqual([]);
  model().UpdateMarriageMonthPassData(data([levelOf(MARRIAGE, true, { 5: [[1, 1]] })], claimable(MARRIAGE, 4, 6)));
  expect(lit("marriageToken")).toEqual(["RewardRP", "TaskRP", "TaskRP$2", "TaskRP$3"]);
  // The seventh level has an award only for who has activated the pass.
  model().UpdateMarriageMonthPassData(data([levelOf(MARRIAGE, false, { 4: [[7, 1]] })]));
  expect(lit("marriageToken")).toEqual([]);
  // Any cycle but 1 lights the second point of this pass, so task 3 shows there and not at the
  // third.
  model().UpdateSoaringMonthPassData(data([levelOf(SOARING, true)], claimable(SOARING, 3)));
  expect(lit("soaringToken")).toEqual(["TaskRP", "TaskRP$2"]);
  // One millisecond before Monday belongs to last week, so the weekly reward waits again and
  // lights the third point.
  model().UpdateSoaringMonthPassData(data([levelOf(SOARING, true, { 7: MONDAY - 1 })]));
  expect(lit("soaringToken")).toEqual(["TaskRP", "TaskRP$3"]);
});

it("keeps the level when news bring only tasks, and the tasks only as long as they are told", () => {
  const level = levelOf(MARRIAGE, false);
  model().UpdateMarriageMonthPassData(data([level], [[MARRIAGE, 1, 0, 2]]));
  // These news hold nothing of the marriage pass: its level stays as it was, but its tasks are
  // emptied.
  model().UpdateMarriageMonthPassData(data([levelOf(SOARING, false)], [[SOARING, 1, 0, 2]]));
  expect([model().marriageTokenLevelData, model().marriageTokenTaskData.size]).toEqual([level, 0]);
  expect(model().getMarriageCoupleTokenTaskDataByTaskID(6)).toBe(9);
});

it("sums up the awards of a range of this month's levels", () => {
  model().UpdateMarriageMonthPassData(data([levelOf(MARRIAGE, false)]));
  const total = (min: number, max: number, includesMin = true): number =>
    model()
      .getTokenLevelRewards(min, max, MARRIAGE, includesMin)[0]
      .reduce((sum, [, count]) => sum + count, 0);
  // Level 3 ends one range and begins the other; leaving out the lower bound keeps it from being
  // counted twice.
  expect(total(1, 6)).toBe(total(1, 3) + total(3, 6, false));
  expect(model().getTokenLevelRewards(7, 7, MARRIAGE)[0]).toEqual([]);
  expect(model().getTokenLevelRewards(80, 80, MARRIAGE)[1]).toEqual([[17970108, 1, 0, null]]);
});
