import { reply } from "../../net/message";

/** Wishes that were made today, and whether the pool has something to tell. */
export const wishes = reply<readonly [today: number, isLit: number]>(16819742);
