import { int, none, reply, request, tuple } from "../../net/message";
import type { PrivilegeRow } from "./facts";

/** The paid level, what has been paid towards the next one, the levels and the day whose gifts are claimed. */
export type VipState = readonly [level: number, paid: number, claimed: readonly number[], isDayClaimed: boolean];
export const askVip = request(2099452, none);
export const vip = reply<VipState>(16779816);
export const vipChanged = reply<VipState>(16779817);

/** The gift of a level, and today's. */
export const claimVipLevel = request(2099453, tuple(int));
export const vipLevelClaimed = reply<readonly [code: number]>(16779818);
export const claimVipDay = request(2099455, none);
export const vipDayClaimed = reply<readonly [code: number]>(16779821);

export const askPrivileges = request(2099454, none);
export const privileges = reply<readonly [rows: readonly PrivilegeRow[]]>(16779819);
export const privilegesChanged = reply<readonly [rows: readonly PrivilegeRow[]]>(16779820);

/** One more sweep of all copies for today. */
export const buySweep = request(2099953, none);
