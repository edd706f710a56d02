/*
 * Pins down how a share of life turns into a layer and a rest, and which picture each layer gets.
 */
import { expect, it } from "vitest";
import { layerOf, pictureOf } from "./lifeLayers";

it.each([
  [1, { index: 3, rest: 425 }],
  [0.875, { index: 3, rest: 212 }],
  [0.375, { index: 1, rest: 212 }],
  [0.5, { index: 2, rest: 0 }],
  [0, { index: 0, rest: 0 }],
])("of four layers a share of %d leaves %o", (share, left) => expect(layerOf(share, 4)).toEqual(left));

it("colours layers in turn, and the last one on its own", () => {
  const picture = (index: number, layers: number) =>
    pictureOf(index, layers, { path: "life/", colours: [6, 7, 8, 9, 10] });
  // Index 5 is the first to go and takes colour 6; index 1 comes fifth and starts the four again.
  expect([5, 4, 3, 2, 1, 0].map((index) => picture(index, 6))).toEqual(
    [6, 7, 8, 9, 6, 10].map((colour) => `life/${colour}.png`),
  );
  expect(picture(0, 1)).toBe("life/10.png");
});
