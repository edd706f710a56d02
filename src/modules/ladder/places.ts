/** Where the fights of the ladder are. */
export const LADDER_MAP = 2291;
export const LADDER_SCENE = 16;
export const LADDER = 129;
/** The privilege that allows more attempts. */
export const PRIVILEGE = 69;

/** Global parameters: the item that pays for an attempt, and how many places the ranking shows. */
export const P = { ticket: 20115, places: 20104 } as const;
