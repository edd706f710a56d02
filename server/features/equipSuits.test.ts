/*
 * Lights the parts of two suits in turn and checks what fits, that a part counts once, and that
 * completing the first suit pays and opens the second.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import { lightPart, partLit, suits } from "../../src/modules/equipSuit/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf } from "./bag";
import { worn } from "./equipment";
import "./equipSuits";

const INGOTS = 90240001;
const [PLAIN, FINE] = [11, 12];
/**
 * The id carries quality and part: piece(1, 3) is 50131011.
 */
const piece = (part: number, quality: number): number => 50_100_000 + quality * 10_000 + 1000 + part * 10 + 1;
let player: Player;

beforeEach(async () => {
  // The middle number of the grade is 2 for the plain suit and 3 for the fine one. Pieces of
  // quality 3 do for both, one of quality 1 does not do for the plain suit.
  const equip_suit = [PLAIN, FINE].map((id, i) => ({ id, grade: [1, 2 + i, 1], rewards: [[INGOTS, 5] as const] }));
  await useTables({ equip_suit, action_open: [{ id: 194 }] }, attributes);
  player = newRole();
});

it("lights a part for what is worn there, once; a complete suit pays and opens the next one", () => {
  const light = (suit: number, part: number): unknown =>
    (ask(player, lightPart, [suit, part]).get(partLit as never) as readonly number[])[0];
  const wear = (part: number, quality: number): void => {
    worn(player)[part] = [piece(part, quality), 1, part, null];
  };
  wear(1, 1);
  expect(light(PLAIN, 1)).toBe(10001);
  for (let part = 1; part <= 8; part++) wear(part, 3);
  const before = countOf(player, INGOTS);
  // The fine suit is refused although the piece fits, because the plain one is incomplete.
  expect([light(FINE, 1), light(PLAIN, 1), light(PLAIN, 1)]).toEqual([10001, 0, 10001]);
  // Stops at part 7, so the reward is still due when part 8 is lit.
  for (let part = 2; part < 8; part++) light(PLAIN, part);
  expect(countOf(player, INGOTS)).toBe(before);
  expect(ask(player, lightPart, [PLAIN, 8]).get(suits as never)).toEqual([
    [PLAIN],
    [[PLAIN, [1, 2, 3, 4, 5, 6, 7, 8]]],
  ]);
  expect([countOf(player, INGOTS) - before, light(FINE, 1)]).toEqual([5, 0]);
});
