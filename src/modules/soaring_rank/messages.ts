/*
 * Declares the requests and replies of the ranking by points, its score task, yesterday's places
 * and a ranking that has ended, each tied to its message number. The tuples fix the order of a
 * reply's fields, so fields that nobody needs keep a place under an `unused` name.
 */
import { none, reply, request } from "../../net/message";

export type SoaringNode = readonly [rank: number, name: string, score: number, playerId: number, grade: number];

type State = readonly [openState: number, type: number, leftMs: number, firstName: string];
export const askSoaringRank = request(2139556, none);
/**
 * Starts with the same four fields as `State`, then adds the places and a flag. `nodes` may be
 * null, so check it before looping.
 */
export const soaringRank =
  reply<readonly [...state: State, nodes: readonly SoaringNode[] | null, endFlag: number]>(16819620);
export const askSoaring = request(2139557, none);
export const soaring = reply<State>(16819621);
export const soaringChanged = reply<State>(16819622);

/** State: 0 under way, 1 to be claimed, 2 claimed. */
export type ScoreTask = readonly [type: number, taskId: number, state: number, score: number, endFlag: number];
export const askScoreTask = request(2139559, none);
export const scoreTask = reply<ScoreTask>(16819623);
export const scoreTaskChanged = reply<ScoreTask>(16819624);
export const claimScoreTask = request(2139561, none);
export const scoreTaskClaimed = reply<readonly [code: number]>(16819625);

export const askYesterday = request(2139562, none);
export const yesterday =
  reply<readonly [unused0: number, type: number, unused2: number, unused3: string, nodes: readonly SoaringNode[]]>(
    16819626,
  );
/** The type that has ended, the player's points in it, and when. */
export type EndedSoaring = readonly [type: number, score: number, time: number, nodes: readonly SoaringNode[] | null];
export const endedSoaring = reply<EndedSoaring>(16819627);
