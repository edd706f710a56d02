/*
 * Buys, claims, draws and signs in as a client would, by sending messages for a new role and
 * reading the replies while the clock is faked. Payments and boss kills come in through paid and
 * deed instead of a message. Moving the clock by whole days then shows what is kept, renewed or
 * lost.
 */
import { beforeEach, expect, it, vi } from "vitest";
import copyRows from "../../content/rows/dailyCopies";
import haloRows from "../../content/rows/guanghuan";
import vipRows from "../../content/rows/privileges";
import tierRows from "../../content/rows/shangyehua";
import { askTimes, times } from "../../src/modules/dungeon/messages";
import { mergeFightSet, setMergeFight } from "../../src/modules/lilian/messages";
import * as messages from "../../src/modules/shangyehua/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import "./dailyCopies";
import { deed } from "./deeds";
import "./gates";
import { growth } from "./player";
import { paid, refusalOf } from "./recharge";
import "./shangyehua";

const NOON = new Date(2026, 11, 23, 12);
const DAY = 86_400_000;
const [PURPLE, HALO] = [504, 507];
const [PURPLE_OFFER, HALO_OFFER, CHEAP_HALO] = [2301, 2304, 2305];
const PET_COPY = 2081;
let player: Player;

const told = <T extends Body, R extends Body>(id: MessageId<T>, body: T, reply: MessageId<R>): R =>
  ask(player, id, body).get(reply) as R;
/**
 * The reply holds one record for each row of the table, so the wanted one is found by the id in
 * its first field. The tests read field 8 (daily awards claimed), 9 (end of the halo) and 11
 * (cards).
 */
const recordOf = (id: number) =>
  told(messages.askProtagonist, null, messages.protagonist)[0].find(([known]) => known === id);
const claimDay = (id: number): number => told(messages.claimPrivilegeDay, [id], messages.privilegeDayClaimed)[0];

beforeEach(async () => {
  vi.useFakeTimers({ now: NOON });
  await useTables(vipRows, tierRows, haloRows, copyRows);
  player = newRole();
  growth(player).level = 70;
  player.role.parts.gates = { passed: 30 };
  // Vitest runs a function returned from beforeEach after the test, so the real timers are back
  // even when an expectation fails.
  return () => vi.useRealTimers();
});

it("sells each tier once, for more attempts and an award a day", () => {
  const left = (): number | undefined => told(askTimes, null, times)[0].find(([mapId]) => mapId === PET_COPY)?.[6];
  const before = left() ?? 0;
  expect(claimDay(PURPLE)).toBe(10001);
  paid(player, PURPLE_OFFER);
  expect([left(), refusalOf(player, PURPLE_OFFER)]).toEqual([before + 1, 12021]);
  // The entries are evaluated from left to right: the first claim pays, the second finds the day
  // already taken.
  expect([claimDay(PURPLE), claimDay(PURPLE)]).toEqual([0, 10001]);
  vi.setSystemTime(NOON.getTime() + DAY);
  expect([left(), claimDay(PURPLE), recordOf(PURPLE)?.[8]]).toEqual([before + 1, 0, 2]);
});

it("lends the halo for a month: fights merge, bosses leave something, and each purchase adds to what is left", () => {
  const merge = (): number => told(setMergeFight, [5, true], mergeFightSet)[0];
  const bossKilled = deed("boss");
  bossKilled(player);
  expect([merge(), recordOf(HALO)?.[11]]).toEqual([10001, 0]);
  // It is cheaper on the first day.
  expect(refusalOf(player, CHEAP_HALO)).toBe(0);
  paid(player, CHEAP_HALO);
  vi.setSystemTime(NOON.getTime() + 2 * DAY);
  expect(refusalOf(player, CHEAP_HALO)).toBe(12021);
  bossKilled(player, 1);
  expect([merge(), recordOf(HALO)?.[11]]).toEqual([0, 1]);
  expect(told(messages.drawCard, [HALO, 2], messages.cardDrawn)).toEqual([0]);
  const signs = [0, 1].map(() => told(messages.signIn, null, messages.signedIn)[0]);
  expect([recordOf(HALO)?.[11], signs]).toEqual([0, [0, 10001]]);
  paid(player, HALO_OFFER);
  // The first purchase ran to day 30. The second, made on day 2, adds its 30 days to that end and
  // not to its own day: 30 + 30 = 60.
  expect(recordOf(HALO)?.[9]).toBe(NOON.getTime() + 60 * DAY);
  vi.setSystemTime(NOON.getTime() + 60 * DAY);
  // At the very moment of its end the halo is already gone, since the end has to be later than
  // now.
  expect([merge(), claimDay(HALO)]).toEqual([10001, 10001]);
});
