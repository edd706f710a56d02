// The codes with which the server says no to many things alike. What only one feature refuses stands with the feature;
// the words for all of them are in `content/rows/errors.ts`.

/** What an honest client doesn't ask for. */
export const REFUSED = 10001;
export const NOT_OPEN = 11045;
/** No attempts any more. */
export const NOTHING_LEFT = 11046;
/** The bag is full. */
export const NO_ROOM = 12002;
/** Of an item. */
export const TOO_FEW = 12003;
export const NO_INGOTS = 12012;
export const NO_BOUND_INGOTS = 12016;
/** Short of materials or another currency. */
export const TOO_POOR = 12020;
/** Bought as often as it may be. */
export const SOLD_OUT = 12021;
/** Conditions are missing. */
export const NOT_READY = 12601;
