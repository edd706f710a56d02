/*
 * Plays visits to the boss cities under a fake clock and checks what the server answers:
 * allowances and points after kills, the news of a gathered crystal, the hours of the last city,
 * and how guilds fill the ranked places. Tables are loaded anew before each test, and the clock
 * starts from the same minute.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import cityRows from "../../content/rows/bosscity";
import skills from "../../content/rows/skills";
import { gather } from "../../src/game/scene/messages";
import { guildSlots } from "../../src/modules/bosscity/guildSlots";
import * as messages from "../../src/modules/bosscity/messages";
import { ACTIVITY_POINTS } from "../../src/modules/bosscity/places";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { bosses } from "../../src/modules/dungeon/messages";
import { GrownVisitor } from "../../test/GrownVisitor";
import { useTables } from "../../tools/tables/useTables";
import { Room } from "../scene/Room";
import { amountOf } from "./purse";
import "./bosscity";
import { visitOf } from "./scene";

// Vitest lifts this above the imports, so the rooms get the open ground from the start.
vi.mock("../scene/maps", () => import("../../test/openGround"));

/**
 * These are map ids; bosscity.ts uses the same names for scene types.
 */
const [LOCAL, OUTER, OTHER] = [3000, 3001, 3003];
const CLOSED = 11082;

beforeEach(async () => {
  // Months count from 0, so this is 3 June, 12:01 local time, when the last city is open.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12, 1) });
  await useTables({ scene: [{ id: 1001 }] }, attributes, skills, bag, cityRows);
});
afterEach(() => void vi.useRealTimers());

/**
 * Reports a blow of 100 to the room's guests before the kill. Rewards go to those in the damage
 * list, so without the blow the visitor would win nothing.
 */
function beat(visitor: GrownVisitor): void {
  const [beast] = visitor.alive;
  const { fighter, room } = visitOf(visitor.player) ?? {};
  if (!beast || !fighter || !room) throw new Error("nobody is there");
  for (const guest of Room.guests) guest.struck?.(room, beast, fighter, 100);
  visitor.kill(beast);
}

it("pays a boss at every level as long as kills are left, and the first city as often as one likes", () => {
  const visitor = new GrownVisitor(150);
  const left = () => {
    visitor.ask(messages.askLimits, null);
    return visitor.last(messages.limits)[3];
  };
  expect([left(), visitor.enter(OUTER)]).toEqual([[10, 5, 3], 0]);
  beat(visitor);
  expect([left(), amountOf(visitor.player, ACTIVITY_POINTS)]).toEqual([[9, 5, 3], 8]);
  expect(visitor.enter(LOCAL, 2)).toBe(0);
  beat(visitor);
  // The first city pays without touching the allowance, so the 9 stays.
  expect(left()).toEqual([9, 5, 3]);
  visitor.ask(messages.askCity, null);
  expect(visitor.last(messages.city)[0].map(([area]) => area)).toContain(2);
});

it("tells of a gathered crystal also who waits for it elsewhere", () => {
  const [visitor, waiting] = [new GrownVisitor(60), new GrownVisitor(60)];
  expect(visitor.enter(OUTER)).toBe(0);
  const { room, fighter } = visitOf(visitor.player) ?? {};
  const [npc] = [...(room?.npcs.values() ?? [])].filter(([, occ]) => DataCfg.getCfgById("npc", occ)?.gatherMs);
  if (!npc || !fighter) throw new Error("there is no crystal");
  fighter.cell = { x: npc[4][0] ?? 0, y: npc[4][1] ?? 0 };
  // Only messages after this count, so that earlier boss lists can't satisfy the check.
  const before = waiting.heard(bosses).length;
  visitor.ask(gather, [npc[0], 0]);
  // Ten seconds are far less than the two minutes until a crystal returns, so the row must come
  // from the taking.
  vi.advanceTimersByTime(10_000);
  const rows = waiting.heard(bosses).slice(before);
  expect(rows.flatMap(([list]) => list.map(([occ]) => occ))).toContain(npc[1]);
});

it("opens the last city for an hour, every two hours", () => {
  const visitor = new GrownVisitor(60);
  expect(visitor.enter(OTHER)).toBe(0);
  vi.setSystemTime(new Date(2026, 5, 3, 13, 1));
  expect(visitor.enter(OTHER)).toBe(CLOSED);
});

it("gives each place to the first guild left that has points enough", async () => {
  const row = (first: number, last: number, rankCondition: number) => ({
    rankType: 8611010,
    rankRange: [first, last],
    rankCondition,
  });
  await useTables({ rank_email: [row(1, 1, 1000), row(2, 2, 400), row(3, 5, 0)] });
  // Here guilds are plain numbers that are their own points. 900 misses the 1000 for place 1 and
  // takes place 2, 500 and 100 follow, and nobody is left for place 5.
  const slots = guildSlots([900, 500, 100], (points) => points);
  expect(slots.map(([rank, guild]) => [rank, guild])).toEqual([
    [1, null],
    [2, 900],
    [3, 500],
    [4, 100],
    [5, null],
  ]);
});
