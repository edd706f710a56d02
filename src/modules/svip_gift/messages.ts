/*
 * Defines the gift request, which has no body, and its reply of [rechargeId, bought, time]
 * records.
 */
import { none, reply, request } from "../../net/message";

export const askSvipGifts = request(2139260, none);
export const svipGifts =
  reply<readonly [records: readonly (readonly [rechargeId: number, bought: number, time: number])[]]>(16819324);
