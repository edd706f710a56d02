import { int, none, reply, request, tuple } from "../../net/message";

export type LightParts = readonly (readonly [suitId: number, parts: readonly number[]])[];

export const askSuits = request(2097181, none);
/** The suits that are complete, and the parts that are lit of each. */
export const suits = reply<readonly [ids: readonly number[], lightParts: LightParts]>(16818216);
export const lightPart = request(2097182, tuple(int, int));
export const partLit = reply<readonly [code: number, suitId: number, part: number]>(16818217);
