import { AStar } from "../../../src/game/map/AStar";
import type { Cell } from "../../../src/game/map/cells";
import { PlainSearch } from "./PlainSearch";

// Ways on a large map of scattered walls, beside a search as textbooks have it.

const SIZE = 256;
const PATHS = 200;
const ROUNDS = 15;
const WALL = 0x70;
const CELL = { width: 32, height: 24 };

const cells = Uint8Array.from({ length: SIZE * SIZE }, () => (Math.random() < 1 / 3 ? WALL : 0));
const isWall = (x: number, y: number): boolean => cells[y * SIZE + x] === WALL;

function somewhere(): Cell {
  const cell = { x: Math.floor(Math.random() * SIZE), y: Math.floor(Math.random() * SIZE) };
  return isWall(cell.x, cell.y) ? somewhere() : cell;
}

/** Pixels from the start along a way that is listed from its end. */
function lengthOf(start: Cell, way: readonly Cell[]): number {
  return way.reduceRight(
    ({ length, from }, to) => ({
      length: length + Math.hypot((to.x - from.x) * CELL.width, (to.y - from.y) * CELL.height),
      from: to,
    }),
    { length: 0, from: start },
  ).length;
}

/** The best of some rounds: other work on the machine only ever adds. */
function time(run: () => void): number {
  const rounds = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return Math.min(...rounds);
}

export function measurePaths(): void {
  const plain = new PlainSearch(SIZE, isWall);
  const own = new AStar();
  own.reset(cells, SIZE * CELL.width, SIZE * CELL.height, CELL.width, CELL.height);
  const trips: (readonly [Cell, Cell])[] = [];
  while (trips.length < PATHS) {
    const trip = [somewhere(), somewhere()] as const;
    if (plain.find(...trip).length > 1) trips.push(trip);
  }
  const longer = trips.filter(
    ([start, end]) =>
      lengthOf(start, own.find(start.x, start.y, end.x, end.y)) > lengthOf(start, plain.find(start, end)) + 0.001,
  );
  const plainMs = time(() => {
    for (const [start, end] of trips) plain.find(start, end);
  });
  const ownMs = time(() => {
    for (const [start, end] of trips) own.find(start.x, start.y, end.x, end.y);
  });
  console.log(
    `${PATHS} ways: ${ownMs.toFixed(1)} ms, a plain search ${plainMs.toFixed(1)} ms (${(plainMs / ownMs).toFixed(1)} times); ${longer.length} longer than its`,
  );
}
