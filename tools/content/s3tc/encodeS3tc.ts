/**
 * Cuts a picture into squares of four by four pixels and writes 16 bytes for each, row by row of
 * squares. encodeS3tc copies a square into one reused buffer; putAlphas then fills bytes 0 to 7 of
 * the block and putColours bytes 8 to 15. Both store two end values and, per pixel, the number of
 * the step between them that nearest picks.
 */
const SIDE = 4;
const PIXELS = SIDE * SIDE;
const BLOCK_BYTES = 16;

/** Where the mixed colours of a block lie between its two ends, by their numbers. */
const COLOUR_STEPS = [0, 1, 1 / 3, 2 / 3];
/**
 * The position in the list is the number that is stored, so the order must stay: both ends first,
 * then the steps between.
 */
const ALPHA_STEPS = [0, 1, 1 / 7, 2 / 7, 3 / 7, 4 / 7, 5 / 7, 6 / 7];

/** Packs a picture into DXT5 blocks. Its sides are multiples of four, its colours premultiplied. */
export function encodeS3tc(pixels: Uint8Array, width: number, height: number): Uint8Array {
  const across = width / SIDE;
  const blocks = new Uint8Array(across * (height / SIDE) * BLOCK_BYTES);
  const block = new Uint8Array(PIXELS * 4);
  for (let i = 0; i < blocks.length / BLOCK_BYTES; i++) {
    // With a width of 8, block 3 is the second of the second row: (1 * 4 * 8 + 1 * 4) * 4 = byte
    // 144.
    const corner = (Math.floor(i / across) * SIDE * width + (i % across) * SIDE) * 4;
    for (let row = 0; row < SIDE; row++) {
      const from = corner + row * width * 4;
      block.set(pixels.subarray(from, from + SIDE * 4), row * SIDE * 4);
    }
    const out = new DataView(blocks.buffer, i * BLOCK_BYTES, BLOCK_BYTES);
    putAlphas(block, out);
    putColours(block, out);
  }
  return blocks;
}

function putAlphas(block: Uint8Array, out: DataView): void {
  const alphas = Array.from({ length: PIXELS }, (_, i) => block[i * 4 + 3] ?? 0);
  // DXT5 has eight steps only when the larger alpha comes first. With equal alphas each pixel gets
  // number 0, which still means the first.
  const [first, last] = [Math.max(...alphas), Math.min(...alphas)];
  out.setUint8(0, first);
  out.setUint8(1, last);
  const range = first - last || 1;
  // Sixteen numbers of three bits lie in six bytes.
  let bits = 0n;
  for (const [i, alpha] of alphas.entries()) {
    // From 200 to 60, an alpha of 100 has the share 100 / 140 = 5/7, which is number 6.
    bits |= BigInt(nearest(ALPHA_STEPS, (first - alpha) / range)) << BigInt(3 * i);
  }
  for (let i = 0; i < 6; i++) out.setUint8(2 + i, Number((bits >> BigInt(8 * i)) & 255n));
}

function putColours(block: Uint8Array, out: DataView): void {
  const [first, last] = ends(block);
  const [from, to] = [packed(block, first), packed(block, last)];
  // Shares are measured between the ends after rounding to 16 bits, as these are what the block
  // keeps.
  const [start, end] = [unpacked(from), unpacked(to)];
  const way = start.map((value, channel) => (end[channel] ?? 0) - value);
  const length = way.reduce((sum, step) => sum + step * step, 0) || 1;
  out.setUint16(8, from, true);
  out.setUint16(10, to, true);
  let bits = 0;
  for (let i = 0; i < PIXELS; i++) {
    // The pixel's colour is projected on the way from start to end: 0 at the start, 1 at the end.
    // With equal ends the share is 0.
    const along = way.reduce((sum, step, c) => sum + step * ((block[i * 4 + c] ?? 0) - (start[c] ?? 0)), 0) / length;
    bits |= nearest(COLOUR_STEPS, along) << (2 * i);
  }
  // Pixel 15 reaches the sign bit, so the number is made unsigned.
  out.setUint32(12, bits >>> 0, true);
}

/** The two pixels whose colours differ most: all others lie about between them. */
function ends(block: Uint8Array): readonly [first: number, last: number] {
  let found: readonly [number, number] = [0, 0];
  let most = 0;
  for (let a = 0; a < PIXELS; a++) {
    for (let b = a + 1; b < PIXELS; b++) {
      let apart = 0;
      for (let c = 0; c < 3; c++) apart += ((block[a * 4 + c] ?? 0) - (block[b * 4 + c] ?? 0)) ** 2;
      if (apart > most) [most, found] = [apart, [a, b]];
    }
  }
  return found;
}

/** Five, six and five bits. */
function packed(block: Uint8Array, pixel: number): number {
  const [r = 0, g = 0, b = 0] = block.subarray(pixel * 4, pixel * 4 + 3);
  return (Math.round((r * 31) / 255) << 11) | (Math.round((g * 63) / 255) << 5) | Math.round((b * 31) / 255);
}

const unpacked = (colour: number): readonly number[] => [
  ((colour >> 11) * 255) / 31,
  (((colour >> 5) & 63) * 255) / 63,
  ((colour & 31) * 255) / 31,
];

function nearest(steps: readonly number[], share: number): number {
  let best = 0;
  for (const [i, step] of steps.entries()) {
    if (Math.abs(step - share) < Math.abs((steps[best] ?? 0) - share)) best = i;
  }
  return best;
}
