/*
 * Plays new roles through buying and claiming the card and the passes, and through paying with
 * tickets, by sending requests and reading their replies. Each test starts at a fixed fake time
 * with loaded tables; customer then opens the features, and later moves the clock. What the tests
 * pin down is that days follow the calendar and that missed days are kept.
 */
import { beforeEach, expect, it, vi } from "vitest";
import * as messages from "../../src/modules/monthCard/messages";
import { exchange, exchanged } from "../../src/modules/recharge/messages";
import { BOUND_TICKET, TICKET } from "../../src/modules/recharge/tickets";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import type { Player } from "../game/Player";
import { passGate } from "./gates";
import { amountOf, earn } from "./purse";
import { paid, paidSince, refusalOf } from "./recharge";

const [OK, REFUSED, SOLD_OUT, TOO_FEW] = [0, 10001, 12021, 12003];
const [CARD, MONTH_PASS, SEASON_PASS, SEASON_CHEAP] = [1, 2101, 2102, 2103];
/**
 * Nine in the morning is earlier than the start at ten in the evening: later(2) comes only 35
 * hours on, yet it is the third calendar day.
 */
const later = (days: number): void => void vi.setSystemTime(new Date(2026, 5, 3 + days, 9));

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 22) });
  await useTables(...(await loadRows()));
  return () => vi.useRealTimers();
});

/** Somebody who has come as far as cards and passes open. */
function customer(): Player {
  const player = newRole();
  expect([CARD, MONTH_PASS].map((index) => refusalOf(player, index))).toEqual([REFUSED, REFUSED]);
  for (let gate = 0; gate < 16; gate++) passGate(player);
  return player;
}

it("pays the card's days from its payment on, also late, and sells the next one when nothing is left", () => {
  const player = customer();
  const claim = (day: number): unknown => ask(player, messages.claimCardDay, [day]).get(messages.cardDayClaimed)?.[0];
  expect(claim(0)).toBe(REFUSED);
  paid(player, CARD);
  expect([claim(0), claim(0), claim(1), refusalOf(player, CARD)]).toEqual([OK, REFUSED, REFUSED, SOLD_OUT]);
  later(40);
  // After 40 days the card has run out, but days 1 to 29 still wait and block the next sale. Day
  // 30 is outside the range of 0 to 29.
  expect([refusalOf(player, CARD), claim(30)]).toEqual([SOLD_OUT, REFUSED]);
  for (let day = 1; day < 30; day++) expect(claim(day)).toBe(OK);
  expect(refusalOf(player, CARD)).toBe(OK);
  paid(player, CARD);
  expect(claim(0)).toBe(OK);
});

it("pays a pass once for each day that has come, and adds to it what is bought again", () => {
  const player = customer();
  const claim = (id: number): unknown => ask(player, messages.claimPass, [id, null]).get(messages.passClaimed)?.[0];
  const record = (): unknown => ask(player, messages.askPasses, null).get(messages.passes)?.[0];
  paid(player, MONTH_PASS);
  // A record holds the id, the days bought, claimed and come so far, and whether there was a claim
  // today.
  expect([claim(1), claim(1), record()]).toEqual([OK, REFUSED, [[1, 30, 1, 1, 1]]]);
  later(2);
  expect([claim(1), claim(1), claim(1)]).toEqual([OK, OK, REFUSED]);
  paid(player, MONTH_PASS);
  expect([claim(1), record()]).toEqual([REFUSED, [[1, 60, 3, 3, 1]]]);
  expect([refusalOf(player, SEASON_PASS), refusalOf(player, SEASON_CHEAP)]).toEqual([OK, OK]);
  paid(player, SEASON_CHEAP);
  expect(refusalOf(player, SEASON_PASS)).toBe(SOLD_OUT);
});

it("takes tickets for money, those first that were given away", () => {
  const player = customer();
  const buy = (index: number): unknown => ask(player, exchange, [index]).get(exchanged)?.[0];
  earn(player, [[BOUND_TICKET, 4]], 1);
  earn(player, [[TICKET, 10]], 1);
  // Product 201 takes six tickets: the 4 bound ones and 2 of the other 10. The 8 that are left are
  // too few for 202.
  expect([buy(201), buy(202), buy(CARD)]).toEqual([OK, TOO_FEW, REFUSED]);
  expect([amountOf(player, BOUND_TICKET), amountOf(player, TICKET), paidSince(player)]).toEqual([0, 8, 6]);
});
