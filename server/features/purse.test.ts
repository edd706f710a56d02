/*
 * Tests how a purse pays and earns, and what the client is told of it, in which order. Before each
 * test a fresh role is made on small tables and its send is replaced, so that the messages gather
 * in one list which the tests compare as a whole.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { BOUND_INGOT, COPPER, EXPERIENCE, INGOT } from "../../src/modules/player/currencies";
import {
  changedEquips,
  experience,
  fightValue,
  incomes,
  itemScore,
  loginDays,
  money,
  totalAttributes,
} from "../../src/modules/player/messages";
import { skills } from "../../src/modules/skill/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { World } from "../game/World";
import { wear } from "./equipment";
import { growth, tellDaysPlayed } from "./player";
import { amountOf, earn, pay } from "./purse";

const KILL = 2;
let player: Player;
let told: [id: number, body: unknown][];

beforeEach(async () => {
  await useTables({
    human: [
      { aiId: 1, level: 1, exp: 100, attrs: [[2, 400]] },
      { aiId: 1, level: 2, exp: 200, attrs: [[2, 800]] },
      { aiId: 1, level: 3, exp: 300, attrs: [[2, 1200]] },
    ],
    item_equip: [{ id: 50110101, attrs: [[1, 10]] }],
  });
  const { store } = World.open(null);
  player = World.instance.take(store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  told = [];
  // Spied on only after the role has been taken into the world, so the list starts with what the
  // test itself causes.
  vi.spyOn(player, "send").mockImplementation((id, body) => void told.push([id, body]));
});

it("pays with bound ingots first, and everything or nothing", () => {
  Object.assign(growth(player), { ingot: 50, boundIngot: 30, copper: 10 });
  // The cases share one purse and run in order; a refused one must leave it as it was. 81 bound
  // ingots are more than 30 + 50, and 40 + 45 are too many together though each could be paid
  // alone. Then 40 bound ones take all 30 and 10 free ones, which leaves 40 for the last case.
  const cases: [costs: [number, number][], isPaid: boolean, left: number[]][] = [
    [[[BOUND_INGOT, 81]], false, [50, 30, 10]],
    [
      [
        [BOUND_INGOT, 40],
        [INGOT, 45],
      ],
      false,
      [50, 30, 10],
    ],
    [
      [
        [BOUND_INGOT, 20],
        [COPPER, 11],
      ],
      false,
      [50, 30, 10],
    ],
    [[[COPPER, -5]], false, [50, 30, 10]],
    [
      [
        [BOUND_INGOT, 40],
        [COPPER, 10],
      ],
      true,
      [40, 0, 0],
    ],
    [
      [
        [BOUND_INGOT, 10],
        [INGOT, 30],
      ],
      true,
      [0, 0, 0],
    ],
  ];
  for (const [costs, isPaid, left] of cases) {
    expect(pay(player, costs)).toBe(isPaid);
    const { ingot, boundIngot, copper } = growth(player);
    expect([ingot, boundIngot, copper]).toEqual(left);
  }
  // Only the two payments that succeed tell the client anything.
  expect(told).toEqual([
    [money, [40, 0, 0, 0]],
    [money, [0, 0, 0, 0]],
  ]);
});

it("raises the level, the arts that come with it, then the attributes, up to the highest level", () => {
  // 310 experience at level 1: 100 go for level 2 and 200 for level 3, which leaves 10.
  earn(
    player,
    [
      [EXPERIENCE, 310],
      [COPPER, 5],
    ],
    KILL,
  );
  expect(told).toEqual([
    [money, [0, 100, 10_005, KILL]],
    [experience, [10, 310, KILL, 3]],
    // The first secret art comes with the third level.
    [
      skills,
      [
        [
          [9001, 1],
          [1010, 1],
        ],
        [],
        0,
      ],
    ],
    [totalAttributes, [[[2, 1200]]]],
    [fightValue, [300]],
  ]);
  // Level 3 is the last in the table, so 10 + 1000 is cut to the 300 that it needs.
  earn(player, [[EXPERIENCE, 1000]], KILL);
  expect(growth(player)).toMatchObject({ level: 3, exp: 300 });
});

it("keeps currencies without a place of their own and tells total and gain", () => {
  earn(player, [[93730001, 5]], KILL);
  earn(player, [[93730001, 2]], KILL);
  expect(amountOf(player, 93730001)).toBe(7);
  // The first message carries the total, 5 + 2 = 7, the second just the gain of 2.
  expect(told.slice(-2)).toEqual([
    [itemScore, [93730001, 7, KILL]],
    [incomes, [[[37, 2, 0]], KILL]],
  ]);
});

it("makes a role stronger by what it wears", () => {
  wear(player, [[1, [50110101, 1, 9, null]]]);
  wear(player, [[1, null]]);
  // Fight values are kept with their numbers, other messages only by id, to show the order: 200
  // with the item on, 100 without it.
  expect(told.map(([id, body]) => (id === fightValue ? body : id))).toEqual([
    changedEquips,
    totalAttributes,
    [200],
    changedEquips,
    totalAttributes,
    [100],
  ]);
});

it("counts each day of play once", () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  // Two times on one day and one just after midnight: the count goes 1, 1, 2.
  for (const time of ["2024-05-01T22:00", "2024-05-01T23:59", "2024-05-02T00:01"]) {
    vi.setSystemTime(new Date(time));
    tellDaysPlayed(player);
  }
  vi.useRealTimers();
  expect(told).toEqual([1, 1, 2].map((days) => [loginDays, [days, 0, 0]]));
});
