import { getPropCountById } from "../common/costs";

/** Features whose items lie outside the bag answer how many of one the player holds, and null for all other items. */
export const ownCounts: ((itemId: number) => number | null)[] = [];

/** How many of an item the player holds, wherever it lies. */
export function getHeldCount(itemId: number): number {
  for (const countOf of ownCounts) {
    const count = countOf(itemId);
    if (count !== null) return count;
  }
  return getPropCountById(itemId);
}
