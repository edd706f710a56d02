import { none, reply, request } from "../../net/message";

export type MoneyCat = readonly [
  bought: number,
  /** -1 until the cat is activated. */
  active: number,
  /** 0 not yet, 1 to be claimed, 2 claimed. */
  stages: readonly (readonly [era: number, state: number])[],
  /** Ingots in all. */
  got: number,
];
export const askMoneyCat = request(2139268, none);
export const moneyCat = reply<MoneyCat>(16819332);
export const activateMoneyCat = request(2139269, none);
export const moneyCatActivated = reply<readonly [code: number]>(16819333);
export const claimMoneyCat = request(2139270, none);
export const moneyCatClaimed = reply<readonly [code: number]>(16819334);
