import { int, reply, request, tuple } from "../../net/message";

/** Activates an illusion of the spirit pet or gives it one more star. */
export const raiseIllusion = request(2097357, tuple(int));
export const illusionRaised = reply<readonly [code: number, ...more: readonly number[]]>(16777622);
/** Lets the spirit pet go about in another appearance: an illusion, or one that its rank has brought. */
export const showIllusion = request(2097358, tuple(int));
export const illusionShown = reply<readonly [code: number, showId: number]>(16777623);
