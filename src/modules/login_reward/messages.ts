import { int, none, reply, request, tuple } from "../../net/message";

/** All days for which the player hasn't got anything yet. */
export const claimLoginDays = request(2109522, tuple());
export const loginDaysClaimed = reply<readonly [code: number]>(16794465);

/** State 1 can be claimed, 2 has been. */
export type LoginRewardInfo = readonly [
  rankedType: number,
  typeParame: number,
  restMs: number,
  rows: readonly (readonly [rowId: number, state: number])[],
];
export const askLoginReward = request(2103762, none);
export const loginReward = reply<LoginRewardInfo>(16784026);
export const loginRewardChanged = reply<LoginRewardInfo>(16784027);
export const claimLoginReward = request(2103763, tuple(int));
export const loginRewardClaimed = reply<readonly [code: number]>(16784028);
