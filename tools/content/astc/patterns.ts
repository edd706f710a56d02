function stir(seed: number): number {
  let p = (seed ^ (seed >>> 15)) >>> 0;
  p = Math.imul(p, 0xeede0891);
  p ^= p >>> 5;
  p = (p + (p << 16)) | 0;
  p ^= p >>> 7;
  p ^= p >>> 3;
  p ^= p << 6;
  return (p ^ (p >>> 17)) >>> 0;
}

/** Which of a block's 16 pixels belong to its second pair of colours, by the number that the block names: a bit each. */
function patternOf(number: number): number {
  const chance = stir(number + 1024);
  const factor = (shift: number, long: boolean): number =>
    (((chance >>> shift) & 15) ** 2) >> (long ? 5 : number & 2 ? 4 : 5);
  const odd = (number & 1) === 1;
  let pattern = 0;
  for (let y = 0; y < 4; y++)
    for (let x = 0; x < 4; x++) {
      const first = factor(0, !odd) * x * 2 + factor(4, odd) * y * 2 + (chance >>> 14);
      const second = factor(8, !odd) * x * 2 + factor(12, odd) * y * 2 + (chance >>> 10);
      if ((first & 63) < (second & 63)) pattern |= 1 << (y * 4 + x);
    }
  return pattern;
}

const patterns: readonly (readonly [number: number, pattern: number])[] = [
  ...new Map(Array.from({ length: 1024 }, (_, number) => [patternOf(number), number])),
]
  .filter(([pattern]) => pattern !== 0 && pattern !== 0xffff)
  .map(([pattern, number]) => [number, pattern]);

const counts = Uint8Array.from({ length: 65536 }, (_, bits) => bits.toString(2).replaceAll("0", "").length);

const known: (readonly (readonly [number: number, pattern: number])[])[] = [];

/** The named patterns nearest to a wished one; it does not matter which of the two pairs comes first. */
export function nearestPatterns(wish: number): readonly (readonly [number: number, pattern: number])[] {
  return (known[wish] ??= patterns
    .map((entry) => [entry, Math.min(counts[entry[1] ^ wish] ?? 16, 16 - (counts[entry[1] ^ wish] ?? 0))] as const)
    .sort(([, a], [, b]) => a - b)
    .slice(0, 3)
    .map(([entry]) => entry));
}
