/*
 * Plays the waves event as a client would: a Visitor asks, enters the map and kills, while fake
 * timers move the fight along. The bare imports at the end register the event and the gates.
 * Results are read from the last message of a kind, or from the sum of all boosts for the bonus in
 * a fight.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import waveRows from "../../content/rows/activityBossCity";
import appearances from "../../content/rows/appearances";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import skills from "../../content/rows/skills";
import * as messages from "../../src/modules/activityBossCity/messages";
import { HALO, WAVES_MAP } from "../../src/modules/activityBossCity/places";
import { ACTIVITY_POINTS } from "../../src/modules/bosscity/places";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { boosts } from "../scene/boosts";
import { deed } from "./deeds";
import { haloRights } from "./mergedFights";
import { amountOf } from "./purse";
import "./activityBossCity";
import "./gates";

// Vitest lifts this above the imports, so the modules that load the maps get the open ground.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const REFUSED = 10001;
let visitor: Visitor;

beforeEach(async () => {
  // A Wednesday at noon, in the middle of an event week; months count from 0.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  const rows = { ...waveRows, scene: [{ id: 1001 }, ...waveRows.scene] };
  await useTables(rows, attributes, skills, bagRows, appearances);
  visitor = new Visitor(65);
});
afterEach(() => void vi.useRealTimers());

const info = (): messages.PomoInfo => visitor.last(messages.PomoGetInfoRes);

it("counts the waves of a run, jumps for who is fast, pays goals and sweeps by the best, and begins higher next week", () => {
  visitor.enter(WAVES_MAP);
  vi.advanceTimersByTime(7000);
  visitor.kill();
  expect(visitor.last(messages.PomoCopyResolution)).toEqual([7000, 1, 1]);
  // Five kills reach wave 6: the quick first one counts for two waves, these four for one each.
  for (let i = 0; i < 4; i++) {
    vi.advanceTimersByTime(20_000);
    visitor.kill();
  }
  // The next one takes too long.
  vi.advanceTimersByTime(70_000);
  // Best 6, start 1, today 6 and two sweeps left.
  expect([info().slice(0, 4), visitor.last(messages.PomoCopyResolution).slice(1)]).toEqual([
    [6, 1, 6, 2],
    [6, 0],
  ]);
  const claim = (goal: number): unknown => {
    visitor.ask(messages.PomoGetReward, [goal]);
    return visitor.last(messages.PomoGetRewardRes)[0];
  };
  // With a best of 6, goal 5 pays once, and goal 10 is still out of reach.
  expect([claim(5), claim(5), claim(10)]).toEqual([0, REFUSED, REFUSED]);
  visitor.ask(messages.PomoSweepCopy, null);
  // One of two sweeps is used, and it pays as many points as the best wave, 6.
  expect([info()[3], amountOf(visitor.player, ACTIVITY_POINTS)]).toEqual([1, 6]);
  // Monday, a minute after the week has turned: best and today are 0, the sweeps are back, and the
  // start is 6 × 0.7 = 4.2, rounded down to 4.
  vi.setSystemTime(new Date(2026, 5, 8, 5, 1));
  visitor.ask(messages.PomoGetInfo, null);
  expect(info().slice(0, 4)).toEqual([0, 4, 0, 2]);
});

it("counts the waves that somebody had passed when he lost the line", () => {
  visitor.enter(WAVES_MAP);
  vi.advanceTimersByTime(7000);
  visitor.kill();
  visitor.loseLine();
  vi.advanceTimersByTime(5000);
  visitor.come();
  visitor.ask(messages.PomoGetInfo, null);
  // Both waves of the one quick kill are kept, for the week and for the day.
  expect([info()[0], info()[2]]).toEqual([2, 2]);
});

it("adds what is done in the cities to the attack, inside alone", () => {
  visitor.ask(messages.PomoGetInfo, null);
  // Index 6 holds the tasks; the default supplies id 0 if the list is empty.
  const [[[taskId]] = [[0]]] = info()[6];
  const row = waveRows.pomo_task.find((task) => task.taskId === taskId);
  if (!row) throw new Error("no task");
  const claim = (): unknown => {
    visitor.ask(messages.PomoTaskReward, [taskId]);
    return visitor.last(messages.PomoTaskRewardRes);
  };
  const early = claim();
  // Does at one stroke all that the task needs, so the next claim pays and the one after it is
  // refused.
  deed(row.deed)(visitor.player, row.need);
  expect([early, claim(), claim()]).toEqual([
    [REFUSED, taskId],
    [0, taskId],
    [REFUSED, taskId],
  ]);
  const bonus = (): number => boosts.reduce((sum, boost) => sum + boost(visitor.player), 0);
  // Taken before he enters, when even the claimed task adds nothing.
  const outside = bonus();
  visitor.enter(WAVES_MAP);
  expect([outside, bonus()]).toEqual([0, row.attr[1]]);
});

it("adds what the halo promises to who holds it", () => {
  const halo = vi.spyOn(haloRights, "isActive").mockReturnValue(true);
  visitor.enter(WAVES_MAP);
  // The right is gone before the sum is read, which shows that the bonus was worked out on
  // entering.
  halo.mockRestore();
  const promised = waveRows.pomo_pay.find(({ map }) => map === HALO)?.attr[1];
  expect(boosts.reduce((sum, boost) => sum + boost(visitor.player), 0)).toBe(promised);
});

it("puts nobody's skins on duty that he doesn't have", () => {
  // The refusal carries the slots as they were, all empty.
  visitor.ask(messages.PomoSetSkin, [[32001, 0, 0, 0, 0, 0]]);
  expect(visitor.last(messages.PomoSetSkinRes)).toEqual([REFUSED, [0, 0, 0, 0, 0, 0]]);
});
