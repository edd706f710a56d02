const ACROSS = 5;
const STEP = 85;
const [GRID_X, GRID_Y] = [125, 170];
const [COLUMN_X, COLUMN_Y] = [15, 255];
const TOUCH = 30;
/** Places in the left column; below it offers begin. */
export const V_MAX = 2;

export interface Place {
  readonly x: number;
  readonly y: number;
}

/** The grid fills from left to right. */
export const gridPlace = (n: number): Place => ({
  x: GRID_X + (n % ACROSS) * STEP,
  y: GRID_Y + Math.floor(n / ACROSS) * STEP,
});

export const rowsOf = (count: number): number => Math.ceil(count / ACROSS);

/** Whether so many rows lie over what begins at this height of the screen; they may touch it. */
export const isCovered = (rows: number, y: number): boolean => GRID_Y + rows * STEP > y + TOUCH;

/** The column fills downwards, then the room below the grid; null when all of it is taken. */
export function columnPlace(m: number, rows: number): Place | null {
  if (m < V_MAX) return { x: COLUMN_X, y: COLUMN_Y + m * STEP };
  const perColumn = V_MAX + 1 - rows;
  if (perColumn <= 0) return null;
  const over = m - V_MAX;
  const row = rows - 1 + (over % perColumn);
  return { x: GRID_X + Math.floor(over / perColumn) * STEP, y: COLUMN_Y + row * STEP };
}

/** Where the column ends. */
export const below = (inColumn: number): number => COLUMN_Y + Math.min(inColumn, V_MAX) * STEP;
