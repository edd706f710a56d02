/*
 * Checks which pieces bestPieces picks and which places nextStep raises, against small tables for
 * wood alone. Cost rows exist for levels 0 to 2, so level 3 is the top here.
 */
import { beforeAll, expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import type { ItemRecord } from "../player/messages";
import { bestPieces, nextStep } from "./arrays";

const [WOOD, DUST] = [1, 9];
/**
 * piece(4, 1, 5) gives 61141005, whose last digit is what elementOf reads.
 */
const piece = (quality: number, star: number, element: number): number =>
  61_100_000 + quality * 10_000 + star * 1000 + element;
/**
 * The uid is the position in the bag counted from 1, so an expected [0, 3] puts the third piece
 * into the eye.
 */
const bag = (...ids: readonly number[]): ItemRecord[] => ids.map((id, i) => [id, 1, i + 1, null]);

beforeAll(() =>
  useTables({
    five_elements_position_count: [{ element: WOOD, count: 2, eyeQuality: [3, 1], need: [5] }],
    five_elements_position_level: [0, 1, 2].map((index) => ({ element: WOOD, index, cost: [[DUST, 10]] })),
  }),
);

it.each([
  ["the eye wants its own element, good enough", [[0, 0, 0]], bag(piece(3, 0, 1), piece(6, 0, 2), piece(3, 1, 1)), [[0, 3]]],
  ["the first of equals serves one place only", [[1, 0, 0], [2, 0, 0]], bag(piece(4, 1, 5), piece(4, 1, 5)), [[1, 1], [2, 2]]],
  ["what is as good as before stays", [[1, piece(4, 1, 5), 3]], bag(piece(4, 1, 5)), []],
  ["a piece of another kind counts as none", [[1, piece(6, 2, 3), 3]], bag(piece(3, 0, 5)), [[1, 1]]],
] as const)("%s", (_, slots, pieces, best) => {
  expect(bestPieces(WOOD, slots, pieces)).toEqual(best);
}); // biome-ignore format: a case a line

it("raises all places at the lowest level together, and none at the top", () => {
  const [a, b, c] = [piece(3, 1, 1), piece(3, 0, 5), piece(3, 0, 5)];
  // Places 1 and 2 share level 1 and cost 10 each, hence 20. Place 3 has level 0 but is empty, so
  // it does not count as the lowest.
  expect(nextStep(WOOD, [[0, a, 2], [1, b, 1], [2, c, 1], [3, 0, 0]])).toEqual({ places: [1, 2], cost: [DUST, 20] }); // biome-ignore format: one line
  expect(nextStep(WOOD, [[0, a, 3]])).toBeNull();
  // With no place filled, the minimum of nothing is Infinity, for which the table has no row.
  expect(nextStep(WOOD, [[0, 0, 0]])).toBeNull();
});
