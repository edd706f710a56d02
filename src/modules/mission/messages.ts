import { none, reply, request } from "../../net/message";

/** The highest gate passed, and the levels whose big reward waits. */
export type Passed = readonly [gate: number, awardLevels: readonly number[]];

export const askGates = request(2097160, none);
export const gates = reply<readonly [passed: Passed, waves: number]>(16777332);
export const gatePassed = reply<readonly [passed: Passed]>(16777334);
export const wavesKilled = reply<readonly [waves: number]>(16777335);
