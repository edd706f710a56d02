/*
 * Plays runs of the team tomb through a visitor on a fake clock and checks the messages that he
 * gets. Kills and waiting drive the floors, and a floor that nobody finishes in time ends the run
 * and settles it. Both tests then move the clock to the next Monday just after five, one to see
 * the counts renewed, the other to see the letter with the goals left over.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import skills from "../../content/rows/skills";
import tombRows from "../../content/rows/teamTomb";
import { CUMULATED, claimGoal, goalClaimed, tomb, tombFloor, tombSettled } from "../../src/modules/teamacient/messages";
import { TEAM_TOMB } from "../../src/modules/teamacient/teamTomb";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { rolePart } from "../game/Player";
import { endPeriods } from "../game/periods";
import "./gates";
import { haloRights, merge } from "./mergedFights";
import "./teamTomb";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const TOMB_SCENE = 33;
const mails = rolePart("mail", () => ({ mails: [] as (readonly unknown[])[] }));
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  const { scene, monster, monster_res, acient_tomb, acient_goal } = tombRows;
  // Row 222 without conditions opens the feature that the tomb asks for before it lets anybody in.
  const open = [{ id: 222, openCond: [] }];
  const rows = { scene: [{ id: 1001 }, ...scene], monster, monster_res, acient_tomb, acient_goal, action_open: open };
  await useTables(rows, attributes, skills, bagRows);
  visitor = new Visitor(60);
});
afterEach(() => void vi.useRealTimers());

it("lets who is fast skip floors, ends when a floor takes too long, and counts the floors of a week", () => {
  visitor.enter(TEAM_TOMB);
  vi.advanceTimersByTime(10_000);
  visitor.kill();
  expect(visitor.last(tombSettled)).toEqual([10_000, 1, 2]);
  vi.advanceTimersByTime(3100);
  // Floor 1 was passed and two were skipped, so the next is 1 + 1 + 2 = 4.
  expect(visitor.last(tombFloor)[0]).toBe(4);
  vi.advanceTimersByTime(40_000);
  visitor.kill();
  expect(visitor.last(tombSettled).slice(1)).toEqual([4, 0]);
  vi.advanceTimersByTime(64_000);
  const [, floors, , rewards] = visitor.last(tombSettled);
  expect([floors, rewards?.length, visitor.last(tomb).slice(0, 4)]).toEqual([4, 2, [1, 2, 4, 4]]);
  visitor.ask(claimGoal, [CUMULATED]);
  expect(visitor.last(goalClaimed)).toEqual([10001]);
  vi.setSystemTime(new Date(2026, 5, 8, 5, 1));
  visitor.ask(claimGoal, [CUMULATED]);
  visitor.enter(0);
  visitor.enter(TEAM_TOMB);
  vi.advanceTimersByTime(61_000);
  // A run without a single floor costs an attempt, too. The sum and the best belong to the new
  // week; the best ever keeps its 4.
  expect(visitor.last(tomb).slice(0, 5)).toEqual([1, 2, 0, 0, 4]);
});

it("pays a merged run for all attempts that it spends, and sends the goals that nobody took when the week is over", () => {
  const halo = vi.spyOn(haloRights, "isActive").mockReturnValue(true);
  merge(visitor.player, TOMB_SCENE, true);
  endPeriods();
  visitor.enter(TEAM_TOMB);
  for (let i = 0; i < 2; i++) {
    visitor.kill();
    vi.advanceTimersByTime(3100);
  }
  // Kills on floors 1 and 4 skip two floors each, so 6 are passed when floor 7 runs out of time.
  // Both attempts go into the run: 6 * 2 = 12 floors for the week, while the best is 6.
  vi.advanceTimersByTime(61_000);
  halo.mockRestore();
  const [, floors, , rewards] = visitor.last(tombSettled);
  const copperOfSixFloors = 45_000;
  expect([floors, visitor.last(tomb).slice(0, 4), rewards?.[0]?.[1]]).toEqual([
    6,
    [0, 2, 12, 6],
    2 * copperOfSixFloors,
  ]);
  vi.setSystemTime(new Date(2026, 5, 8, 5, 1));
  endPeriods();
  expect(mails(visitor.player).mails.map((mail) => mail[10])).toEqual([["组队古墓"]]);
});
