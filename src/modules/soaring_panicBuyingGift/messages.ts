import { int, none, reply, request, tuple } from "../../net/message";

/** What goes on beside the ranking by points: the line that is ranked, how long, and 0 while it runs. */
type Soaring = readonly [line: number, leftMs: number, endFlag: number];

export type Sale = readonly [unused: number, sold: number, bought: number, soaring: Soaring];
export const askSale = request(2102862, none);
export const sale = reply<Sale>(16783126);
export const saleChanged = reply<Sale | null>(16783127);
export const buySale = request(2102863, none);
export const saleBought = reply<readonly [code: number]>(16783128);

export type SpecialGifts = readonly [
  unused: number,
  bought: readonly (readonly [giftId: number, times: number])[],
  soaring: Soaring,
];
export const askSpecialGifts = request(2102962, none);
export const specialGifts = reply<SpecialGifts>(16783226);
export const specialGiftsChanged = reply<SpecialGifts>(16783227);
export const buySpecialGift = request(2102963, tuple(int));
export const specialGiftBought = reply<readonly [code: number]>(16783228);

/** Among all who have bought something these are drawn when the type ends; until then they belong to nobody. */
export type SoaringPrize = readonly [itemId: number, count: number, server: string, player: string];
export const askSoaringLottery = request(2139564, none);
export const soaringLottery = reply<readonly [prizes: readonly SoaringPrize[]]>(16819628);
