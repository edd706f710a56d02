/** Attributes as messages and tables carry them. */
export type AttrPair = readonly [attrId: number, value: number];

/** What a running buff adds to its bearer. */
export type BuffAttr = readonly AttrPair[];

export const ATTACK = 1;
export const DEFENCE = 3;
export const SPEED = 171;
/** What an upgrade adds to the player's wealth. */
export const WEALTH = 184;

/** The base attributes and the slots of their percentage bonuses. */
export const PERCENT_OF: readonly (readonly [base: number, percent: number])[] = [
  [1, 16],
  [2, 19],
  [3, 20],
  [4, 17],
  [5, 163],
  [6, 172],
  [7, 9],
  [8, 12],
];
/** A module's own bonus of base attribute b stands in slot 68 + b, its bonus of all eight in 114. */
export const MODULE_PERCENT = 68;
export const MODULE_PERCENT_OF_ALL = 114;

/** All percentage slots that vectors hand on to each other. */
export const PERCENTS = [16, 20, 258, 259, 260, 261, 19, 17, 163, 172, 9, 12, 262, 263, 264, 265] as const;

/** Attributes without decimals. */
export const WHOLE = [1, 3, 200, 201, 202, 203, 2, 4, 5, 6, 8, 139, 140, 141, 142, 171, 23, 24, 25, 26] as const;

/** Base attributes that rise with every three levels of the role. */
export const GROWTH: readonly (readonly [base: number, percent: number, growth: number])[] = [
  [1, 16, 23],
  [2, 19, 24],
  [3, 20, 25],
  [4, 17, 26],
];
export const MULTIPLIED: readonly (readonly [base: number, multiplier: number])[] = [
  [6, 165],
  [7, 18],
  [8, 22],
];

/** Each raises the attributes from the first to the last by its own value. */
export const GROUPS: readonly (readonly [multiplier: number, first: number, last: number])[] = [
  [365, 362, 364],
  [370, 366, 369],
  [375, 371, 374],
  [380, 376, 379],
  [385, 381, 384],
];

/** Physical and magic values, the general attribute that they contain, and their percentage. */
export const SCHOOLS: readonly (readonly [attr: number, general: number, percent: number])[] = [
  [200, ATTACK, 258],
  [201, ATTACK, 259],
  [202, DEFENCE, 260],
  [203, DEFENCE, 261],
];
