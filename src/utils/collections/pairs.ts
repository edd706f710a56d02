/** A flat list of numbers that belong together by two: item and count, attribute and value. */
export const pairsIn = (flat: readonly number[]): readonly (readonly [number, number])[] =>
  flat.flatMap((first, i) => (i % 2 === 0 ? [[first, flat[i + 1] ?? 0] as const] : []));
