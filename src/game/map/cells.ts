/** A field of the walk grid: column and row. */
export interface Cell {
  x: number;
  y: number;
}

/** The end first; the next step is the last of the list. */
export type Path = Cell[];

export const cellOf = ([x = 0, y = 0]: readonly number[]): Cell => ({ x, y });

/** Circles on the ground are seen from above: so much lower than wide. */
export const FLATNESS = 0.6;
