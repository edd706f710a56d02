/*
 * Runs three rewards for payments against the full tables: the tiers of the first payment with
 * their three days, the tiers of a single day's payments, and the letters of the prayer pool. The
 * clock is faked, so that the tests can cross midnight between payment and claim.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { askDayPay, claimDayPay, dayPay, dayPayClaimed } from "../../src/modules/day_pay/messages";
import { askFirstPay, claimFirstPay, firstPay, firstPayClaimed } from "../../src/modules/firstPay/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import "../game/features";
import { passGate } from "./gates";
import { mailsOf } from "./mail";
import { paid, paidSince, refusalOf } from "./recharge";

const [OK, REFUSED, SOLD_OUT, FIRST_PRODUCT] = [0, 10001, 12021, 110];

beforeEach(async () => {
  // One hour before midnight on 3 June, as months count from 0: two hours later it is already the
  // second day.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 23) });
  await useTables(...(await loadRows()));
  // Vitest runs the returned function after each test, which gives the real clock back.
  return () => vi.useRealTimers();
});

const tiersOf = (player: Player): unknown => ask(player, askFirstPay, null).get(firstPay)?.[0];

it("pays a tier on the day of its payment and on the two after it, and sells the first payment once", () => {
  const player = newRole();
  const claim = (tier: number, day: number): unknown =>
    ask(player, claimFirstPay, [tier, day]).get(firstPayClaimed)?.[0];
  expect([refusalOf(player, FIRST_PRODUCT), claim(1, 1)]).toEqual([OK, REFUSED]);
  // Less than the first product costs, and still a first payment.
  paid(player, 201);
  expect(refusalOf(player, FIRST_PRODUCT)).toBe(SOLD_OUT);
  expect([claim(1, 1), claim(1, 1), claim(1, 2), claim(2, 1)]).toEqual([OK, REFUSED, REFUSED, REFUSED]);
  vi.setSystemTime(new Date(2026, 5, 4, 1));
  paid(player, 202);
  // Tier 1 was paid yesterday: day 1 is taken, day 2 ready, day 3 not yet. The second payment has
  // just reached tier 2, whose first day is ready at once.
  expect(tiersOf(player)).toEqual([
    [1, 2, 1, 0],
    [2, 1, 0, 0],
    [3, 0, 0, 0],
    [4, 0, 0, 0],
  ]);
  vi.setSystemTime(new Date(2026, 5, 9));
  // Days don't expire and needn't be taken in turn: day 3 of tier 2 is paid though its first two
  // were never claimed. A fourth day doesn't exist.
  expect([claim(1, 2), claim(1, 3), claim(1, 4), claim(2, 3)]).toEqual([OK, OK, REFUSED, OK]);
});

it("counts the payments of one day for its tiers", () => {
  const player = newRole();
  for (let gate = 0; gate < 20; gate++) passGate(player);
  const claim = (tier: number): unknown => ask(player, claimDayPay, [tier]).get(dayPayClaimed)?.[0];
  const states = (): unknown => ask(player, askDayPay, null).get(dayPay)?.[3];
  paid(player, 202);
  paid(player, 201);
  expect([claim(0), claim(0), claim(2)]).toEqual([OK, REFUSED, REFUSED]);
  expect(states()).toEqual([
    [0, 2],
    [1, 1],
    [2, 0],
  ]);
  vi.setSystemTime(new Date(2026, 5, 4, 1));
  // After midnight the sum starts again: tier 1, ready but not taken, is lost, and the claimed
  // tier 0 is back at 0 too.
  expect([claim(1), states()]).toEqual([
    REFUSED,
    [
      [0, 0],
      [1, 0],
      [2, 0],
    ],
  ]);
});

it("sends the reward of each prayer tier once, for all that was paid", () => {
  const player = newRole();
  const letters = (): number => mailsOf(player).filter(([, title]) => title === "祈愿池").length;
  const after = [201, 202, 202, 203, 203].map((index) => {
    paid(player, index);
    return [paidSince(player), letters()];
  });
  // The sum passes the first tier at 34 and the second at 130. The payments to 62 and 198 reach no
  // new tier and send no letter.
  expect(after).toEqual([
    [6, 0],
    [34, 1],
    [62, 1],
    [130, 2],
    [198, 2],
  ]);
});
