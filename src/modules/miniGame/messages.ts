/*
 * Messages about passed mini-game levels. passLevel takes game and level in that order, as
 * MiniGameCtrl keeps them in its untold pair.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export const passLevel = request(2123648, tuple(int, int));
export const levelPassed = reply<readonly [code: number]>(16807504);

/**
 * MiniGameModel takes the first pair of a game, and level 0 for a game that has none.
 */
export type Passed = readonly (readonly [game: number, highestLevel: number])[];
export const askPassed = request(2123649, none);
export const passed = reply<readonly [list: Passed]>(16807505);
/** Nothing of it is shown anywhere. */
export const rewardList = reply(16786230);
