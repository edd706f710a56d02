import { int, reply, request, tuple } from "../../net/message";

export const deposit = request(2097960, tuple(int));
/** What lies in the store, and how much more it takes today. */
export const deposited = reply<readonly [held: number, free: number]>(16819534);
