/*
 * Checks that the order puts prerequisites first and repeats none.
 */
import { expect, it } from "vitest";
import type { Feature } from "./Feature";
import { inOrder } from "./registerFeatures";

it("sets every feature up once, behind those that it comes after", () => {
  const ground: Feature = {};
  const screen: Feature = { after: [ground] };
  const fight: Feature = { after: [screen, ground] };
  const bag: Feature = {};
  // The fight comes before its prerequisites here, so the walk through `after` must pull ground,
  // then screen, ahead of it.
  const order = inOrder([bag, fight, ground, screen]);
  expect(order.map((feature) => [bag, ground, screen, fight].indexOf(feature))).toEqual([0, 1, 2, 3]);
});
