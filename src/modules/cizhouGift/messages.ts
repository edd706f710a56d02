import { int, none, reply, request, tuple } from "../../net/message";

/** State of a reward: 0 not yet reached, 1 waiting, 2 claimed. */
export type RowState = readonly [row: number, state: number];

/** What the days of the festival bring; it comes behind the list of activities, without being asked for. */
export type LoginRewards = readonly [
  templateId: number,
  unused1: number,
  end: number,
  day: number,
  unused4: number,
  rewards: readonly RowState[],
];
export const loginRewards = reply<LoginRewards>(16805984);
/** All that waits. */
export const claimLoginRewards = request(2119993, tuple(none));
export const loginRewardsClaimed = reply<readonly [code: number]>(16805985);

export type Gifts = readonly [
  templateId: number,
  unused1: number,
  end: number,
  bought: readonly (readonly [gift: number, times: number])[],
];
export const askGifts = request(2139358, none);
export const gifts = reply<Gifts>(16819422);
export const buyGift = request(2139359, tuple(int, int));
export const giftBought = reply<readonly [code: number]>(16819423);

export type Rebate = readonly [
  templateId: number,
  unused1: number,
  end: number,
  score1: number,
  score2: number,
  claimed: readonly number[],
  score3: number,
];
export const askRebate = request(2139360, none);
export const rebate = reply<Rebate>(16819424);
export const claimRebate = request(2139361, tuple(int));
export const rebateClaimed = reply<readonly [code: number]>(16819425);
