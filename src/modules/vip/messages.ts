import { none, reply, request } from "../../net/message";
import type { PrivilegeRow } from "./facts";

/** The paid level, what has been paid towards the next one, the levels and the day whose gifts are claimed. */
export type VipState = readonly [level: number, paid: number, claimed: readonly number[], isDayClaimed: boolean];
export const askVip = request(2099452, none);
export const vip = reply<VipState>(16779816);
export const vipChanged = reply<VipState>(16779817);

export const askPrivileges = request(2099454, none);
export const privileges = reply<readonly [rows: readonly PrivilegeRow[]]>(16779819);
export const privilegesChanged = reply<readonly [rows: readonly PrivilegeRow[]]>(16779820);

/** One more sweep of all copies for today. */
export const buySweep = request(2099953, none);
