/*
 * Draws go through the real request, on one hunt with a common and a rare prize. The tests follow
 * how a draw is paid for, and then the first gift and the bar of luck.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { hunt, hunted } from "../../src/modules/treasure/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import "./hunts";
import { luck } from "./lottery";
import { growth } from "./player";

const [KEY, PLAIN, BEST, FIRST] = [18242501, 10120001, 10120002, 10120003];
let player: Player;

beforeEach(async () => {
  await useTables({
    blend: [{ id: 10001, numbers: [99] }],
    action_open: [{ id: 92 }],
    item_material: [KEY, PLAIN, BEST, FIRST].map((id) => ({ id, stack: 999, mallId: id })),
    mall: [{ id: KEY, itemId: KEY, count: 1, price: [90240001, 10], limit: [0, 0] }],
    treasure: [
      {
        type: 0,
        maxBlessing: 15,
        best: [BEST],
        firstRewards: [[], [FIRST, 1], []],
        costs: [1, 10, 50].map((count) => [KEY, count] as const),
      },
    ],
    treasure_pool: [
      { id: 1, type: 0, weight: 1, itemId: BEST, count: 1 },
      { id: 2, type: 0, weight: 99, itemId: PLAIN, count: 2 },
    ],
  });
  // With weights of 1 and 99, a roll in the middle falls on the common prize, so the best can come
  // only from a full bar.
  vi.spyOn(luck, "roll").mockReturnValue(0.5);
  player = newRole();
  // At 10 a key, this buys exactly the ten keys of one larger draw.
  Object.assign(growth(player), { ingot: 0, boundIngot: 100 });
});

const draw = (grade: number, buys = 0) => ask(player, hunt, [0, grade, buys]).get(hunted) as [number, number, number[]];

it("draws for keys, buys those that are missing only when it may, and is free once a day", () => {
  // The first draw is the free one of the day; the other two lack keys and may not buy them.
  expect([draw(0)[1], draw(0)[1], draw(1)[1]]).toEqual([0, 12020, 12020]);
  expect([draw(1, 1)[1], growth(player).boundIngot, countOf(player, KEY)]).toEqual([0, 0, 0]);
  // The money is gone now. The free draw brought 2 and the ten draws 9 * 2, as the gift took the
  // place of one prize.
  expect([draw(1, 1)[1], countOf(player, PLAIN)]).toEqual([12016, 20]);
});

it("brings what it has promised: the first ten draws a gift, a full bar the best", () => {
  give(player, [[KEY, 20]], 0);
  const [[, , first], [, , second]] = [draw(1), draw(1)];
  // Ten draws leave the bar at 10, so the fifth of the next ten fills it to 15: hence place 4.
  expect([first[0], first.includes(BEST), second.indexOf(BEST), countOf(player, FIRST)]).toEqual([FIRST, false, 4, 1]);
});
