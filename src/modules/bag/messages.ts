import { int, listOf, none, reply, request, tuple } from "../../net/message";
import type { ItemRecord } from "../player/messages";

type Counted = readonly [itemId: number, count: number];
const pair = tuple(int, int);

export const askBags = request(2137952, none);
/** One message for each bag, empty ones too. */
export const bagContent = reply<readonly [bagId: number, records: readonly ItemRecord[]]>(16818016);
/** New totals by their unique id; a count of 0 takes a record out. */
export const bagChanges =
  reply<readonly [source: number, changes: readonly (readonly [bagId: number, record: ItemRecord])[]]>(16818017);

export const useItem = request(2137953, tuple(int, int, int));
export const itemUsed = reply<readonly [code: number, itemId: number, count: number]>(16818018);
/** A gift whose content the player has chosen. */
export const openGift = request(2137956, tuple(int, listOf(pair)));
export const giftOpened = reply<readonly [code: number]>(16818022);
export const wearItems = request(2137955, tuple(listOf(int)));
export const itemsWorn = reply<readonly [code: number]>(16818021);

export const smeltItems = request(2137954, tuple(listOf(int)));
export type SmeltReply = readonly [
  code: number,
  level: number,
  exp: number,
  material: number,
  copper: number,
  extras: readonly Counted[],
];
export const itemsSmelted = reply<SmeltReply>(16818019);
export const furnace = reply<readonly [level: number, exp: number]>(16818020);
/** What the furnace has made of surplus equipment by itself. */
export const itemsRecycled = reply<readonly [yields: readonly Counted[]]>(16818023);

export const resolveItems = request(2098451, tuple(listOf(tuple(int, listOf(int), int))));
export const itemsResolved = reply<readonly [code: number]>(16778817);
