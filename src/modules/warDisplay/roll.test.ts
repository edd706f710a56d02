/*
 * Checks six steps of the roll, including 9 turning to 0 and a leading zero.
 */
import { expect, it } from "vitest";
import { roll } from "./roll";

it.each([
  ["1250", [2361, 3472, 4583, 5694, 6705, 7816]],
  ["95", [6, 17, 28, 39, 40, 51]],
])("%s rolls through %j", (from, shown) => {
  let digits = from;
  const next = (): number => Number((digits = roll(digits)));
  expect(shown.map(next)).toEqual(shown);
});
