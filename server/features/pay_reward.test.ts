/*
 * Tests the wheel, its milestones and the login days by sending requests as a player would and
 * reading the codes and the bound ingots. The tables are replaced by tiny ones, so that each
 * expected number can be worked out by hand, and are put back afterwards.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { claimLoginDays } from "../../src/modules/login_reward/messages";
import { claimWealth, drawn, drawWheel } from "../../src/modules/pay_reward/messages";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { luck } from "./lottery";
import { daysPlayed, growth } from "./player";
import "./login_reward";
import "./pay_reward";
import { paid } from "./recharge";

beforeAll(() =>
  useTables({
    action_open: [{ id: 902340 }, { id: 902341 }],
    recharge: [{ index: 3, price: 25 }],
    pay_reward: [{ grade: 1, need: 2, rewards: [[BOUND_INGOT, 100]] }],
    pay_reward_weight: [{ grade: 1, item: [BOUND_INGOT, 1], weight: 1 }],
    day_gift: [1, 2, 3].map((day) => ({ id: day, kind: 2401, day, reward: [[BOUND_INGOT, 10]] as const })),
  }),
);
afterAll(() => useTables({}));

it("gives a free draw and one for every ten yuan, and pays each milestone and each day once", () => {
  vi.spyOn(luck, "roll").mockReturnValue(0);
  const player = newRole();
  growth(player).boundIngot = 0;
  paid(player, 3);
  // A payment of 25 brings two draws, and the free one makes three. So the fourth single draw and
  // the ten at once are refused, and three prizes of one bound ingot make 3.
  const codes = [0, 0, 0, 0, 1].map((kind) => (ask(player, drawWheel, [kind]).get(drawn) as [number])[0]);
  expect([codes, growth(player).boundIngot]).toEqual([[0, 0, 0, 10001, 10001], 3]);
  // Three draws have passed the need of 2: the first claim adds 100, the second nothing.
  for (let i = 0; i < 2; i++) ask(player, claimWealth, [1]);
  expect(growth(player).boundIngot).toBe(103);
  // Days 2 and 3 are still owed, 10 each, which makes 123; the repeated claim adds nothing.
  Object.assign(daysPlayed(player), { count: 3, rewarded: 1 });
  for (let i = 0; i < 2; i++) ask(player, claimLoginDays, []);
  expect(growth(player).boundIngot).toBe(123);
});

it("keeps the draws that were paid for when the day is over, and gives the free one anew", () => {
  vi.useFakeTimers({ now: new Date(2026, 11, 24, 23, 50) });
  const player = newRole();
  paid(player, 3);
  const draws = (): number[] => [0, 0, 0].map(() => (ask(player, drawWheel, [0]).get(drawn) as [number])[0]);
  // Uses up the free draw before midnight. Afterwards the two paid draws and a new free one give
  // three, and the next three are refused.
  ask(player, drawWheel, [0]);
  vi.setSystemTime(new Date(2026, 11, 25, 0, 10));
  expect([draws(), draws()]).toEqual([
    [0, 0, 0],
    [10001, 10001, 10001],
  ]);
  vi.useRealTimers();
});
