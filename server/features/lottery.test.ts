/*
 * Checks the drawing by weights, the guarantee bar and the list of wins; where chance matters, the
 * roll is replaced by fixed numbers.
 */
import { expect, it, vi } from "vitest";
import { chancesOf } from "../../src/modules/common/chances";
import { newRole } from "../../test/serverAnswers";
import { luck, pick, pickWith, winsOf, won } from "./lottery";

const [RARE, PLAIN] = [
  { id: 7, weight: 1 },
  { id: 8, weight: 3 },
];
const pool = [RARE, { id: 0, weight: 0 }, PLAIN];

it("draws by the odds that it shows", () => {
  const roll = vi.spyOn(luck, "roll");
  // The rolls 0, 0.01 up to 0.99 cover the range evenly, so the shares of 100 draws can equal the
  // chances exactly.
  const rolls = Array.from({ length: 100 }, (_, i) => i / 100);
  const drawn = rolls.map((at) => {
    roll.mockReturnValue(at);
    return pick(pool);
  });
  expect(pool.map((row) => drawn.filter((one) => one === row).length / 100)).toEqual(chancesOf(pool));
  expect([pick([]), chancesOf([])]).toEqual([null, []]);
  roll.mockRestore();
});

it("gives a best item whenever the bar is full", () => {
  vi.spyOn(luck, "roll").mockReturnValue(0.9);
  const guarantee = { full: 4, isBest: (row: typeof RARE) => row === RARE };
  // From 2 the bar goes to 3, then to 4, which is full: the second draw is the best one and
  // empties it, and three more leave it at 3.
  expect(pickWith(pool, 5, 2, guarantee)).toEqual([[PLAIN, RARE, PLAIN, PLAIN, PLAIN], 3]);
  vi.mocked(luck.roll).mockRestore();
});

it("tells the latest wins of the best items, of sample people first", () => {
  const player = newRole();
  const best = [RARE.id];
  expect([winsOf(player, "wheel", best).length, winsOf(player, "none", [])]).toEqual([25, []]);
  won(player, "wheel", best, [
    [PLAIN.id, 1],
    [RARE.id, 2],
  ]);
  expect([winsOf(player, "wheel", best).length, winsOf(player, "wheel", best).at(-1)]).toEqual([
    25,
    ["霁月", RARE.id, 2],
  ]);
});
