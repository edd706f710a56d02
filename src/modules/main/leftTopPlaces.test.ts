/*
 * Checks columnPlace while the column has room, after it overflows and when nothing is left.
 */
import { expect, it } from "vitest";
import { columnPlace } from "./leftTopPlaces";

// With 2 rows, 2 + 1 - 2 = 1 place remains per column, at y 255 + 85 = 340.
it.each([
  { m: 1, rows: 1, place: { x: 15, y: 340 } },
  { m: 2, rows: 1, place: { x: 125, y: 255 } },
  { m: 3, rows: 1, place: { x: 125, y: 340 } },
  { m: 4, rows: 1, place: { x: 210, y: 255 } },
  { m: 2, rows: 2, place: { x: 125, y: 340 } },
  { m: 1, rows: 3, place: { x: 15, y: 340 } },
  { m: 2, rows: 3, place: null },
])("puts entry $m of the column beside $rows rows at $place", ({ m, rows, place }) =>
  expect(columnPlace(m, rows)).toEqual(place),
);
