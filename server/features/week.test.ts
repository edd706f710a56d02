/*
 * Checks gifts, payments and tasks that depend on the day: a new role claims them by requests
 * while the clock is set to chosen days. A day counts as come only when the player is told anew on
 * it, which later does after it has moved the clock, so the days that a test skips are days on
 * which he stayed away. Deeds and payments are put in directly through the server's own functions.
 */
import { beforeEach, expect, it, vi } from "vitest";
import * as seven from "../../src/modules/seven_day/messages";
import * as week from "../../src/modules/week/messages";
import * as weekend from "../../src/modules/weekConsume/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId, Replied } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { tellAnew } from "../game/keepsTold";
import type { Player } from "../game/Player";
import type { Session } from "../game/Session";
import { deed } from "./deeds";
import { growth } from "./player";
import { pay } from "./purse";
import { paid, refusalOf } from "./recharge";

/** A Thursday; the server is older than its first days. */
const THURSDAY = new Date(2026, 11, 24, 12);
const DAY = 86_400_000;
const [OK, REFUSED, SOLD_OUT] = [0, 10001, 12021];
const INGOT = 90140001;
let player: Player;

/**
 * The first entry of the reply's body is its code; undefined means that no such reply came.
 */
const code = <T extends Body>(id: MessageId<T>, body: T, reply: MessageId): unknown =>
  (ask(player, id, body).get(reply) as readonly unknown[] | undefined)?.[0];
/**
 * Counts from Thursday, not from the day reached last: later(1) and then later(4) ends on Monday.
 */
const later = (days: number): void => {
  vi.setSystemTime(THURSDAY.getTime() + days * DAY);
  tellAnew(player);
};

beforeEach(async () => {
  vi.useFakeTimers({ now: THURSDAY });
  await useTables(...(await loadRows()));
  // There are no maps here: bosses can't tell where they are.
  vi.spyOn(console, "error").mockReturnValue();
  player = newRole();
  player.session = { send: () => {} } as unknown as Session;
  growth(player).level = 70;
  growth(player).ingot = 10_000;
  player.role.parts.gates = { passed: 40, waves: 0, rewards: [], chapters: [] };
  // The session has to be there first: without one the day isn't counted as come.
  tellAnew(player);
  return () => vi.useRealTimers();
});

it("gives a gift for each day on which the player comes, and the second gift after the first", () => {
  const first = (day: number): unknown => code(seven.claimSevenDay, [day], seven.sevenDayClaimed);
  const second = (day: number): unknown => code(seven.claimHalfMonth, [day], seven.halfMonthClaimed);
  expect([first(1), first(1), first(2), second(1)]).toEqual([OK, REFUSED, REFUSED, REFUSED]);
  later(3);
  expect([first(2), first(3)]).toEqual([OK, REFUSED]);
  // With Thursday and the third day these six make eight visits: enough for the seventh of the
  // first gifts and one of the second kind, but not for two.
  for (let day = 4; day <= 9; day++) later(day);
  expect([first(7), second(1), second(2)]).toEqual([OK, OK, REFUSED]);
});

it("pays who comes in a week in which something was paid, and who has been active", () => {
  const login = (id: number): unknown => code(week.claimLoginPay, [id], week.loginPayClaimed);
  expect(login(1)).toBe(REFUSED);
  paid(player, 2340);
  expect([login(1), login(1), login(2)]).toEqual([OK, REFUSED, REFUSED]);
  later(1);
  expect(login(2)).toBe(OK);
  const points = (id: number): unknown => code(week.claimWeekPoints, [id], week.weekPointsClaimed);
  expect(points(1)).toBe(REFUSED);
  deed("gate")(player, 10);
  expect([points(1), points(1), points(2)]).toEqual([OK, REFUSED, REFUSED]);
  later(4);
  // On Monday everything begins anew.
  expect([login(1), points(1)]).toEqual([REFUSED, REFUSED]);
});

it("tells how far the tasks of the week are, also when one is passed by several at once", () => {
  const send = vi.spyOn(player, "send");
  const toldAfter = (name: string, times: number): unknown => {
    send.mockClear();
    deed(name)(player, times);
    const told = send.mock.calls.filter(([reply]) => reply === week.weekTasks).map(([, data]) => data);
    // Progress is the third entry of each task's state. It is undefined when nothing was told, as
    // after a single kill, which doesn't fill a step.
    return (told.at(-1) as Replied<typeof week.weekTasks> | undefined)?.[1].map(([, , progress]) => progress);
  };
  expect([toldAfter("copy", 14), toldAfter("copy", 3), toldAfter("kill", 1)]).toEqual([
    [0, 14, 0, 0, 0, 0],
    [0, 17, 0, 0, 0, 0],
    undefined,
  ]);
});

it("pays the fund day by day, and sells it again when nothing is left", () => {
  const claim = (day: number): unknown => code(week.claimFund, [day], week.fundClaimed);
  expect([claim(1), refusalOf(player, week.FUND)]).toEqual([REFUSED, OK]);
  paid(player, week.FUND);
  // Paid today, the fund stands at day 1: the second day is too early, and a running fund can't be
  // bought again.
  expect([claim(1), claim(2), refusalOf(player, week.FUND)]).toEqual([OK, REFUSED, SOLD_OUT]);
  // This is day 21, in another week: the fund outlives the week, and days that were missed can
  // still be claimed.
  later(20);
  for (let day = 2; day <= 7; day++) expect(claim(day)).toBe(OK);
  expect(refusalOf(player, week.FUND)).toBe(OK);
});

it("counts what is spent at the weekend only", () => {
  const claim = (id: number): unknown => code(weekend.claimSpendGift, [id], weekend.spendGiftClaimed);
  const come = (id: number): unknown => code(weekend.claimLoginGift, [id], weekend.loginGiftClaimed);
  pay(player, [[INGOT, 200]]);
  expect([claim(1), come(1)]).toEqual([REFUSED, REFUSED]);
  later(2);
  // What was spent on Thursday doesn't count on Saturday, while the gifts for coming start with
  // this day.
  expect([claim(1), come(1), come(2)]).toEqual([REFUSED, OK, REFUSED]);
  pay(player, [[INGOT, 200]]);
  expect([claim(1), claim(2)]).toEqual([OK, REFUSED]);
  later(3);
  expect(come(2)).toBe(OK);
});
