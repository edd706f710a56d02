/*
 * Numbers and shapes of the tutorial's messages: asking for completed step ids, reporting finished
 * ones, and the replies.
 */
import { int, listOf, none, reply, request, tuple } from "../../net/message";

export const askGuides = request(2137453, none);
export const completedGuides = reply<readonly [ids: readonly number[]]>(16777359);
export const finishGuides = request(2137454, tuple(listOf(int)));
export const guidesFinished = reply<readonly [code: number, ids: readonly number[]]>(16777360);
