import { reply, request, tuple } from "../../net/message";

/** All days for which the player hasn't got anything yet. */
export const claimLoginDays = request(2109522, tuple());
export const loginDaysClaimed = reply<readonly [code: number]>(16794465);
