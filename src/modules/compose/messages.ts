import { int, listOf, reply, request, tuple } from "../../net/message";

/** With an empty list the server chooses the materials itself. */
export const compose = request(2098452, tuple(int, listOf(int), int));
export const composed = reply<readonly [code: number, itemId: number]>(16778816);
