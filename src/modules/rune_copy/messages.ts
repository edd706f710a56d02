import { none, reply, request } from "../../net/message";

/** The floors climbed, and what waits to be claimed: big rewards by their floors, and the award of the day. */
export type RuneCopy = readonly [
  progress: readonly [finished: number, unused: number, bigRewards: readonly number[]],
  hasDailyAward: number,
];
/** The prizes of this round that are drawn already. */
export type Dial = readonly [drawn: readonly number[], spins: number, round: number];

export const askCopy = request(2097168, none);
export const claimDay = request(2097169, none);
export const askDial = request(2097170, none);
export const spinDial = request(2097171, none);

export const copy = reply<RuneCopy>(16777350);
export const copyChanged = reply<RuneCopy>(16777351);
export const dayClaimed = reply<readonly [code: number]>(16777352);
export const dial = reply<Dial>(16777353);
export const dialChanged = reply<Dial>(16777354);
export const dialSpun = reply<readonly [prize: number, code: number]>(16777355);
/** Says that a floor was crushed; its state comes by itself. */
export const crushed = reply<readonly []>(16777376);
