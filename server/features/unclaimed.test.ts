/*
 * Lets a player pay for things on the last evening of a year, then moves the clock past midnight
 * and reads his letters. It proves that nothing is sent while the periods run, that their end
 * brings what wasn't taken, and that ending them again sends nothing twice.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { type Player, rolePart } from "../game/Player";
import { endPeriods } from "../game/periods";
import { deed } from "./deeds";
import { passGate } from "./gates";
import { growth } from "./player";
import { paid } from "./recharge";

const UNCLAIMED = 5;
const mails = rolePart("mail", () => ({ mails: [] as (readonly unknown[])[] }));
/**
 * Column 9 of a mail holds its kind and column 10 the words filled into it, which for these
 * letters is the title alone.
 */
const titlesOf = (player: Player): unknown[] =>
  mails(player).mails.flatMap((mail) => (mail[9] === UNCLAIMED ? (mail[10] as unknown[]) : []));

beforeEach(async () => {
  // A Thursday, and the last day of a month.
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 23, 50) });
  await useTables(...(await loadRows()));
  // Vitest runs a function returned from here after the test, so real time comes back even when
  // the test fails.
  return () => vi.useRealTimers();
});

it("brings by letter, once, what was paid for and not taken before the day or the month was over", () => {
  const player = newRole();
  growth(player).level = 60;
  for (let gate = 0; gate < 40; gate++) passGate(player);
  endPeriods();
  deed("boss")(player, 30);
  const [oneYuanPack, bossToken] = [2111, 186001];
  paid(player, oneYuanPack);
  paid(player, bossToken);
  // It is still 23:50 of the same day, so whatever waits can yet be taken by hand.
  expect(titlesOf(player)).toEqual([]);
  // Twenty minutes later both the day and the month have changed, so one call ends both.
  vi.setSystemTime(new Date(2027, 0, 1, 0, 10));
  endPeriods();
  const titles = titlesOf(player);
  // Other features may write letters too, hence these titles are looked for among all of them.
  expect(titles).toEqual(expect.arrayContaining(["1元秒杀", "每日充值", "首领战令"]));
  endPeriods();
  expect(titlesOf(player)).toEqual(titles);
});
