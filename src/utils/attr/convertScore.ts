/**
 * Sums weighted attributes in three passes and rounds the total once at the end. Ids in
 * `PER_THOUSANDTH` are first divided by 0.001, so 0.001 of id 9 is worth 10,000 points, while 0.1
 * of id 258, weighted per whole unit, is worth 500. Ids in none of the tables count nothing.
 */
type Weight = readonly [weight: number, attrIds: readonly number[]];

const PER_POINT: readonly Weight[] = [
  [5, [200, 201]],
  [0.25, [2]],
  [5, [202, 203]],
  [10, [4]],
  [4, [5, 6]],
  [3, [7, 8]],
];
const THOUSANDTH = 0.001;
const PER_THOUSANDTH: readonly Weight[] = [
  [10_000, [9]],
  [1250, [10, 11]],
  [10_000, [12]],
  [5000, [13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 164, 165]],
];
const GROWTH_AND_SCHOOLS: Weight = [5000, [23, 24, 25, 26, 258, 259, 260, 261]];

/** The fight score of attributes. Attack and defence count through their physical and magic forms. */
export function convertScore(attr: { getAttrValue(attrId: number): number }): number {
  let score = 0;
  const add = ([weight, attrIds]: Weight, unit = 1): void => {
    for (const id of attrIds) score += (attr.getAttrValue(id) / unit) * weight;
  };
  for (const weight of PER_POINT) add(weight);
  for (const weight of PER_THOUSANDTH) add(weight, THOUSANDTH);
  add(GROWTH_AND_SCHOOLS);
  return Math.round(score);
}
