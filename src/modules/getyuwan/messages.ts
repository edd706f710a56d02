import { none, reply, request } from "../../net/message";

export const claimOnlineGift = request(2109473, none);
/** Comes by itself: how long the player has been online, in seconds, and 0 while the gift isn't claimed. */
export const onlineGiftState = reply<readonly [seconds: number, awardStat: number]>(16794400);
export const onlineGiftClaimed = reply<readonly [code: number]>(16794401);
