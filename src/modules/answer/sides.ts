/** The share of the hall in its middle where nobody has decided yet. */
const BETWEEN = 0.06;

export const isBetween = (x: number, width: number): boolean => Math.abs(x - width / 2) < (width * BETWEEN) / 2;

/** Where the people of a side come together; sides count from 1, on the left. */
export const middleOf = (side: number, width: number): number => width * (side === 1 ? 0.36 : 0.64);
