import { int, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

export type Refine = readonly [bodies: readonly (readonly [type: number, level: number])[], fight: number];
export type Rise = readonly [level: number, canRise: boolean];
export type GoldBodyInfo = readonly [refine: Refine, rise: Rise, attrs: readonly AttrPair[]];

export const askGoldBody = request(2097552, none);
export const goldBody = reply<GoldBodyInfo>(16777816);
export const goldBodyChanged = reply<GoldBodyInfo>(16777817);
export const refineBody = request(2097553, tuple(int));
export const bodyRefined = reply<readonly [code: number]>(16777818);
export const riseBody = request(2097554, none);
export const bodyRisen = reply<readonly [code: number]>(16777819);
