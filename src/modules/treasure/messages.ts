/*
 * Declares what the hunts exchange with the server: draws, lists of finds and the state of a hunt.
 * Each reply starts with the type of the hunt, so that a handler can tell which one it concerns.
 */
import { int, reply, request, tuple } from "../../net/message";

/** Grades 0 to 2 draw once, ten and fifty times. */
export const hunt = request(2139653, tuple(int, int, int));
export const hunted = reply<readonly [type: number, code: number, items: readonly number[]]>(16819717);

export type Find = readonly [name: string, itemId: number, count: number];
export const askFinds = request(2139654, tuple(int));
export const finds = reply<readonly [type: number, ofAll: readonly Find[], own: readonly Find[]]>(16819718);

export type HuntState = readonly [type: number, luck: number, isFree: number, firstFlag: number, nextFree: number];
export const askHunt = request(2099052, tuple(int));
export const huntState = reply<HuntState>(16819719);
