/*
 * Checks how the current and next lists are paired, with each row written as [id, value,
 * nextValue].
 */
import { expect, it } from "vitest";
import { CompAttrListItemVO } from "./CompAttrListItemVO";

const rows = (...lists: Parameters<typeof CompAttrListItemVO.CreateAttItemList>): number[][] =>
  CompAttrListItemVO.CreateAttItemList(...lists).map(({ id, value, nextValue }) => [id, value, nextValue]);

it("lists what an attribute is now and at the next level, by its place in the lists", () => {
  const next = [
    [1, 0],
    [2, 50],
  ] as const;
  expect(rows([], next)).toEqual([[2, 0, 50]]);
  // The row keeps id 1 although the next list says 5: only the index pairs them.
  expect(rows([[1, 10]], [[5, 20]])).toEqual([[1, 10, 20]]);
  expect(rows([[1, 10]], null)).toEqual([[1, 10, 0]]);
});
