import { getItemTypeById, isDanYao } from "../common/itemIds";
import { getBagIdById, getOverlapByItemId } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { capacityOf } from "./capacity";

const CURRENCY = 9;

type Held = (bagId: number) => readonly ItemRecord[];

/** Currencies go to the purse, whatever their ids look like, and so do elixirs. */
export const needsBag = (itemId: number): boolean => getItemTypeById(itemId) !== CURRENCY && !isDanYao(itemId);

/** The first bag that can't take its part of the gains; null when all have room. Held stacks are filled up first. */
export function findFullBag(gains: readonly ItemRecord[], held: Held, vipLevel: number): number | null {
  const counts = new Map<number, number>();
  for (const [id, count] of gains) if (needsBag(id)) counts.set(id, (counts.get(id) ?? 0) + count);
  const cells = new Map<number, number>();
  for (const [id, count] of counts) {
    const bagId = getBagIdById(id);
    const limit = Math.max(1, getOverlapByItemId(id));
    const stacks = held(bagId).filter((record) => record[0] === id);
    const free = stacks.reduce((sum, record) => sum + Math.max(0, limit - record[1]), 0);
    cells.set(bagId, (cells.get(bagId) ?? 0) + Math.ceil(Math.max(0, count - free) / limit));
  }
  for (const [bagId, needed] of cells) {
    if (needed > 0 && held(bagId).length + needed > capacityOf(bagId, vipLevel)) return bagId;
  }
  return null;
}
