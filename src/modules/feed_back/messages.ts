/*
 * Defines the typed messages for feedback; the order in a tuple is the order in which callers pass
 * the values.
 */
import { int, listOf, none, reply, request, text, tuple } from "../../net/message";

/** Answered, and the player hasn't seen it yet. */
export const ANSWERED = 0;
/**
 * Like SEEN it leaves the dot dark, since the model looks for ANSWERED alone.
 */
export const WAITING = 1;
export const SEEN = 2;

/** ms */
export type Feedback = readonly [uuid: string, text: string, answer: string, time: number, state: number];

export const askFeedback = request(7341032, none);
export const sendFeedback = request(7341033, tuple(int, text));
export const seeFeedback = request(7341034, tuple(listOf(text)));
/**
 * Replaces the model's whole list, while feedbackEntry adds or replaces one entry.
 */
export const feedbackList = reply<readonly [entries: readonly Feedback[]]>(16785026);
export const feedbackEntry = reply<readonly [entry: Feedback]>(16785027);
export const feedbackSent = reply<readonly [code: number]>(16785028);

/** Nobody answers a suggestion. */
export const sendSuggestion = request(2109523, tuple(int, text));
