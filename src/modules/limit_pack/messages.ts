import { int, none, reply, request, tuple } from "../../net/message";

export const askLimitPacks = request(2104562, none);
export const limitPacks = reply<readonly [packs: readonly (readonly [id: number, unused: 0, end: number])[]]>(16784826);
export const buyLimitPack = request(2104563, tuple(int));
export const limitPackBought = reply<readonly [code: number]>(16784827);

/** When the offer ends; 0 once it is bought, -1 while there is none. */
export const askOneYuan = request(2113793, none);
export const oneYuan = reply<readonly [value: number]>(16802049);
/** The product. */
export const ONE_YUAN = 2320;
