/*
 * Defines the messages for listing the online gifts and for claiming one by its id.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export const askOnlineGifts = request(2139460, none);
/** State 0 still counts, 1 can be claimed, 2 has been. */
export const onlineGifts =
  reply<readonly [gifts: readonly (readonly [id: number, state: number, leftMs: number])[]]>(16819524);
export const claimOnlineGift = request(2139461, tuple(int));
/**
 * Here the code comes first and the id second.
 */
export const onlineGiftClaimed = reply<readonly [code: number, id: number]>(16819525);
