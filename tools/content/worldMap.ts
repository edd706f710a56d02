/*
 * Makes the map behind a number and packs what the game needs of it into bytes. worldMapOf draws a
 * map from its sketch at the first request and then hands out the same object from `drawn`. On the
 * way, draw cuts the sketch's columns out of a land that may be wider, and closePockets shuts what
 * cannot be reached. mapBlock joins that map with the sketch's gates, clouds and terrain in a
 * fixed order of fields.
 */
import { type MapSketch, maps } from "../../content/maps";
import { blocked, cellHeight, cellWidth, covered, createMap, free, tileSize, type WorldMap } from "../look/world/map";
import { inventPlan } from "../look/world/plan";
import { ByteWriter } from "../tables/ByteWriter";

const drawn = new Map<number, WorldMap>();

/** The map behind a folder; the work is done once. */
export function worldMapOf(id: number): WorldMap {
  let map = drawn.get(id);
  if (!map) drawn.set(id, (map = draw(sketchOf(id))));
  return map;
}

export function sketchOf(id: number): MapSketch {
  const sketch = maps[id];
  if (!sketch) throw new Error(`there is no map ${id}`);
  return sketch;
}

function draw({ theme, seed, columns, rows, partOf: [wide, first] = [columns, 0] }: MapSketch): WorldMap {
  const land = createMap(inventPlan(theme, seed, wide, rows));
  const walk = Uint8Array.from({ length: columns * rows }, (_, i) => {
    // For 40 columns from column 60 of a land 100 wide, cell 41 is row 1, column 1: 1 * 100 + 60 +
    // 1 = 161.
    return land.walk[Math.floor(i / columns) * wide + first + (i % columns)] ?? 0;
  });
  return {
    width: columns * cellWidth,
    height: land.height,
    walk: closePockets(walk, columns),
    spawns: land.spawns.flatMap(([x, y]) => (x > first && x < first + columns ? [[x - first, y] as const] : [])),
    tile: (column, row) => land.tile(column + (first * cellWidth) / tileSize, row),
  };
}

/**
 * Undefined counts as closed, so neighbours above the first row or below the last need no check of
 * their own.
 */
const isOpen = (cell: number | undefined): boolean => cell === free || cell === covered;

/** Nobody can walk into the gaps between rocks: whoever stood there could never be reached. */
export function closePockets(walk: Uint8Array, columns: number): Uint8Array {
  const regions: number[][] = [];
  const seen = new Set<number>();
  for (const [start, cell] of walk.entries()) {
    if (!isOpen(cell) || seen.has(start)) continue;
    const region = [start];
    seen.add(start);
    // The loop also visits the cells pushed while it runs, so the region grows until no open
    // neighbour is left.
    for (const at of region) {
      // Left and right stop at the row's ends; otherwise cell 3 of a map 4 wide would touch cell
      // 4, on the other side.
      const beside = [
        at - columns,
        at + columns,
        ...(at % columns ? [at - 1] : []),
        ...((at + 1) % columns ? [at + 1] : []),
      ];
      for (const next of beside) {
        if (seen.has(next) || !isOpen(walk[next])) continue;
        seen.add(next);
        region.push(next);
      }
    }
    regions.push(region);
  }
  // The largest region stays open; of equal ones, the one found first, since the sort is stable.
  const [, ...pockets] = regions.sort((a, b) => b.length - a.length);
  const closed = walk.slice();
  for (const cell of pockets.flat()) closed[cell] = blocked;
  return closed;
}

const WALL = 0x70;
const COVERED = 0x80;
const PART_SHIFT = 4;
const JPEG = 2;

/** What the game must know of a map: its tiles, where one can walk, and its named places. */
export function mapBlock(id: number): Uint8Array {
  const { width, height, walk, spawns } = worldMapOf(id);
  const { clouds = [], gates = [], terrain = [] } = sketchOf(id);
  const columns = width / cellWidth;
  const partOf = (at: number): number => {
    const [x, y] = [at % columns, Math.floor(at / columns)];
    const part = terrain.find(
      ([, left, top, wide, high]) => x >= left && x < left + wide && y >= top && y < top + high,
    );
    // The first terrain that holds the cell counts, else part 0. Part 2 gives 0x20, or 0xA0 when
    // covered; 7 would give 0x70, the value of WALL.
    return (part?.[0] ?? 0) << PART_SHIFT;
  };
  const writer = new ByteWriter();
  for (const value of [id, width, height, tileSize, tileSize]) writer.u16(value);
  writer.bytes(new Uint8Array((width / tileSize) * (height / tileSize)).fill(JPEG));
  writer.u8(cellWidth);
  writer.u8(cellHeight);
  writer.bytes(walk.map((cell, at) => (cell === free ? partOf(at) : cell === covered ? COVERED | partOf(at) : WALL)));
  // A place is the number of its cell: (5.5, 2.3) on 40 columns is 2 * 40 + 5 = 85.
  const places = spawns.map(([x, y]) => Math.floor(y) * columns + Math.floor(x));
  // The places are numbered from 1, and the first three are written again from 101. A list's
  // length goes before it, here as with gates and clouds.
  for (const [first, list] of [
    [1, places],
    [101, places.slice(0, 3)],
  ] as const) {
    writer.u8(list.length);
    for (const [i, place] of list.entries()) {
      writer.u8(first + i);
      writer.u8(1);
      writer.u32(place);
    }
  }
  writer.u8(gates.length);
  for (const [target, x, y, size] of gates) {
    for (const value of [target, x, y]) writer.u32(value);
    writer.u8(size);
  }
  writer.u8(clouds.length);
  for (const [x, y, size] of clouds) {
    writer.u32(x);
    writer.u32(y);
    writer.u8(size);
  }
  return writer.done();
}
