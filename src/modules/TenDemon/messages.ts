import { int, none, reply, request, tuple } from "../../net/message";

/** The stages passed, and those whose awards are claimed. */
export type DemonState = readonly [finished: number, claimed: readonly number[]];

export const askDemons = request(2118657, none);
export const claimDemons = request(2118658, tuple(int));
export const demons = reply<DemonState>(16803585);
export const demonsClaimed = reply<readonly [code: number]>(16803586);

/** The edition of an activity. */
export const askActivityDemons = request(2121734, none);
export const claimActivityDemons = request(2121735, tuple(int));
export const activityDemons = reply<DemonState>(16806001);
export const activityDemonsClaimed = reply<readonly [code: number]>(16806002);
