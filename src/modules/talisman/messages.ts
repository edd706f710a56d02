import { int, none, reply, request, tuple } from "../../net/message";

export type Amulet = readonly [id: number, level: number];
export type AmuletInfo = readonly [amulets: readonly Amulet[], riseLevel: number];

export const askAmulets = request(2097652, none);
export const amulets = reply<AmuletInfo>(16777916);
export const amuletChanged = reply<readonly [id: number, level: number, riseLevel: number]>(16777917);
/** Activates an amulet, or raises it by a level. */
export const refineAmulet = request(2097653, tuple(int));
/** The second number is 1 when all amulets together have risen. */
export const amuletRefined = reply<readonly [code: number, hasRisen: number]>(16777918);
