import { int, none, reply, request, tuple } from "../../net/message";

/** How far a level of a set is. */
export const LIGHTING = 0;
/** All members are lit: the level can be activated. */
export const READY = 1;
/** The last level, and everything has been claimed. */
export const FINISHED = 2;
export const REWARD_WAITS = 3;

/** The state of a member that stands in its set. */
export const LIT = 2;

/** Levels below the one being worked on are finished. */
export type SetRecord = readonly [
  setId: number,
  state: number,
  lit: number,
  level: number,
  members: readonly (readonly [memberId: number, readonly [state: number]])[],
];
/** With the sets as they are now. */
export type Changed = readonly [code: number, changed: readonly SetRecord[]];

export const askSets = request(2138632, none);
/** Lights a member in a level. */
export const lightMember = request(2138633, tuple(int, int));
export const raiseSet = request(2138634, tuple(int));
export const claimLevel = request(2138635, tuple(int));

export const sets = reply<readonly SetRecord[]>(16818696);
export const memberLit = reply<Changed>(16818697);
export const setRaised = reply<Changed>(16818698);
export const levelClaimed = reply<Changed>(16818699);
