/*
 * Times the game's path search against the library's on one random map and compares how long their
 * ways are. The walls are drawn once as the module loads; AStar gets them as a flat array, the
 * library as rows of 0 and 1. Trips count only if the library finds a way, and the same list then
 * serves for the lengths and for the times.
 */
import library from "pathfinding";
import { AStar } from "../../../src/game/map/AStar";
import type { Cell } from "../../../src/game/map/cells";
import { calPassedPoints } from "../../../src/game/map/smoothPath";

// Ways on a large map of scattered walls, beside a common library that estimates like the game.

const SIZE = 256;
const PATHS = 200;
const ROUNDS = 5;
const WALL = 0x70;
const CELL = { width: 32, height: 24 };

type Trip = readonly [Cell, Cell];

const cells = Uint8Array.from({ length: SIZE * SIZE }, () => (Math.random() < 1 / 3 ? WALL : 0));
const isWall = (x: number, y: number): boolean => cells[y * SIZE + x] === WALL;
/**
 * The bounds come first: x = 256 would otherwise read the first cell of the next row, since (x, y)
 * lies at y * 256 + x.
 */
const isFree = (x: number, y: number): boolean => x >= 0 && y >= 0 && x < SIZE && y < SIZE && !isWall(x, y);

function somewhere(): Cell {
  const cell = { x: Math.floor(Math.random() * SIZE), y: Math.floor(Math.random() * SIZE) };
  return isWall(cell.x, cell.y) ? somewhere() : cell;
}

/** Pixels along a way. */
function lengthOf(way: readonly Cell[]): number {
  // The first point has none before it and adds 0. One diagonal step is hypot(32, 24) = 40 pixels.
  return way.reduce((length, { x, y }, i) => {
    const from = way[i - 1] ?? { x, y };
    return length + Math.hypot((x - from.x) * CELL.width, (y - from.y) * CELL.height);
  }, 0);
}

/** The best of some rounds for each trip: other work on the machine only ever adds. */
function time(trips: readonly Trip[], prepare: () => (trip: Trip) => void): number {
  return trips.reduce((sum, trip) => {
    const rounds = Array.from({ length: ROUNDS }, () => {
      const run = prepare();
      const start = performance.now();
      run(trip);
      return performance.now() - start;
    });
    return sum + Math.min(...rounds);
  }, 0);
}

export function measurePaths(): void {
  const { AStarFinder, DiagonalMovement, Grid, Heuristic } = library;
  const row = Array.from({ length: SIZE }, (_, i) => i);
  const grid = new Grid(row.map((y) => row.map((x) => (isWall(x, y) ? 1 : 0))));
  const finder = new AStarFinder({ diagonalMovement: DiagonalMovement.Always, heuristic: Heuristic.manhattan });
  const search = ([start, end]: Trip, fresh: typeof grid) => finder.findPath(start.x, start.y, end.x, end.y, fresh);
  const theirs = (trip: Trip): Cell[] => search(trip, grid.clone()).map(([x, y]) => ({ x, y }));
  const own = new AStar();
  own.reset(cells, SIZE * CELL.width, SIZE * CELL.height, CELL.width, CELL.height);
  const ours = ([start, end]: Trip): Cell[] => {
    const way = own.find(start.x, start.y, end.x, end.y);
    // lengthOf gives the same in either direction, so the start may stand last.
    return [...calPassedPoints(start.x, start.y, way, isFree), start];
  };

  const trips: Trip[] = [];
  while (trips.length < PATHS) {
    const trip = [somewhere(), somewhere()] as const;
    // A way of one cell has length 0, by which the shares below would be divided; an empty one
    // means that there is no way.
    if (theirs(trip).length > 1) trips.push(trip);
  }
  const shares = trips.map((trip) => lengthOf(ours(trip)) / lengthOf(theirs(trip)));
  const longer = shares.filter((share) => share > 1.0001);
  const mean = shares.reduce((sum, share) => sum + share, 0) / PATHS;
  // The library writes into its grid, so each search needs a new one; that is its own affair and doesn't count.
  const theirMs = time(trips, () => {
    const fresh = grid.clone();
    return (trip) => search(trip, fresh);
  });
  const ourMs = time(trips, () => ours);
  // The 1 in Math.max keeps the last figure at 0.0 % when no way is longer; a largest share of
  // 1.05 gives 5.0 %.
  console.log(
    `${PATHS} ways: ${ourMs.toFixed(1)} ms, the library ${theirMs.toFixed(1)} ms (${(theirMs / ourMs).toFixed(1)} times); ${percent(mean)} of its ways' length, ${longer.length} are longer, by ${percent(Math.max(1, ...longer) - 1)} at most`,
  );
}

const percent = (share: number): string => `${(share * 100).toFixed(1)} %`;
