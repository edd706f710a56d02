/** Equal things together, each with its sum, in the order in which they first occur. */
export function summed(
  amounts: readonly (readonly [id: number, amount: number, ...rest: readonly unknown[]])[],
): [id: number, amount: number][] {
  const sums = new Map<number, number>();
  for (const [id, amount] of amounts) sums.set(id, (sums.get(id) ?? 0) + amount);
  return [...sums];
}
