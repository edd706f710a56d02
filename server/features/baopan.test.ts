/*
 * Checks the two kinds of plate draws by sending requests and reading the prizes, the used places
 * and the letters that follow. Both kinds get the same small pool, with five plain places and one
 * great prize, and each test starts with a new role and 16 pearls.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { drawPlate, plateDrawn, plates } from "../../src/modules/baopan/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { endPeriods, weeks } from "../game/periods";
import { countOf, give } from "./bag";
import "./baopan";
import { luck } from "./lottery";
import { mailsOf } from "./mail";

const [PEARL, PLAIN, GREAT] = [18242515, 10120001, 10120002];
const [LUCK, SPIRIT] = [1, 2];
let player: Player;

beforeEach(async () => {
  const pool = [1, 2, 3, 4, 5].map((place) => [PLAIN, 1, 10, place]);
  const of = (type: number) => ({
    type,
    pool,
    bigaward: [[GREAT, 1, 1, 6]],
    luckyPool: 3,
    cost: [[PEARL, 1] as const],
    tasks: [
      [5, PLAIN, 7],
      [50, GREAT, 1],
    ],
  });
  await useTables({
    action_open: [{ id: 902521 }, { id: 902522 }],
    item_material: [PEARL, PLAIN, GREAT].map((id) => ({ id, stack: 999 })),
    baopan: [of(LUCK), of(SPIRIT)],
  });
  // A fixed roll takes chance out of the draws, so the order of prizes can be foretold.
  vi.spyOn(luck, "roll").mockReturnValue(0);
  player = newRole();
  give(player, [[PEARL, 16]], 0);
});

it("makes sure of a great prize once the bar is full", () => {
  const [, rewards] = ask(player, drawPlate, [4, LUCK]).get(plateDrawn) as number[][][];
  expect(rewards?.map(([itemId]) => itemId)).toEqual([PLAIN, PLAIN, PLAIN, GREAT]);
});

it("empties its pools before it fills them anew, and keeps silent about what can't be paid", () => {
  const used = (count: number) => (ask(player, drawPlate, [count, SPIRIT]).get(plates) as unknown[])[1];
  // The second call brings the draws to 3 + 8 = 11, which uses up the pools, great prize included,
  // and the used places start again from an empty list.
  expect([used(3), used(8), countOf(player, GREAT)]).toEqual([[[1, 2], [2, 1]], [], 1]); // biome-ignore format: one line
  expect(ask(player, drawPlate, [50, SPIRIT]).size).toBe(0);
});

it("sends by letter what was reached and not taken when the week ended, once", () => {
  // Eight draws reach the task at 5 but not the one at 50, so the letter holds 7 plain items only.
  ask(player, drawPlate, [8, SPIRIT]);
  vi.spyOn(clock, "now").mockReturnValue(weeks().end + 1);
  // The second run must find nothing left to send.
  for (const _ of [1, 2]) endPeriods();
  expect(mailsOf(player).map((mail) => mail[6])).toEqual([[[PLAIN, 7, 0, null]]]);
});
