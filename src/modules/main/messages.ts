/*
 * Declares messages by number, replies with the tuple they carry and a request with the one int it
 * sends.
 */
import type { ShowRecord } from "../../game/scene/messages";
import { int, reply, request, tuple } from "../../net/message";

/** Someone whom the player knows has come online; 3 is the partner in marriage. */
export type OnlineNotice = readonly [
  type: 1 | 2 | 3,
  show: ShowRecord | null,
  ...levels: readonly [svip: number, freeVip: number] | readonly [],
];

/**
 * The two levels come together or not at all, so the tuple has four elements or two.
 */
export const onlineNotice = reply<OnlineNotice>(16803073);
export const CLAIMABLE = 0;
export const loginRewards =
  reply<readonly [states: readonly (readonly [funcId: number, state: number])[], payDays: number]>(16778314);
export const maintenance = reply<readonly [stopsAt: number, text: string]>(16777222);
export const claimLoginReward = request(2097958, tuple(int));
