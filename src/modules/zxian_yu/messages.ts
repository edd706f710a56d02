import { int, listOf, none, reply, request } from "../../net/message";

export type Reward = readonly [itemId: number, count: number];

export const askJade = request(2139674, none);
/** What payments have brought today, and may bring at most; then what other goods in the pavilion cost. */
export const jadeState = reply<readonly [today: number, cap: number, refreshPrice: number]>(16819738);
export const askFortune = request(2139675, none);
/** The rewards of this round of fortune, and how many of them have been claimed. */
export const fortuneState =
  reply<readonly [fortune: number, need: number, claimed: number, rewards: readonly (readonly Reward[])[]]>(16819739);
export const claimFortune = request(2139676, none);
export const fortuneClaimed = reply<readonly [code: number]>(16819740);
export const takeOut = request(2139677, listOf(int));
export const takenOut = reply<readonly [code: number]>(16819741);
