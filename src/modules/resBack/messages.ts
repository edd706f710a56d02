/*
 * Defines the messages that list what was missed and fetch it back, the latter by kind, id and
 * times.
 */
import { int, none, reply, request, tuple } from "../../net/message";

export type Missed = readonly [kind: number, id: number, left: number, price: number];
export const askMissed = request(2139462, none);
export const missed = reply<readonly [missed: readonly Missed[]]>(16819526);
export const fetchBack = request(2139463, tuple(int, int, int));
export const fetchedBack = reply<readonly [code: number]>(16819527);
