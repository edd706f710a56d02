import type { MapBlock, Square } from "./mapBlock";

/** In cells. */
export interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** The cells of a square that is named by its middle. */
export function areaOf({ x, y, size }: Square): Area {
  const half = Math.ceil((size - 1) / 2);
  return { x: x - half, y: y - half, width: size, height: size };
}

/** The cells that the clouds of a map cover, in its own grid. */
export const cloudSquares = ({ clouds }: MapBlock): Area[] => clouds.map(areaOf);

export const contains = ({ x, y, width, height }: Area, column: number, row: number): boolean =>
  column >= x && column < x + width && row >= y && row < y + height;
