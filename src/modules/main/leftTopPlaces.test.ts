import { expect, it } from "vitest";
import { columnPlace } from "./leftTopPlaces";

it.each([
  { m: 4, rows: 2, place: { x: 15, y: 595 } },
  { m: 5, rows: 2, place: { x: 125, y: 340 } },
  { m: 8, rows: 2, place: { x: 125, y: 595 } },
  { m: 9, rows: 2, place: { x: 210, y: 340 } },
  { m: 4, rows: 6, place: { x: 15, y: 595 } },
  { m: 5, rows: 6, place: null },
])("puts entry $m of the column beside $rows rows at $place", ({ m, rows, place }) =>
  expect(columnPlace(m, rows)).toEqual(place),
);
