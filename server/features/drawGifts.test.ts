/*
 * Plays draws of ten through the real message handlers and looks at what they cost, what the gift
 * counters say and which letters arrive. A small pool with one plain and one great card, and a
 * fixed roll, make each result predictable.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { claimGift, draw, drawn, giftClaimed, gifts } from "../../src/modules/draw/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import "./drawGifts";
import { luck } from "./lottery";
import { mailsOf } from "./mail";
import { growth } from "./player";

const [TICKET, PLAIN, GREAT, INGOT] = [18242511, 10120001, 10150002, 90140001];
const POOL = 391;
let player: Player;

beforeEach(async () => {
  // Quality is read from the item id: 10150002 gives 1015 and so 5, which counts as red, while
  // 10120001 gives 2.
  await useTables({
    action_open: [{ id: POOL }],
    item_material: [TICKET, PLAIN, GREAT].map((id) => ({ id, stack: 999, quality: Math.floor(id / 10_000) % 10 })),
    draw_pool: [{ id: POOL, funcId: POOL, price: [[TICKET, 1] as const, [INGOT, 100] as const] }],
    draw_unit: [
      { id: 1, pool: POOL, weight: 99, rewards: [[PLAIN, 1]] },
      { id: 2, pool: POOL, weight: 1, rewards: [[GREAT, 1]] },
    ],
    draw_gift: [{ id: 302, type: 3, gift: 2, need: 10, rewards: [[TICKET, 7]] }],
    draw_unit_special: [{ id: 1, poolId: POOL, times: 12, unitId: 2 }],
  });
  // A roll of 0 brings the plain card, so a great one can only come from the promise for draw 12.
  vi.spyOn(luck, "roll").mockReturnValue(0);
  player = newRole();
});

it("takes what pays for all draws at once, and brings what it has promised for the twelfth", () => {
  give(player, [[TICKET, 10]], 0);
  // Tickets and ingots together last for exactly two draws of ten; the third is turned down below.
  Object.assign(growth(player), { ingot: 900 });
  const ten = () => ask(player, draw, [POOL, 10]);
  const [first, second] = [ten(), ten()];
  expect([first.get(drawn), second.get(drawn)].map((reply) => (reply as number[])[0])).toEqual([0, 0]);
  expect([countOf(player, TICKET), growth(player).ingot, countOf(player, GREAT)]).toEqual([0, 0, 1]);
  // Two points, and bad luck but once: the second time had the great card.
  expect((second.get(gifts) as number[][])[1]).toEqual([2, 1, 10]);
  expect((ten().get(drawn) as number[])[0]).toBe(12020);
});

it("sends what the luck of ten cards has earned before the next ten have theirs", () => {
  give(player, [[TICKET, 30]], 0);
  const ten = () => ask(player, draw, [POOL, 10]);
  ten();
  ten();
  // The second ten held the great card and earned the gift, but it can still be claimed by hand,
  // so no letter yet.
  expect(mailsOf(player)).toEqual([]);
  ten();
  expect(mailsOf(player).map((letter) => letter[6])).toEqual([[[TICKET, 7, 0, null]]]);
  // The letter has marked the gift as taken, so claiming it now is refused.
  expect(ask(player, claimGift, [3, 2]).get(giftClaimed)).toEqual([10001, 3, 2]);
});
