import { int, none, reply, request, tuple } from "../../net/message";

export const NINE_SCENE = 14;
/** For servers of the first days, and for older ones. */
export const [YOUNG, OLD, YOUNG_DAYS] = [2161, 2162, 7];

/** The floor is the one that he has reached. */
export type Climb = readonly [lives: number, total: number, floor: number];
/** Somebody's place; lists of places read the name from the second element or the third. */
export type Place = readonly [id: number, name: string, sameName: string, unused: number, rank: number];

export const askClimb = request(0x200e74, none);
export const climb = reply<readonly [climb: Climb]>(0x10000ef);
export const climbChanged = reply<readonly [climb: Climb]>(0x10000f0);
export const askRanks = request(0x700190, none);
export const ranks = reply<readonly [rows: readonly Place[]]>(0x10000f1);
/** The floor is cleared; above the eighth the player is told as how manieth he has come. */
export const promoted = reply<readonly [code: number, cleared: number, order: number]>(0x10000ed);
export const score = reply<readonly [score: number, gain: number]>(0x10000ee);
export const settled = reply<readonly [code: number, rows: readonly Place[], floor: number, rank: number]>(0x100008d);
export const [A_PLAYER, A_MONSTER] = [1, 2] as const;
export const search = request(0x500008, tuple(int));
export const found = reply<readonly [id: number, unused: number, kind: number]>(0x10000f3);
