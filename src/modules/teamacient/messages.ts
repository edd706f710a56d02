import { int, none, reply, request, tuple } from "../../net/message";

type Items = readonly (readonly [itemId: number, count: number])[];

export const [CUMULATED, BEST] = [1, 2] as const;

/** `claimed` holds the highest goal of each kind that was claimed this week. */
export type TombInfo = readonly [
  left: number,
  total: number,
  cumulated: number,
  bestOfWeek: number,
  bestEver: number,
  claimed: readonly [cumulated: number, best: number],
];
export const askTomb = request(2123584, none);
export const tomb = reply<TombInfo>(16807058);
export const claimGoal = request(2123585, tuple(int));
export const goalClaimed = reply<readonly [code: number]>(16807057);
/** A floor is passed, in so many ms; or the run is over, with its rewards. */
export const tombSettled = reply<
  readonly [ms: number, floor: number, skipped: number] | readonly [ms: number, floors: number, skipped: number, Items]
>(16807059);
/** Whoever is faster than one of these moments skips so many floors. */
export const tombFloor =
  reply<
    readonly [floor: number, end: number, skips: readonly (readonly [time: number, floors: number])[], isLast: boolean]
  >(16818445);
