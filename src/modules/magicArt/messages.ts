import { int, none, reply, request, tuple } from "../../net/message";

/** What the arts and their levels are is told with all other skills. */
export const raiseArt = request(2097853, tuple(int));
export const artRaised = reply<readonly [code: number]>(16778120);
export const raiseAllArts = request(2097854, none);
export const allArtsRaised = reply<readonly [code: number]>(16778121);

/** The player has been told that there are secret arts. */
export const noticeSeen = request(2097856, none);
export const noticeKnown = reply<readonly [code: number]>(16778218);
