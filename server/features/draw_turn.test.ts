/*
 * Spins both wheels through their messages, with a fixed roll and small rounds. The tests follow
 * the big prizes through a round, the reply for the last pet, and the life of a wish.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { chooseWish, jump, jumped, roll, rolled, turnRecord, wishChosen } from "../../src/modules/draw_turn/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import "./draw_turn";
import { luck } from "./lottery";

const [TOKEN, BIG, OTHER_BIG, PLAIN] = [18242513, 10120001, 10120002, 10120003];
const [ROUNDS, PETS] = [1, 3];
let player: Player;

beforeEach(async () => {
  // The isDrop argument tells big prizes (1) from plain ones (0), which may come again and again.
  const unitOf = (unitId: number, turnId: number, roundId: number, itemId: number, isDrop: number) => ({
    unitId,
    turnId,
    roundId,
    item: [[itemId, 1] as const],
    isDrop,
    showrate: 300,
  });
  await useTables({
    action_open: [{ id: 902517 }, { id: 902518 }],
    item_material: [TOKEN, BIG, OTHER_BIG, PLAIN].map((id) => ({ id, stack: 999 })),
    draw_turn: [
      { turnId: ROUNDS, roundId: 1, costItem: [[TOKEN, 1]], drawDiscount: [[10, 90]] },
      { turnId: PETS, roundId: 1, costItem: [[TOKEN, 1]] },
    ],
    draw_turn_unit: [
      unitOf(1, ROUNDS, 1, BIG, 1),
      unitOf(2, ROUNDS, 1, OTHER_BIG, 1),
      unitOf(3, ROUNDS, 1, PLAIN, 0),
      unitOf(4, ROUNDS, 2, PLAIN, 0),
      unitOf(5, PETS, 1, BIG, 1),
      unitOf(6, PETS, 1, OTHER_BIG, 1),
    ],
  });
  vi.spyOn(luck, "roll").mockReturnValue(0);
  player = newRole();
  give(player, [[TOKEN, 11]], 0);
});

it("gives each big prize once a round, and goes on only when all have been won", () => {
  // Nothing has been won yet, so the round cannot be left.
  expect(ask(player, jump, [ROUNDS]).get(jumped)).toEqual([10001]);
  const [, units] = ask(player, roll, [ROUNDS, 10]).get(rolled) as number[][];
  // With the roll at 0 the first unit still available comes: both big ones, then the plain one
  // eight times. Ten spins at 90 percent cost 9 of the 11 tokens.
  expect([units, countOf(player, TOKEN)]).toEqual([[1, 2, 3, 3, 3, 3, 3, 3, 3, 3], 2]);
  // Unit 1 is already won in this round and can't be wished for.
  expect(ask(player, chooseWish, [ROUNDS, 1]).get(wishChosen)).toEqual([10001]);
  expect((ask(player, jump, [ROUNDS]).get(turnRecord) as number[])[1]).toBe(2);
});

it("names no unit for the last pet of a round, but pays it", () => {
  ask(player, roll, [PETS, 1]);
  const [code, units, rewards] = ask(player, roll, [PETS, 1]).get(rolled) as unknown[];
  expect([code, units, rewards, countOf(player, OTHER_BIG)]).toEqual([0, [], [[OTHER_BIG, 1]], 1]);
});

it("keeps a wish until it comes true, also for what has been won before", () => {
  // The high roll picks the last unit, the plain 3; later rolls are 0 again.
  vi.spyOn(luck, "roll").mockReturnValueOnce(0.99);
  ask(player, roll, [ROUNDS, 1]);
  ask(player, chooseWish, [ROUNDS, 3]);
  const wishAfter = () => (ask(player, roll, [ROUNDS, 1]).get(turnRecord) as number[])[2];
  // Units 1 and 2 come first and leave the wish alone. Only then is 3 drawn, which clears it.
  expect([wishAfter(), wishAfter(), wishAfter()]).toEqual([3, 3, 0]);
});
