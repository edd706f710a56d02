import { int, none, reply, request, tuple } from "../../net/message";

/** The time that the event still takes is in ms. */
export type TreeState = readonly [level: number, exp: number, left: number];

export const askTree = request(2138560, none);
/** Also comes after each feeding, with the way that was taken; 0 for none. */
export const tree = reply<readonly [state: TreeState, way: number]>(16818434);
export const feedTree = request(2138561, tuple(int, int));
export const treeFed = reply<readonly [code: number]>(16818435);
