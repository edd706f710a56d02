/*
 * One prayer of ten draws is followed from its cost to the warehouse, the bag and the fortune's
 * reward. The tables are cut down to a few rows, so every number expected follows from them. The
 * steps of the test build on each other and must stay in order.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { hunt } from "../../src/modules/treasure/messages";
import { claimFortune, fortuneClaimed, fortuneState, takenOut, takeOut } from "../../src/modules/zxian_yu/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give, itemsIn } from "./bag";
import { luck } from "./lottery";
import "./zxian_yu";

const [JADE, PRIZE, GIFT] = [94142501, 10120001, 10120002];
const [PRAYERS, WAREHOUSE] = [5, 4];
let player: Player;

beforeEach(async () => {
  await useTables({
    action_open: [{ id: 902530 }],
    item_material: [JADE, PRIZE, GIFT].map((id) => ({ id, stack: 999 })),
    treasure: [{ type: PRAYERS, costs: [[JADE, 1], [JADE, 10], [JADE, 50]], maxBlessing: 0 }], // biome-ignore format: one line
    treasure_pool: [{ id: 1, type: PRAYERS, weight: 1, itemId: PRIZE, count: 2 }],
    jade_fortune: [{ id: 1, need: 8, rewards: [[GIFT, 1]] }],
  });
  // A fixed roll makes the draws the same on each run.
  vi.spyOn(luck, "roll").mockReturnValue(0);
  player = newRole();
  // Just the price of the second choice, ten draws.
  give(player, [[JADE, 10]], 0);
});

it("keeps what prayers bring until it is taken out, and rewards the fortune once", () => {
  ask(player, hunt, [PRAYERS, 1, 0]);
  const [record] = itemsIn(player, WAREHOUSE);
  // Ten draws of 2 pieces make 20, all in the warehouse and none in the bag.
  expect([countOf(player, JADE), record?.[1], countOf(player, PRIZE)]).toEqual([0, 20, 0]);
  expect(ask(player, takeOut, [record?.[2] ?? 0]).get(takenOut)).toEqual([0]);
  expect([itemsIn(player, WAREHOUSE).length, countOf(player, PRIZE)]).toEqual([0, 20]);
  const claimed = ask(player, claimFortune, null);
  // Ten draws less the need of 8 leave a fortune of 2, as the only step was also the last.
  expect([claimed.get(fortuneClaimed), (claimed.get(fortuneState) as number[])[0], countOf(player, GIFT)]).toEqual([
    [0],
    2,
    1,
  ]);
  // A fortune of 2 is short of 8, so the second claim is refused.
  expect(ask(player, claimFortune, null).get(fortuneClaimed)).toEqual([10001]);
});
