/*
 * Defines the messages for listing the packs and for claiming one by its id.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** 0 not taken, 1 paid and to be claimed, 2 claimed. */
export type OnePack = readonly [id: number, rechargeId: number, state: number];
export const askOnePacks = request(2139271, none);
export const onePacks = reply<readonly [packs: readonly OnePack[]]>(16819335);
export const claimOnePack = request(2139272, tuple(int));
export const onePackClaimed = reply<readonly [code: number]>(16819336);
