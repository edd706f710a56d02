/*
 * Checks which background and effect a worth gets from a table of three tiers, with one widget fed
 * three worths in a row.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { CompShenJia } from "./CompShenJia";

beforeAll(() =>
  useTables({
    shenjia_display: [
      { range: [0, 9999], bg: "plain.png" },
      { range: [10_000, 20_000], effect: "shine", pos: [3, 4] },
      { range: [20_001, 30_000], bg: "rich.png" },
    ],
  }),
);
afterAll(() => useTables({}));

it("frames a worth by its size; what is beyond all sizes is framed like the largest", () => {
  const comp = CompShenJia.create();
  const shown = [9999, 12_345, 100_000_000].map((worth) => {
    comp.setValue(worth);
    return [comp.txtShenjia.value, comp.bg.skin, comp.effectCon.numChildren];
  });
  // 12,345 falls in the second tier, which has no bg, so plain.png stays from the worth before;
  // the last worth removes the effect again.
  expect(shown).toEqual([
    ["9999", "plain.png", 0],
    ["1.2万", "plain.png", 1],
    ["1亿", "rich.png", 0],
  ]);
});
