import { ByteReader } from "../../utils/ByteReader";
import type { Cell } from "./cells";

/** A place that a map names: a few cells under one number. */
export interface NamedCells {
  readonly id: number;
  readonly cells: readonly number[];
}

export interface Square {
  readonly x: number;
  readonly y: number;
  readonly size: number;
}

/** A map as the start-up file brings it. */
export interface MapBlock {
  readonly id: number;
  /** Pixels. */
  readonly width: number;
  readonly height: number;
  readonly splitWidth: number;
  readonly splitHeight: number;
  /** A number for each picture tile: 0 none, 2 JPEG, others PNG. */
  readonly flags: Uint8Array;
  readonly cellWidth: number;
  readonly cellHeight: number;
  readonly cols: number;
  readonly rows: number;
  readonly cells: Uint8Array;
  readonly spawnPoints: readonly NamedCells[];
  readonly pathNodes: readonly NamedCells[];
  /** Borders to other maps of the group: the map that lies behind. */
  readonly gates: readonly (Square & { readonly mapId: number })[];
  readonly clouds: readonly Square[];
}

const read = new WeakMap<Uint8Array, MapBlock>();

/** Reads a block, once. */
export function mapBlockOf(bytes: Uint8Array): MapBlock {
  let block = read.get(bytes);
  if (!block) read.set(bytes, (block = parse(bytes)));
  return block;
}

function parse(bytes: Uint8Array): MapBlock {
  const reader = new ByteReader(bytes);
  const [id, width, height, splitWidth, splitHeight] = [1, 2, 3, 4, 5].map(() => reader.u16()) as Five;
  const flags = reader.block((width / splitWidth) * (height / splitHeight));
  const [cellWidth, cellHeight] = [reader.u8(), reader.u8()];
  const [cols, rows] = [width / cellWidth, height / cellHeight];
  const cells = reader.block(cols * rows);
  const list = <T>(entry: () => T): T[] => Array.from({ length: reader.u8() }, entry);
  const named = (): NamedCells => ({ id: reader.u8(), cells: list(() => reader.u32()) });
  const square = (): Square => ({ x: reader.u32(), y: reader.u32(), size: reader.u8() });
  return {
    id,
    width,
    height,
    splitWidth,
    splitHeight,
    flags,
    cellWidth,
    cellHeight,
    cols,
    rows,
    cells,
    spawnPoints: list(named),
    pathNodes: list(named),
    gates: list(() => ({ mapId: reader.u32(), ...square() })),
    clouds: list(square),
  };
}

type Five = [number, number, number, number, number];

/** Where a named place is: its first cell. */
export const placeOf = ({ cells }: NamedCells, cols: number): Cell => {
  const index = cells[0] ?? 0;
  return { x: index % cols, y: Math.floor(index / cols) };
};
