import { int, listOf, none, reply, request, tuple } from "../../net/message";

/** What lies in which place, and which filters dissolve runes by themselves. */
export type Runes = readonly [slots: readonly (readonly [slot: number, runeId: number])[], filters: readonly number[]];
type Done = readonly [code: number];

export const askRunes = request(2138453, none);
export const runes = reply<Runes>(16818517);
/** After every change. */
export const runesChanged = reply<Runes>(16818525);
export const inlay = request(2138454, tuple(int, int));
export const inlaid = reply<readonly [code: number, slot: number]>(16818518);
export const refine = request(2138455, tuple(int));
export const refined = reply<Done>(16818519);
/** Units by the numbers of their records in the bag. */
export const resolve = request(2138456, tuple(listOf(tuple(int, int))));
export const resolved = reply<Done>(16818520);
export const setFilters = request(2138457, tuple(listOf(int)));
export const filtersSet = reply<Done>(16818521);
export const autoResolve = request(2138458, none);
export const autoResolved = reply<Done>(16818522);
