/**
 * The steps that a colour value may take: some plain bits, and on top of them one digit of base 3 or 5. The digits of
 * several values share their bits.
 */
export interface Steps {
  readonly bits: number;
  readonly base: 3 | 5;
  /** The code whose colour lies nearest to a colour from 0 to 255. */
  readonly nearest: Uint8Array;
  /** The colour of a code. */
  readonly colour: Uint8Array;
}

/** `share` is what the digit adds; `places` says where each plain bit above the lowest stands in the colour's nine. */
function steps(bits: number, base: 3 | 5, share: number, places: readonly (readonly number[])[]): Steps {
  const colour = Uint8Array.from({ length: base << bits }, (_, code) => {
    const lowest = code & 1 ? 0x1ff : 0;
    let value = (code >> bits) * share;
    for (const [i, all] of places.entries()) if ((code >> (i + 1)) & 1) for (const place of all) value += 1 << place;
    return (lowest & 0x80) | ((value ^ lowest) >> 2);
  });
  const nearest = Uint8Array.from({ length: 256 }, (_, wanted) => {
    const misses = Array.from(colour, (value) => Math.abs(value - wanted));
    return misses.indexOf(Math.min(...misses));
  });
  return { bits, base, nearest, colour };
}

export const steps192 = steps(6, 3, 5, [[4], [5], [6], [7], [0, 8]]);
export const steps48 = steps(4, 3, 22, [
  [0, 6],
  [1, 7],
  [2, 8],
]);
export const steps40 = steps(3, 5, 26, [
  [1, 7],
  [0, 2, 8],
]);

const bit = (value: number, at: number): number => (value >> at) & 1;

function fiveTrits(packed: number): readonly number[] {
  let rest = packed & 31;
  let top = [(packed >> 5) & 3, packed >> 7];
  if (((packed >> 2) & 7) === 7) {
    rest = ((packed >> 5) << 2) | (packed & 3);
    top = [2, 2];
  } else if (top[0] === 3) top = [packed >> 7, 2];
  if ((rest & 3) === 3) return [(bit(rest, 3) << 1) | (bit(rest, 2) & ~bit(rest, 3)), bit(rest, 4), 2, ...top];
  if (((rest >> 2) & 3) === 3) return [rest & 3, 2, 2, ...top];
  return [(bit(rest, 1) << 1) | (bit(rest, 0) & ~bit(rest, 1)), (rest >> 2) & 3, bit(rest, 4), ...top];
}

function threeQuints(packed: number): readonly number[] {
  const high = (packed >> 5) & 3;
  const full = ((packed >> 1) & 3) === 3;
  if (full && high === 0) {
    const free = ~bit(packed, 0);
    return [4, 4, (bit(packed, 0) << 2) | ((bit(packed, 4) & free) << 1) | (bit(packed, 3) & free)];
  }
  const rest = full ? (((packed >> 3) & 3) << 3) | ((~high & 3) << 1) | bit(packed, 0) : packed & 31;
  const last = full ? 4 : high;
  return (rest & 7) === 5 ? [rest >> 3, 4, last] : [rest & 7, rest >> 3, last];
}

/** The shared bits for a group of digits; the group reads as one number whose lowest digit is the first value's. */
function packing(
  base: number,
  digits: number,
  unpack: (packed: number) => readonly number[],
  bits: number,
): Uint8Array {
  const table = new Uint8Array(base ** digits);
  for (let packed = (1 << bits) - 1; packed >= 0; packed--)
    table[unpack(packed).reduceRight((sum, digit) => sum * base + digit, 0)] = packed;
  return table;
}

/** By base: the shared bits of a group, and how many of them stand behind each of its values. */
export const groups = {
  3: { packed: packing(3, 5, fiveTrits, 8), behind: [2, 2, 1, 2, 1] },
  5: { packed: packing(5, 3, threeQuints, 7), behind: [3, 2, 2] },
} as const;
