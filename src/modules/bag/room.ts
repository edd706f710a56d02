import { getItemTypeById, isDanYao } from "../common/itemIds";
import { getBagIdById, getOverlapByItemId } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { capacityOf } from "./capacity";

const CURRENCY = 9;

type Held = (bagId: number) => readonly ItemRecord[];

const limitOf = (itemId: number): number => Math.max(1, getOverlapByItemId(itemId));

/** Currencies go to the purse, whatever their ids look like, and so do elixirs. */
export const needsBag = (itemId: number): boolean => getItemTypeById(itemId) !== CURRENCY && !isDanYao(itemId);

/** How many of an item the held stacks can still take. */
const roomInStacks = (itemId: number, held: readonly ItemRecord[]): number =>
  held.reduce((sum, [id, count]) => (id === itemId ? sum + Math.max(0, limitOf(itemId) - count) : sum), 0);

/** How many of an item its bag can still take. */
export function roomFor(itemId: number, held: Held, vipLevel: number): number {
  const bagId = getBagIdById(itemId);
  const cells = Math.max(0, capacityOf(bagId, vipLevel) - held(bagId).length);
  return roomInStacks(itemId, held(bagId)) + cells * limitOf(itemId);
}

/** The first bag that can't take its part of the gains; null when all have room. Held stacks are filled up first. */
export function findFullBag(gains: readonly ItemRecord[], held: Held, vipLevel: number): number | null {
  const counts = new Map<number, number>();
  for (const [id, count] of gains) if (needsBag(id)) counts.set(id, (counts.get(id) ?? 0) + count);
  const cells = new Map<number, number>();
  for (const [id, count] of counts) {
    const bagId = getBagIdById(id);
    const left = Math.max(0, count - roomInStacks(id, held(bagId)));
    cells.set(bagId, (cells.get(bagId) ?? 0) + Math.ceil(left / limitOf(id)));
  }
  for (const [bagId, needed] of cells) {
    if (needed > 0 && held(bagId).length + needed > capacityOf(bagId, vipLevel)) return bagId;
  }
  return null;
}
