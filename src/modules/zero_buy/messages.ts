/*
 * Defines the messages of the packs: asking for the states, claiming and buying by grade, and the
 * replies.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** By grade: 0 not yet, 1 to be claimed, 2 claimed. */
type States = readonly (readonly [grade: number, state: number])[];
/**
 * The second list holds the states of the returned prices, by the same grades as the packs.
 */
export type ZeroBuyInfo = readonly [state: number, rewards: States, extras: States];
export const askZeroBuy = request(2100552, none);
export const zeroBuy = reply<ZeroBuyInfo>(16780916);
export const zeroBuyChanged = reply<ZeroBuyInfo>(16780917);
export const claimZeroBuy = request(2100553, tuple(int));
export const zeroBuyClaimed = reply<readonly [code: number]>(16780918);
export const buyZero = request(2100554, tuple(int));
export const zeroBought = reply<readonly [code: number]>(16780919);
