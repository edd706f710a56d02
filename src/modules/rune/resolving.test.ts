/*
 * Checks the order and the splitting of the rows that resolvable() returns, using small tables
 * loaded beforehand.
 */
import { expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { resolvable } from "./resolving";

const [SPARE, SPARE_TOO, EMPTY, PLAIN, GOOD, WORN] = [78020000, 78030000, 71020001, 72040030, 73050001, 74060001];

it("lists what is only there for it first, then what gives nothing, then what isn't worn, the best first", async () => {
  await useTables({
    item_rune: [
      { id: SPARE_TOO, layer: -1 },
      { id: SPARE, layer: -1 },
    ],
    rune_refine: (
      [
        [SPARE, 2],
        [SPARE_TOO, 3],
        [EMPTY, 2],
        [PLAIN, 4],
        [GOOD, 5],
        [WORN, 6],
      ] as const
    ).map(([id, quality]) => ({
      id,
      quality,
      yields: id === EMPTY ? [] : [[1, 2] as const],
    })),
  });
  // The id 1 is in no table and must drop out. WORN has the highest quality but still comes last,
  // because its type 40 counts as inlaid. GOOD beats PLAIN despite the lower level: 50001 against
  // 40030.
  const records = [WORN, PLAIN, SPARE, GOOD, EMPTY, SPARE_TOO, 1].map((id, uid) => [id, 3, uid, null] as const);
  const rows = resolvable(records, (type) => type === 40);
  const three = (id: number): number[] => [id, id, id];
  expect(rows.map(([id]) => id)).toEqual([SPARE_TOO, SPARE, ...[EMPTY, GOOD, PLAIN, WORN].flatMap(three)]);
  // The two spare stacks stay whole with 3 units; the other four runes split into 4 × 3 = 12 rows
  // of one.
  expect(rows.map(([, count]) => count)).toEqual([3, 3, ...Array(12).fill(1)]);
});
