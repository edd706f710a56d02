import { bool, int, reply, request, tuple } from "../../net/message";

export type MergeState = readonly [sceneType: number, isMerged: boolean];

/** Whether a fight in this kind of copy spends all attempts that are left, for so many times the reward. */
export const askMergeFight = request(2110218, tuple(int));
export const setMergeFight = request(2110217, tuple(int, bool));
export const mergeFightSet = reply<readonly [code: number, ...state: MergeState]>(16795145);
/** Answers the question, and comes when the state has changed. */
export const mergeFight = reply<MergeState>(16795146);

/** How a trial goes: what it has brought so far, and how far a row of successes has come. */
export const trialGoesOn = reply<readonly [score: number, step: number]>(16818341);
