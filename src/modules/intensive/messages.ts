import { int, none, reply, request, tuple } from "../../net/message";

export type IntensiveInfo = readonly [
  levels: readonly (readonly [part: number, level: number])[],
  master1: number,
  canRise1: boolean,
  master2: number,
  canRise2: boolean,
  fight: number,
];

export const askInfo = request(2098352, none);
export const info = reply<IntensiveInfo>(16778716);
export const changed = reply<IntensiveInfo>(16778717);
export const raise = request(2098353, tuple(int));
export const raised = reply<readonly [code: number]>(16778718);
export const raiseAll = request(2098354, none);
export const allRaised = reply<readonly [code: number, parts: readonly number[]]>(16778719);
/** 0 for the master of all levels, 1 for that of even ones. */
export const raiseMaster = request(2098355, tuple(int));
export const masterRaised = reply<readonly [code: number]>(16778720);

/** So many parts have to be strengthened evenly for the second master. */
export const EVEN_PARTS = 8;
