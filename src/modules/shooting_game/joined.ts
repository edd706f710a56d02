type Items = readonly (readonly [itemId: number, count: number])[];

/** Equal things are one, the lowest id first. */
export function joined(...lists: readonly Items[]): Items {
  const sums = new Map<number, number>();
  for (const [id, count] of lists.flat()) sums.set(id, (sums.get(id) ?? 0) + count);
  return [...sums].sort(([a], [b]) => a - b);
}
