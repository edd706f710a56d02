import { int, none, reply, request, tuple } from "../../net/message";

/** Each tier pays on three days: 0 not yet, 1 to be claimed, 2 claimed. */
export type FirstPayTier = readonly [tierId: number, day1: number, day2: number, day3: number];
export type FirstPayInfo = readonly [tiers: readonly FirstPayTier[], yuan: number];

export const askFirstPay = request(2099652, none);
export const firstPay = reply<FirstPayInfo>(16780116);
export const firstPayChanged = reply<FirstPayInfo>(16780117);

export const claimFirstPay = request(2099653, tuple(int, int));
export const firstPayClaimed = reply<readonly [code: number]>(16780119);
/** A claim has brought a look. */
export const lookToShow = reply<readonly [unused: number, showId: number]>(16780118);
