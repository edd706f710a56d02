import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { newMail } from "../../src/modules/email/messages";
import * as messages from "../../src/modules/jiazuGame/messages";
import { LEAGUE_MAP } from "../../src/modules/jiazuGame/params";
import { timesOf, weekSchedule } from "../../src/modules/jiazuGame/schedule";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { Visitor } from "../../test/Visitor";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { eachSecond } from "../game/keepsTold";
import { reached } from "./functions";
import { guildOf, guildPower, guilds } from "./guilds";
import { earn } from "./purse";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [NOT_NOW, NO_GUESSES, BOTH_SIDES, NOT_YET] = [43290, 43291, 43292, 50182];
const BY_GATES = 2;
let visitor: Visitor;

/** In June 2026 the first was a Monday. */
const june = (day: number, hour = 0, minute = 0): Date => new Date(2026, 5, day, hour, minute);
const league = (): readonly [number, readonly messages.Pairing[], readonly messages.Guess[]] => {
  visitor.ask(messages.askLeague, null);
  const told = visitor.last(messages.league);
  if (told.length === 0) throw new Error("there is no league");
  return told;
};

beforeEach(async () => {
  vi.useFakeTimers({ now: june(1, 12) });
  await useTables(...(await loadRows()));
  reached.set(BY_GATES, () => 99);
  visitor = new Visitor(70);
});
afterEach(() => void vi.useRealTimers());

it("holds seven matches a week, in the server's zone", () => {
  const all = weekSchedule().map((entry) => timesOf(entry, june(3).getTime()));
  expect(all.map(({ opens }) => new Date(opens))).toEqual([
    june(2, 21),
    june(2, 21, 15),
    june(4, 21),
    june(4, 21, 15),
    june(6, 21),
    june(6, 21, 15),
    june(7, 21),
  ]);
  expect(all[0]?.begins).toBe(june(2, 21, 3).getTime());
});

it("goes from score matches to a champion by itself, and begins anew on Monday", () => {
  expect([league()[0], league()[1].length]).toEqual([0, 6]);
  vi.setSystemTime(june(4, 22));
  const [number, quarters] = league();
  expect([number, quarters.length]).toEqual([4, 4]);
  vi.setSystemTime(june(7, 22));
  expect(league()[0]).toBe(7);
  visitor.ask(messages.askLog, [6]);
  const finals = visitor.last(messages.log)[0];
  expect(finals.map(([match, pairings]) => [match, pairings.length])).toEqual([
    [4, 4],
    [5, 2],
    [6, 1],
  ]);
  expect(finals[2]?.[1][0]?.[1].map((team) => team?.[7]).sort()).toEqual([0, 1]);
  vi.setSystemTime(june(8, 0));
  expect(league()[0]).toBe(0);
});

it("pays a guild's place once, also when the server has slept through the end of a week", () => {
  const [strongest] = [...guilds.everywhere()].sort((a, b) => guildPower(b) - guildPower(a));
  if (strongest) guilds.join(visitor.player, strongest);
  vi.setSystemTime(june(8, 12));
  league();
  vi.setSystemTime(june(16, 12));
  league();
  const places = visitor.heard(newMail).filter(([[, title]]) => title === "帮会联赛决赛圈");
  expect(places).toHaveLength(1);
});

it("takes guesses for one side only, while they are open", () => {
  earn(visitor.player, [[BOUND_INGOT, 1000]], 0);
  const [one, other] = league()[1][0]?.[1] ?? [];
  const guess = (id = ""): number => {
    visitor.ask(messages.guess, [id, 1]);
    return visitor.last(messages.guessed)[0];
  };
  expect(guess(one?.[0])).toBe(NOT_NOW);
  vi.setSystemTime(june(2, 20, 55));
  expect([guess(one?.[0]), guess(other?.[0]), guess(one?.[0]), guess(one?.[0]), guess(one?.[0])]).toEqual([
    0,
    BOTH_SIDES,
    0,
    0,
    NO_GUESSES,
  ]);
  expect(league()[2]).toEqual([[one?.[0], 3]]);
});

it("lets a guild fight for strongholds, with members who don't play at its side, and counts what it has held", () => {
  const [first] = league()[1];
  const own = guilds.get(first?.[1][0]?.[0] ?? "");
  if (!own) throw new Error("nobody fights");
  guilds.join(visitor.player, own);
  expect(visitor.enter(LEAGUE_MAP, first?.[0])).toBe(NOT_YET);
  vi.setSystemTime(june(2, 21, 1));
  expect(visitor.enter(LEAGUE_MAP, first?.[0])).toBe(0);
  const room = visitOf(visitor.player)?.room;
  vi.advanceTimersByTime(2000);
  expect([room?.pkMode, room?.led.size]).toEqual([0, 0]);
  vi.advanceTimersByTime(2 * 60_000);
  // Nobody has met an enemy yet: later some have fallen and are away for a moment.
  const led = [...(room?.led.values() ?? [])].map(({ person }) => guildOf(person)?.id);
  expect([room?.pkMode, new Set(led)]).toEqual([3, new Set(first?.[1].map((team) => team?.[0]))]);
  vi.advanceTimersByTime(3 * 60_000);
  visitor.loseLine();
  visitor.come();
  expect(visitOf(visitor.player)?.room).toBe(room);
  const [, holders, , , scores] = visitor.last(messages.snapshot);
  expect(holders.length).toBeGreaterThan(0);
  vi.setSystemTime(june(2, 21, 13));
  for (const look of eachSecond) look();
  expect(visitOf(visitor.player)?.room.sceneId).not.toBe(LEAGUE_MAP);
  visitor.ask(messages.askLog, [0]);
  const match = visitor.last(messages.log)[0][0]?.[1].find(([id]) => id === first?.[0]);
  const told = match?.[1].map((team) => team?.[6] ?? 0) ?? [];
  for (const [i, [, score]] of scores.entries()) expect(told[i]).toBeGreaterThanOrEqual(score);
  expect(guildOf(visitor.player)).toBe(own);
});
