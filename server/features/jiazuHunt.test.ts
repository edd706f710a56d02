import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { copyEnded } from "../../src/modules/dungeon/messages";
import * as messages from "../../src/modules/jiazu/messages";
import { HUNT_MAP } from "../../src/modules/jiazu/params";
import { Visitor } from "../../test/Visitor";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { rolePart } from "../game/Player";
import { endPeriods } from "../game/periods";
import { reached } from "./functions";
import { guildOf, guilds } from "./guilds";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [NOT_OPEN, NOTHING_LEFT, REFUSED] = [11045, 11046, 10001];
const BY_GATES = 2;
const mails = rolePart("mail", () => ({ mails: [] as unknown[] }));
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 6) });
  await useTables(...(await loadRows()));
  reached.set(BY_GATES, () => 99);
  visitor = new Visitor(60);
  guilds.found(visitor.player, "围猎会");
});
afterEach(() => void vi.useRealTimers());

const record = (): messages.OwnRecord => {
  visitor.ask(messages.askOwnRecord, null);
  return visitor.last(messages.ownRecord);
};

/** Hunts, and deals this share of the boss's life. */
function hunt(share: number): void {
  expect(visitor.enter(HUNT_MAP, 1)).toBe(0);
  const fighter = visitOf(visitor.player)?.fighter;
  const [boss] = visitor.alive;
  if (!fighter || !boss) throw new Error("nobody hunts");
  fighter.dealt = boss.maxLife * share;
  visitor.kill(boss);
  visitor.enter(0);
}

it("turns damage into points for the guild, told before the result, and counts the attempts of a day", () => {
  expect(visitor.enter(HUNT_MAP, 2)).toBe(NOT_OPEN);
  for (const share of [1, 0.5, 0.01]) hunt(share);
  expect(visitor.last(messages.ownGuild)[4]).toBe(20 + 10 + 6);
  expect(visitor.last(copyEnded)[1].length).toBeGreaterThan(0);
  expect(record()[10]).toBe(0);
  expect(visitor.enter(HUNT_MAP, 1)).toBe(NOTHING_LEFT);
  visitor.ask(messages.claimHuntScore, [0]);
  visitor.ask(messages.claimHuntScore, [0]);
  visitor.ask(messages.claimHuntScore, [1]);
  expect(visitor.heard(messages.huntScoreClaimed)).toEqual([[0], [REFUSED], [REFUSED]]);
});

it("deals the best damage again in a sweep, and begins anew at five, on a level that the points decide", () => {
  hunt(1);
  visitor.ask(messages.sweepHunt, [3]);
  visitor.ask(messages.sweepHunt, [2]);
  expect(visitor.heard(messages.huntSwept)).toEqual([[NOTHING_LEFT], [0]]);
  expect(visitor.last(messages.ownGuild)[4]).toBe(60);
  const guild = guildOf(visitor.player);
  // 30 points keep the level, 80 would raise it.
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  visitor.ask(messages.askHuntTips, null);
  visitor.ask(messages.askHuntTips, null);
  expect(visitor.heard(messages.huntTips)).toEqual([[0, "甲"]]);
  expect([record()[10], guild?.id]).toEqual([3, record()[0]]);
});

it("sends who has hunted what he hasn't taken by the next morning, once, and nobody else anything", () => {
  const idle = new Visitor(60, visitor);
  const guild = guildOf(visitor.player);
  if (guild) guilds.join(idle.player, guild);
  endPeriods();
  hunt(1);
  hunt(1);
  visitor.ask(messages.claimHuntScore, [0]);
  const letters = (): number[] => [visitor, idle].map(({ player }) => mails(player).mails.length);
  const before = letters();
  vi.setSystemTime(new Date(2026, 5, 2, 5));
  endPeriods();
  endPeriods();
  expect(letters().map((count, i) => count - (before[i] ?? 0))).toEqual([1, 0]);
});
