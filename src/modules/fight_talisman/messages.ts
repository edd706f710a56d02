import { int, none, reply, request, tuple } from "../../net/message";

/** The offer that it was bought by, how far it is active (-1 for not at all), and how far it may be. */
export type TalismanRecord = readonly [rechargeId: number, active: number, reached: number];

export const askTalismans = request(2138156, none);
export const talismans = reply<readonly [list: readonly TalismanRecord[]]>(16818220);
export const activateTalisman = request(2138157, tuple(int));
export const talismanActivated = reply<readonly [code: number]>(16818221);
