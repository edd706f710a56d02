/*
 * Declares the reply that tells whether a draw is free.
 */
import { reply } from "../../net/message";

export const trialHunt = reply<readonly [isFree: number]>(16819723);
