import { int, none, reply, request, tuple } from "../../net/message";

/** What has been bought of a limited ware in its current period. */
export type Purchase = readonly [mallId: number, count: number];

export const askMall = request(2099352, none);
export const mallPurchases = reply<readonly [purchases: readonly Purchase[], nineDoorCoin: number]>(16779716);
export const changedPurchases = reply<readonly [purchases: readonly Purchase[], nineDoorCoin: number]>(16779717);
export const buyWare = request(2099353, tuple(int, int));
export const wareBought = reply<readonly [code: number]>(16779718);
