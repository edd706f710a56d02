import { int, none, reply, request, tuple } from "../../net/message";

export type Counted = readonly [itemId: number, count: number];
/** What has been taken of a kind: today, and of each item in all. */
export type KindUse = readonly [kind: number, today: number, items: readonly Counted[]];

export const askElixirs = request(2105462, none);
export const elixirs = reply<readonly [items: readonly Counted[]]>(16785926);
export const askUse = request(2105463, tuple(int));
export const use = reply<KindUse>(16785927);
export const takeAll = request(2105464, tuple(int));
export const allTaken = reply<readonly [code: number]>(16785928);
export const takeOne = request(2105465, tuple(tuple(int, int)));
export const oneTaken = reply<readonly [code: number]>(16785929);
