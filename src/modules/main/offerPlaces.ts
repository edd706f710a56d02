import type { Place } from "./leftTopPlaces";

const [COLUMN_X, NEXT_X] = [60, 170];
const [TOP, STEP] = [-244, 88];
export const PER_COLUMN = 5;
export const PLACES = 10;
/** The reward for time online has the lowest place of the first column for itself. */
export const ONLINE_PLACE = 4;

/** Where the middle of an offer stands, counted from the upper edge of the corner; `lower` where a line of text is above. */
export const offerPlace = (n: number, lower = 0): Place =>
  n < PER_COLUMN ? { x: COLUMN_X, y: TOP + n * STEP + lower } : { x: NEXT_X, y: TOP + (n - PER_COLUMN) * STEP };

/** The places that are free for offers once the first `taken` have gone to payments. */
export function freePlaces(places: number, taken: number, hasOnlineReward: boolean, lower: number): readonly Place[] {
  const all = Array.from({ length: places }, (_, n) => n);
  return all.filter((n) => n >= taken && !(hasOnlineReward && n === ONLINE_PLACE)).map((n) => offerPlace(n, lower));
}
