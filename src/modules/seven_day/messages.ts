/*
 * Defines the messages of both day gifts: for each a question, its reply, a change with the same
 * content, a claim by day and the claim's reply code.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** State 1 is claimed. */
export type DayState = readonly [day: number, state: 0 | 1];

export type SevenDayInfo = readonly [day: number, states: readonly DayState[]];
export const askSevenDay = request(2098052, none);
export const sevenDay = reply<SevenDayInfo>(16778316);
export const sevenDayChanged = reply<SevenDayInfo>(16778317);
export const claimSevenDay = request(2098053, tuple(int));
export const sevenDayClaimed = reply<readonly [code: number]>(16778318);

/**
 * The open flag comes first here, so the day is at index 1, not at 0 as in SevenDayInfo.
 */
export type HalfMonthInfo = readonly [isOpen: 0 | 1, day: number, states: readonly DayState[]];
export const askHalfMonth = request(2103262, none);
export const halfMonth = reply<HalfMonthInfo>(16783526);
export const halfMonthChanged = reply<HalfMonthInfo>(16783527);
export const claimHalfMonth = request(2103263, tuple(int));
export const halfMonthClaimed = reply<readonly [code: number]>(16783528);
