import type { ItemRecord } from "../player/messages";

/** Equal things together, as records that can be shown. */
export function summed(
  awards: readonly (readonly [itemId: number, count: number, ...rest: unknown[]])[],
): ItemRecord[] {
  const sums = new Map<number, number>();
  for (const [itemId, count] of awards) sums.set(itemId, (sums.get(itemId) ?? 0) + count);
  return [...sums].map(([itemId, count]) => [itemId, count, 0, null]);
}
