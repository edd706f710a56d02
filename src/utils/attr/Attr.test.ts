/*
 * Follows vectors of attribute pairs through setting, adding, scaling, rounding, fight values and
 * scores. `attr` builds a vector, and `toMsg` shows most results, without values near zero or ids
 * beyond the slots. The blend table is filled before the tests because `addRatioAttr` reads its
 * ratio there.
 */
import { beforeAll, expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { Attr, parserConfigAttr } from "./Attr";
import type { AttrPair } from "./attributes";

beforeAll(() => useTables({ blend: [{ id: 61003, numbers: [5000] }] }));

const attr = (...pairs: AttrPair[]): Attr => new Attr().fromMsg(pairs);

it("takes lists of pairs and gives back what counts", () => {
  // The later pair for id 1 wins, so 50 + 10 is 60. The value 0.0000005 is under the threshold of
  // 0.000001 and vanishes; 9001 lies beyond the slots and shows through `getAttrValue` alone.
  const vector = attr([5, 0.0000005], [6, -0.000002], [1, 100], [1, 50], [9001, 7]);
  vector.addAttrValue(1, 10);
  vector.addAttrValue(9002, 3);
  expect(vector.toMsg()).toEqual([
    [1, 60],
    [6, -0.000002],
  ]);
  expect([9001, 9002, 9003].map((id) => vector.getAttrValue(id))).toEqual([7, 3, 0]);
  vector.clear();
  expect([vector.toMsg(), vector.getAttrValue(9001)]).toEqual([[], 0]);
  expect(parserConfigAttr([null, [2, 4], undefined]).toMsg()).toEqual([[2, 4]]);
  expect(parserConfigAttr(null).toMsg()).toEqual([]);
});

it("adds, scales and rounds", () => {
  // Worked sums on [1, 10]: `addAttrFix` adds 4 × 0.5 for 12, `basePerAddition` 100 × 0.5 for 60,
  // `petPerAddition` 100 × (0.25 + 0.5 + 0.25) for 110. A divisor near zero changes nothing.
  const cases: [change: (vector: Attr) => void, result: AttrPair[]][] = [
    [
      (v) => v.addRideAttr(attr([2, 1], [171, 5]), false),
      [
        [1, 10],
        [2, 1],
        [171, 300],
      ],
    ],
    [
      (v) => v.addRideAttr(attr([171, 5]), true),
      [
        [1, 10],
        [171, 305],
      ],
    ],
    [
      (v) => v.addAttrFix(attr([1, 4]), 0.5),
      [
        [1, 12],
        [171, 300],
      ],
    ],
    [
      (v) => v.addAttrPer(attr([1, 4], [16, 0.1])),
      [
        [1, 10],
        [16, 0.1],
        [171, 300],
      ],
    ],
    [
      (v) => v.basePerAddition(attr([1, 100], [5, 10]), attr([16, 0.5], [163, 1])),
      [
        [1, 60],
        [5, 10],
        [171, 300],
      ],
    ],
    [
      (v) => v.petPerAddition(attr([1, 100]), attr([16, 0.5]), attr([69, 0.25], [114, 0.25])),
      [
        [1, 110],
        [171, 300],
      ],
    ],
    [
      (v) => v.divPer(0.0000001),
      [
        [1, 10],
        [171, 300],
      ],
    ],
    [
      (v) => v.divPer(2),
      [
        [1, 5],
        [171, 150],
      ],
    ],
  ];
  for (const [change, result] of cases) {
    const vector = attr([1, 10], [171, 300]);
    change(vector);
    expect(vector.toMsg()).toEqual(result);
  }
  // Math.round takes halves upwards, so 2.5 is 3 but -2.5 is -2; ids 7 and 9 keep five decimals.
  expect(attr([9, 12.345678], [1, 2.5], [2, -2.5], [7, 7.123456]).round().toMsg()).toEqual([
    [1, 3],
    [2, -2],
    [7, 7.12346],
    [9, 12.34568],
  ]);
});

it("gives a share of the next level while it is under way, and nothing without one", () => {
  const now = attr([1, 100], [2, 50]);
  const next = attr([1, 200], [2, 40]);
  const vector = new Attr();
  // The table's 5000 acts as a half: (200 - 100) × 0.5 × 3 / 10 is 15. Id 2 falls from 50 to 40
  // and gets nothing.
  vector.addRatioAttr(now, next, 3, 10);
  vector.addRatioAttr(now, next, 3, 0);
  vector.addRatioAttr(now, null, 3, 10);
  expect(vector.toMsg()).toEqual([[1, 15]]);
});

it("turns attributes into those of a fight and into a score", () => {
  // Level 4 gives round(4 / 3) = 1 growth step, so id 1 is 100 + 100 × 0.1 + 10 = 120. Id 200
  // becomes (50 + 120) × 1.2 = 204, and 362 becomes 10 × 1.5 = 15.
  const fight = attr([1, 100], [16, 0.1], [23, 10], [200, 50], [258, 0.2], [365, 0.5], [362, 10]).getFightAttr(4);
  expect([1, 200, 201, 202, 362, 363, 365].map((id) => fight.get(id))).toEqual([120, 204, 120, 0, 15, 0, 0.5]);
  const scores = [attr([200, 100], [2, 1000]), attr([9, 0.001]), attr([1, 1000]), attr([23, 1], [258, 0.1])];
  expect(scores.map((vector) => vector.convertFight())).toEqual([750, 10_000, 0, 5500]);
});
