import { int, none, reply, request, tuple } from "../../net/message";
import type { RankRow } from "../rankingList/messages";

/** A ranking over all servers that has ended: who holds its places, the first one first, and the player's own. */
export type EndedRank = readonly [
  rankType: number,
  end: number,
  rows: readonly RankRow[],
  ownPlace: number,
  ownValue: number,
];

export const askEndedRanks = request(2097190, none);
export const endedRanks = reply<readonly [ended: readonly EndedRank[]]>(16777254);

export const askCrossRank = request(4194643, tuple(int));
export const crossRank =
  reply<readonly [ranking: readonly [rankType: number, rows: readonly RankRow[]], ownValue: number]>(16782834);
/** State of what the first payment of a day brings: 0 nothing paid yet, 1 waiting, 2 claimed. */
export type FirstDayPay = readonly [row: number, unused1: number, end: number, state: number];

export const askFirstDayPay = request(2139356, none);
export const firstDayPay = reply<FirstDayPay>(16819420);
export const claimFirstDayPay = request(2139357, none);
export const firstDayPayClaimed = reply<readonly [code: number]>(16819421);
