type Items = readonly (readonly [itemId: number, count: number])[];

/** What all floors bring together, from the first to the last that was passed or skipped. */
export function sumOf(floors: number, rewardsOf: (floor: number) => Items): Items {
  const sum = new Map<number, number>();
  for (let floor = 1; floor <= floors; floor++) {
    for (const [id, count] of rewardsOf(floor)) sum.set(id, (sum.get(id) ?? 0) + count);
  }
  return [...sum];
}
