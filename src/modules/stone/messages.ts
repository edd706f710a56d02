import { int, none, reply, request, tuple } from "../../net/message";

export type StoneInfo = readonly [
  /** By part × 10 + pit. */
  gems: readonly (readonly [place: number, gemId: number])[],
  master: readonly [level: number, canRise: boolean, fight: number, levelSum: number],
];

export const askInfo = request(2097752, none);
export const info = reply<StoneInfo>(16778016);
export const changed = reply<StoneInfo>(16778017);
/** Into an empty pit, or in place of the gem there. */
export const inlay = request(2138154, tuple(int, int, int));
export const inlaid = reply<readonly [code: number]>(16778018);
export const raise = request(2138155, tuple(int, int));
export const raised = reply<readonly [code: number]>(16778020);
export const raiseMaster = request(2097755, none);
export const masterRaised = reply<readonly [code: number]>(16778021);
/** Does for a part what helps it most. */
export const oneKey = request(2097756, tuple(int));
export const oneKeyDone = reply<readonly [code: number, action: number, pit: number]>(16778022);
