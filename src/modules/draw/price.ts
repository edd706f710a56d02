import type { RowOf } from "../../../content/table";
import { isCurrency } from "../common/itemIds";

const MANY_FOR_CURRENCY = 0.9;

type Price = readonly [itemId: number, count: number];

/** What several draws cost in one of the pool's ways to pay: those for a currency are cheaper by the dozen. */
function costOf({ discounts }: RowOf<"draw_pool">, [itemId, each]: Price, draws: number): Price {
  const percent = discounts.find(([count]) => count === draws)?.[1] ?? 100;
  const share = isCurrency(itemId) && draws > 1 ? MANY_FOR_CURRENCY : percent / 100;
  return [itemId, Math.ceil(each * draws * share)];
}

/** The first way to pay that suffices for all draws, else the first. */
export function priceOf(pool: RowOf<"draw_pool">, draws: number, countOf: (itemId: number) => number): Price {
  const costs = pool.price.map((price) => costOf(pool, price, draws));
  return costs.find(([itemId, count]) => countOf(itemId) >= count) ?? costs[0] ?? [0, 0];
}

/** The units of a pool as they are drawn: the one that the player has chosen comes twice as often. */
export const favoured = (units: readonly RowOf<"draw_unit">[], chosen: number): RowOf<"draw_unit">[] =>
  units.map((unit) => (unit.id === chosen ? { ...unit, weight: 2 * unit.weight } : unit));
