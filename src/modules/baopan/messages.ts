/*
 * Declares the plate's requests and replies, each tied to its message number. Payloads are tuples
 * read by position, so the order of entries must not change; the labels exist for the type checker
 * alone and are gone at run time.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export type PlateReward = readonly [itemId: number, count: number, pool: number];

export const askPlates = request(2102530, none);
export const plates =
  reply<
    readonly [luck: number, used: readonly (readonly [pool: number, count: number])[], spirit: number, lastTask: number]
  >(16777392);
export const drawPlate = request(2102531, tuple(int, int));
export const plateDrawn = reply<readonly [code: number, rewards: readonly PlateReward[], type: number]>(16777393);
export const claimPlateTask = request(2102532, tuple(int));
export const plateTaskClaimed = reply<readonly [code: number, type: number, task: number]>(16777394);
export const askPlateWins = request(2102533, tuple(int));
