/*
 * Declares the messages for listing and buying open awards. The answer to a request and the later
 * change notice have the same shape, a full list of states.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/** 0 not yet taken, 1 taken. */
export type OpenAwards = readonly [time: number, states: readonly (readonly [awardId: number, state: number])[]];
export const askOpenAwards = request(2104062, none);
export const openAwards = reply<OpenAwards>(16784326);
export const openAwardsChanged = reply<OpenAwards>(16784327);
export const buyOpenAward = request(2104063, tuple(int));
export const openAwardBought = reply<readonly [code: number]>(16784328);
