/*
 * Defines the messages for the month card, the boss rewards and the passes, with the shape of
 * each. Fields are told apart by position alone, so their order must stay as it is.
 */
import { int, none, orNull, reply, request, tuple } from "../../net/message";

/** Days are counted from 0: 0 not yet, 1 to be claimed, 2 claimed. */
export type MonthCardInfo = readonly [
  held: number,
  days: readonly (readonly [day: number, state: number])[],
  end: number,
];
export const askMonthCard = request(2099252, none);
export const monthCard = reply<MonthCardInfo>(16779616);
/**
 * The same shape as the reply above, under its own number, so the model can announce the two
 * differently.
 */
export const monthCardChanged = reply<MonthCardInfo>(16779617);
export const claimCardDay = request(2099254, tuple(int));
export const cardDayClaimed = reply<readonly [code: number]>(16779619);

/** Bosses that were killed while the card was held. */
export const askBossKills = request(2099256, tuple());
/**
 * Both are totals; what waits to be claimed is their difference.
 */
export const bossKills = reply<readonly [earned: number, given: number]>(16779620);
export const claimBossKills = request(2099255, tuple());
export const bossKillsClaimed = reply<readonly [code: number]>(16779621);

/**
 * With 30 bought, 12 claimed and 13 claimable, 18 days are left and one can be claimed now.
 */
export type PassRecord = readonly [
  id: number,
  /** In days. */
  bought: number,
  claimed: number,
  claimable: number,
  isTodayClaimed: number,
];
export const askPasses = request(2110032, none);
export const passes = reply<readonly [records: readonly PassRecord[], discountEnd: number]>(16794896);
export const claimPass = request(2110033, tuple(int, orNull(int)));
/**
 * The code comes first, as in the other claim answers, so one handler serves them all.
 */
export const passClaimed = reply<readonly [code: number, id: number]>(16794897);
