import type { MapBlock } from "./mapBlock";

/** In cells. */
export interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** The cells that the clouds of a map cover, in its own grid. */
export function cloudSquares({ clouds }: MapBlock): Area[] {
  return clouds.map(({ x, y, size }) => {
    const half = Math.ceil((size - 1) / 2);
    return { x: x - half, y: y - half, width: size, height: size };
  });
}

export const contains = ({ x, y, width, height }: Area, column: number, row: number): boolean =>
  column >= x && column < x + width && row >= y && row < y + height;
