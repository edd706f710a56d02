import { int, none, reply, request, tuple } from "../../net/message";

/** What has been bought of a limited ware in its current period. */
export type Purchase = readonly [mallId: number, count: number];

export const askMall = request(2099352, none);
export const mallPurchases = reply<readonly [purchases: readonly Purchase[], nineDoorCoin: number]>(16779716);
export const changedPurchases = reply<readonly [purchases: readonly Purchase[], nineDoorCoin: number]>(16779717);
export const buyWare = request(2099353, tuple(int, int));
export const wareBought = reply<readonly [code: number]>(16779718);

/** One of the jade pavilion's goods, which are others every few hours; state 1 is sold. */
export type PavilionGoods = readonly [id: number, state: number, mallId: number];

export const askPavilion = request(2100773, none);
export const pavilionGoods = reply<readonly [goods: readonly PavilionGoods[], nextRefresh: number]>(16781146);
export const buyPavilionGoods = request(2100774, tuple(int));
export const pavilionGoodsBought = reply<readonly [code: number]>(16781147);
export const refreshPavilion = request(2100775, none);
export const pavilionRefreshed = reply<readonly [code: number]>(16781148);

/** More tries of the festival's games. */
export const buyTries = request(2121753, tuple(int));
