import { expect, it } from "vitest";
import { colourOf, layerOf } from "./lifeLayers";

it.each([
  [1, { index: 3, rest: 425 }],
  [0.875, { index: 3, rest: 212 }],
  [0.375, { index: 1, rest: 212 }],
  [0.5, { index: 2, rest: 0 }],
  [0, { index: 0, rest: 0 }],
])("of four layers a share of %d leaves %o", (share, left) => expect(layerOf(share, 4)).toEqual(left));

it("colours layers in turn, and the last one on its own", () => {
  expect([5, 4, 3, 2, 1, 0].map((index) => colourOf(index, 6))).toEqual([1, 2, 3, 4, 1, 0]);
  expect(colourOf(0, 1)).toBe(0);
});
