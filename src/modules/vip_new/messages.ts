import { int, none, reply, request, tuple } from "../../net/message";

/** The level as it is stored, what has been paid, and the levels whose gifts are claimed. */
export type FreeVipState = readonly [level: number, paid: number, claimed: readonly number[]];
export const askFreeVip = request(2104762, none);
export const freeVip = reply<FreeVipState>(16785226);
export const freeVipChanged = reply<FreeVipState>(16785227);

export const claimFreeVip = request(2104763, tuple(int));
export const freeVipClaimed = reply<readonly [code: number]>(16785228);
