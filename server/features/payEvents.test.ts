/*
 * Tests payEvent with two made-up weekly events on one function: one adds up the payments, the
 * other counts single payments of a given sum. They share the function, the period and the told
 * mock, yet keep their claims apart by name. The single test follows one player from before the
 * function opens, through claims, to the letters after the week has ended.
 */
import { beforeEach, expect, it, vi } from "vitest";
import emailRows from "../../content/rows/email";
import { INGOT } from "../../src/modules/player/currencies";
import { newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { type Player, rolePart } from "../game/Player";
import { endPeriods, weeks } from "../game/periods";
import { payEvent, TierState } from "./payEvents";
import { growth } from "./player";
import { paid, paidSince, paymentsOf } from "./recharge";

const { notYet, ready, claimed } = TierState;
const [FUNCTION, UNCLAIMED, REFUSED] = [7, 5, 10001];
const told = vi.fn();
const common = { funcId: FUNCTION, period: weeks(), tell: told };
const sums = payEvent({
  ...common,
  name: "sums",
  title: "累计充值",
  // Each id is both the sum to reach and the ingots paid, so the amounts below show which tier
  // they came from.
  tiers: () => [6, 30, 98].map((id) => ({ id, rewards: [[INGOT, id]] })),
  earned: (player, { id }, { begin, end }) => (paidSince(player, begin, end) >= id ? 1 : 0),
});
const singles = payEvent({
  ...common,
  name: "singles",
  title: "单笔充值",
  tiers: () => [{ id: 6, limit: 3, rewards: [[INGOT, 1]] }],
  earned: (player, { id }, { begin, end }) => paymentsOf(player, begin, end).filter(([, , yuan]) => yuan === id).length,
});

const mails = rolePart("mail", () => ({ mails: [] as (readonly unknown[])[] }));
/**
 * Keeps the unclaimed mails only, each as its title arguments and its items.
 */
const lettersOf = (player: Player): unknown[] =>
  mails(player).mails.flatMap((mail) => (mail[9] === UNCLAIMED ? [[mail[10], mail[6]]] : []));

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  await useTables(emailRows, {
    action_open: [{ id: FUNCTION, openCond: [[[1, 5]]] }],
    recharge: [{ index: 1, price: 6 }],
  });
  return () => vi.useRealTimers();
});

it("pays what was reached once, and by letter what was not claimed before the week ended", () => {
  const player = newRole();
  paid(player, 1);
  // The function needs level 5, so a new role takes no part yet: nothing is ready, claims are
  // refused and tell isn't called.
  expect([sums.states(player), sums.claim(player, 6), told.mock.calls.length]).toEqual([
    [6, 30, 98].map((id) => [id, notYet]),
    REFUSED,
    0,
  ]);
  growth(player).level = 5;
  endPeriods();
  for (let i = 0; i < 4; i++) paid(player, 1);
  // Five payments of 6 make 30. The first counts although the function was still closed, because
  // the sum is read from the payments kept. The mock has 8 calls: four payments, two events each.
  expect([sums.states(player), told.mock.calls.length]).toEqual([
    [
      [6, ready],
      [30, ready],
      [98, notYet],
    ],
    8,
  ]);
  const { ingot } = growth(player);
  // The second 6 is already claimed, 98 isn't reached, and there is no tier 5.
  expect([6, 6, 98, 5].map((tier) => sums.claim(player, tier))).toEqual([0, REFUSED, REFUSED, REFUSED]);
  expect([growth(player).ingot - ingot, sums.states(player)[0], singles.claim(player, 6)]).toEqual([
    6,
    [6, claimed],
    0,
  ]);

  // The week ends while nobody looks, and what is paid later belongs to the next one.
  vi.setSystemTime(new Date(2026, 5, 8, 0, 0, 1));
  paid(player, 1);
  endPeriods();
  endPeriods();
  // Five single payments are capped at 3, and one was claimed, so 2 ingots come. Of the sums only
  // tier 30 was left. Ending the periods twice brings no second letter.
  expect(lettersOf(player)).toEqual([
    [["单笔充值"], [[INGOT, 2, 0, null]]],
    [["累计充值"], [[INGOT, 30, 0, null]]],
  ]);
  expect([sums.states(player)[0], singles.timesOf(player, { id: 6, limit: 3, rewards: [] })]).toEqual([
    [6, ready],
    [1, 0],
  ]);
});
