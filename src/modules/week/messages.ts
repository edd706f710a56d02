import { int, none, reply, request, tuple } from "../../net/message";

/** State 0 not reached, 1 can be claimed, 2 claimed. */
type States = readonly (readonly [id: number, state: number])[];
type Code = readonly [code: number];

/** Rewards for coming, in weeks in which something was paid. */
export const loginPay = reply<readonly [rewards: States, yuan: number]>(16777385);
export const claimLoginPay = request(2097259, tuple(int));
export const loginPayClaimed = reply<Code>(16777386);

export type WeekTask = readonly [id: number, state: number, progress: number];
export const weekTasks =
  reply<readonly [points: number, tasks: readonly WeekTask[], claimed: readonly number[], itemState: number]>(16777488);
export const claimWeekPoints = request(2097283, tuple(int));
export const weekPointsClaimed = reply<Code>(16777490);
/** For all tasks of the week. */
export const claimWeekItem = request(2097282, tuple());
export const weekItemClaimed = reply<Code>(16777489);

export type Fund = readonly [isPaid: 0 | 1, day: number, claimed: readonly number[]];
export const askFund = request(2139467, none);
export const fund = reply<Fund>(16819531);
export const claimFund = request(2139468, tuple(int));
export const fundClaimed = reply<Code>(16819532);
/** The product that begins it. */
export const FUND = 2343;
