/** Directions are the digits of a keypad: 8 is north, 6 east, 2 south, 4 west. */

export const NORTH = 8;
export const SOUTH = 2;

/** Clockwise from north. */
export const Dirs_Index = [8, 9, 6, 3, 2, 1, 4, 7];

export const getDirIndexByDir8 = (dir: number): number => Dirs_Index.indexOf(dir);

/** Pictures face south, east and north; those of the west side are mirrored. */
const PARTNERS: Readonly<Record<number, number>> = { 1: 3, 4: 6, 7: 9 };

/** The directions that have pictures of their own. */
export const PICTURED = Dirs_Index.filter((dir) => !(dir in PARTNERS));

export const getResDir = (dir: number): number => PARTNERS[dir] ?? dir;
export const isFlipDir = (dir: number): boolean => dir in PARTNERS;
