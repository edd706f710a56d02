/*
 * Compares the path finder with a plain search on a scattered map, then checks closed ends and
 * links on a map cut in two by a wall. Costs are compared instead of cells, since several ways can
 * be equally short.
 */
import { expect, test } from "vitest";
import { PlainSearch } from "../../../test/PlainSearch";
import { AStar, type Bridge } from "./AStar";
import type { Cell } from "./cells";

const SIZE = 40;
/**
 * The area bits give (0x70 & 112) >> 4 = 7, above the default motion of 5, so the cell is closed.
 */
const WALL = 0x70;

function mapOf(isWall: (x: number, y: number) => boolean, links: readonly Bridge[] = []): AStar {
  const cells = Uint8Array.from({ length: SIZE * SIZE }, (_, i) => (isWall(i % SIZE, Math.floor(i / SIZE)) ? WALL : 0));
  const map = new AStar();
  map.reset(cells, SIZE * 32, SIZE * 24, 32, 24, links);
  return map;
}

/** A third of the cells, scattered but always the same. */
const scattered = (x: number, y: number): boolean => ((x * 7919 + y * 104_729 + x * y * 31) >> 2) % 3 === 0;

/**
 * Measures with cells of 4 by 3, so a diagonal step costs 5 as in AStar. Straight runs add up the
 * same when only their turning points are listed.
 */
const cost = (way: readonly Cell[]): number =>
  way.reduce((sum, to, i) => {
    const from = way[i - 1] ?? to;
    return sum + Math.hypot((to.x - from.x) * 4, (to.y - from.y) * 3);
  }, 0);

test("goes the ways of a plain search", () => {
  const map = mapOf(scattered);
  const plain = new PlainSearch(SIZE, scattered);
  let found = 0;
  for (let i = 0; i < 300; i++) {
    const [start, end] = [i * 13, i * 29 + 800].map((at) => ({ x: at % SIZE, y: Math.floor(at / SIZE) % SIZE }));
    if (!start || !end || scattered(start.x, start.y) || scattered(end.x, end.y)) continue;
    const way = plain.find(start, end);
    if (way.length < 2) continue;
    found++;
    expect(cost([...map.find(start.x, start.y, end.x, end.y), start])).toBeCloseTo(cost(way));
  }
  // Many rounds are skipped for closed or unconnected ends; this makes sure that enough were
  // really compared.
  expect(found).toBeGreaterThan(50);
});

test("ends beside what is closed, and takes links", () => {
  const river = (x: number): boolean => x === 20;
  expect(mapOf(river).find(10, 10, 30, 10)).toEqual([{ x: 19, y: 10 }]);
  expect(mapOf(river).find(10, 10, 20, 10)).toEqual([{ x: 19, y: 10 }]);
  expect(mapOf(river).find(10, 10, 10, 10)).toEqual([]);
  // All three places lie on one row, yet the ends of the link must stay in the path.
  const bridge = { sourX: 19, sourY: 10, desX: 21, desY: 10 };
  expect(mapOf(river, [bridge]).find(10, 10, 30, 10)).toEqual([
    { x: 30, y: 10 },
    { x: 21, y: 10 },
    { x: 19, y: 10 },
  ]);
});
