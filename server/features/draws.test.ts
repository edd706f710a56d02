/*
 * Sends draw requests for a fresh role with the child tables loaded, and checks the refusals, both
 * ends of the weighted pick and the coins left after spending. A spy fixes the lottery's roll, so
 * the card drawn follows from the share alone.
 */
import { beforeEach, expect, it, vi } from "vitest";
import childRows from "../../content/rows/children";
import { draw, drawn } from "../../src/modules/draw/messages";
import { CHARM } from "../../src/modules/marriage/items";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give, spend } from "./bag";
import "./draws";
import { luck } from "./lottery";

const [SMALL, LARGE] = [40_001, 40_002];
const [FIRST, LAST] = [17940103, 17840103];
const DRAW_COIN = 95430001;
let player: Player;

beforeEach(async () => {
  await useTables(childRows);
  player = newRole();
});

it("draws by weight, from pools that are paid for", () => {
  const from = (pool: number, count: number) => ask(player, draw, [pool, count]).get(drawn);
  // The role owns nothing yet, so the first request gets as far as the price and fails there. 7 is
  // not a permitted count and is refused before that.
  expect([from(LARGE, 1), from(SMALL, 7), from(1, 1)]).toEqual([
    [12020, LARGE, 1, []],
    [10001, SMALL, 7, []],
    [10001, 1, 1, []],
  ]);
  give(player, [[CHARM, 3]], 0);
  const roll = vi.spyOn(luck, "roll");
  const drawnAt = (share: number) => {
    roll.mockReturnValue(share);
    return from(LARGE, 1);
  };
  // A share of 0 lands on the first unit, one just below 1 on the last. Each draw spends one
  // charm, so one of the three remains.
  expect(drawnAt(0)).toEqual([0, LARGE, 1, [[FIRST, 1]]]);
  expect(drawnAt(0.9999)).toEqual([0, LARGE, 1, [[LAST, 20]]]);
  expect([countOf(player, CHARM), countOf(player, FIRST), countOf(player, LAST)]).toEqual([1, 1, 20]);
});

it("keeps the coins that draws bring in the purse, though looks with such numbers have a bag", async () => {
  await useTables({ blend: [{ id: 900301, numbers: [54] }] });
  give(player, [[DRAW_COIN, 133]], 0);
  expect([spend(player, [[DRAW_COIN, 33]]), countOf(player, DRAW_COIN)]).toEqual([true, 100]);
});
