import { int, none, reply, request, tuple } from "../../net/message";

/** 0 not yet, 1 to be claimed, 2 claimed. */
export type DayPayTier = readonly [tier: number, state: number];

export const askDayPay = request(2100152, none);
export const dayPay =
  reply<readonly [state: number, rowId: number, yuan: number, tiers: readonly DayPayTier[]]>(16819320);
/** Tiers are counted from 0. */
export const claimDayPay = request(2139255, tuple(int));
export const dayPayClaimed = reply<readonly [code: number]>(16819319);
