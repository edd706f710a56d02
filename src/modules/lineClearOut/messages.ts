import { none, reply, request } from "../../net/message";

/** How often it can still be done today, how often in all, and what it brings now. */
export type SweepingInfo = readonly [
  left: number,
  all: number,
  rewards: readonly (readonly [id: number, count: number])[],
];

export const askSweepingState = request(2099954, none);
export const sweepingState = reply<readonly [isOpen: boolean]>(16780418);
export const askSweeping = request(2099955, none);
export const sweeping = reply<SweepingInfo>(16780419);
export const sweepingChanged = reply<SweepingInfo>(16780420);
export const sweepAll = request(2138286, none);
export const swept = reply<readonly [code: number]>(16780416);
export const sweepBought = reply<readonly [code: number]>(16780417);
