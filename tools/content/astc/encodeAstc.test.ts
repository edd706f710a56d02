/*
 * Encodes three drawn pictures on one canvas, decodes every block again and compares each channel
 * with the source. The decoder first reads a block's header, which tells how much room the colours
 * have; that room decides how they are packed. Then it mixes the two colours of the pixel's part
 * by the pixel's place. It knows the layouts that `encodeAstc` writes, so a new form there may
 * need support here.
 */
import { createCanvas } from "@napi-rs/canvas";
import { expect, test } from "vitest";
import { drawNamed } from "../drawPicture";
import { encodeAstc } from "./encodeAstc";

test("a compressed picture looks like the drawn one, also at its transparent edges and in its letters", async () => {
  // Neither side is a multiple of 4, so the last column and row of the 51 x 38 blocks reach beyond
  // the picture.
  const [width, height] = [202, 149];
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext("2d");
  pen.drawImage(await drawNamed("common/btn_common_lv.png", 200, 74), 0, 0);
  pen.drawImage(await drawNamed("common/icon_beibao.png", 74, 74), 0, 74);
  pen.drawImage(await drawNamed("common/img_common_yilingqu.png", 126, 74), 76, 74);
  const source = canvas.data();

  const blocks = encodeAstc(source, width, height);

  expect(blocks.length).toBe(51 * 38 * 16);
  let squares = 0;
  let worst = 0;
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const start = ((y >> 2) * 51 + (x >> 2)) * 16;
      const found = pixel(blocks.subarray(start, start + 16), x & 3, y & 3);
      for (const [c, value] of found.entries()) {
        const miss = value - (source[(y * width + x) * 4 + c] ?? 0);
        squares += miss * miss;
        worst = Math.max(worst, Math.abs(miss));
      }
    }
  expect(Math.sqrt(squares / (width * height * 4))).toBeLessThan(2.5);
  expect(worst).toBeLessThan(90);
});

// A small decoder for blocks of 4 x 4 pixels with one grid of 4 x 4 places, written apart from the encoder.

function pixel(block: Uint8Array, x: number, y: number): number[] {
  const bits = (from: number, count: number): number => {
    let value = 0;
    for (let i = 0; i < count; i++) value |= (((block[(from + i) >> 3] ?? 0) >> ((from + i) & 7)) & 1) << i;
    return value;
  };
  // A block of one colour: four channels of 16 bits, of which the upper byte is the value.
  if (bits(0, 9) === 0x1fc) return [64, 80, 96, 112].map((from) => bits(from, 16) >> 8);

  const levels = [2, 4, 8, 16, 32][[2, 4, 7].indexOf(range(bits)) + (bits(9, 1) ? 2 : 0)] ?? 0;
  const placeBits = Math.log2(levels);
  const planes = 1 + bits(10, 1);
  const parts = 1 + bits(11, 2);
  const kind = parts === 1 ? bits(13, 4) : bits(25, 4);
  const first = parts === 1 ? 17 : 29;
  // Whatever header and places leave over belongs to the colours. One opaque pair with 16 levels
  // has 128 - 17 - 64 = 47 bits; a second plane costs two more bits for its channel number.
  const room = 128 - first - 16 * planes * placeBits - (planes - 1) * 2;
  const perPart = { 8: 6, 10: 6, 12: 8 }[kind] ?? 0;
  const colours = readColours(bits, first, room, perPart * parts);
  const part = parts === 1 ? 0 : partOf(bits(13, 10), x, y);
  // Kind 8 gives no alpha, so `g` and `h` stay 255.
  const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 255, h = 255] = colours.slice(
    part * perPart,
    (part + 1) * perPart,
  );
  // Kind 10 holds the brighter colour, a shade in 256ths that darkens it into the first, and then
  // both alphas.
  const ends =
    kind === 10
      ? [[a * d, b * d, c * d].map((v) => v >> 8).concat(e), [a, b, c, f]]
      : [
          [a, c, e, g],
          [b, d, f, h],
        ];
  // ASTC reads a pair in the other order differently, which this decoder does not do.
  if (kind !== 10) expect(b + d + f).toBeGreaterThanOrEqual(a + c + e);

  const place = (plane: number): number => {
    let value = 0;
    // Places run down from bit 127. With two planes they alternate pixel by pixel.
    const at = ((y * 4 + x) * planes + plane) * placeBits;
    for (let i = 0; i < placeBits; i++) value |= bits(127 - at - i, 1) << i;
    // Leaving out 32 stretches 0 to 63 into 0 to 64, so the last place is exactly the second
    // colour: four levels give 0, 21, 43 and 64.
    const six = Math.round((value * 63) / (levels - 1));
    return six > 32 ? six + 1 : six;
  };
  return [0, 1, 2, 3].map((channel) => {
    const share = place(planes === 2 && channel === 3 ? 1 : 0);
    return Math.round(((ends[0]?.[channel] ?? 0) * (64 - share) + (ends[1]?.[channel] ?? 0) * share) / 64);
  });
}

type Bits = (from: number, count: number) => number;

/**
 * The lowest bit stands apart from the others: grid 0x242 has 2 in its lowest bits and 0 in bit 4,
 * which makes 4.
 */
const range = (bits: Bits): number => bits(4, 1) | (bits(0, 2) << 1);

/** The finest steps that fit into the room decide how colours are written. */
function readColours(bits: Bits, first: number, room: number, count: number): number[] {
  const forms = [
    { steps: 192, plain: 6, group: 5, shared: 8 },
    { steps: 48, plain: 4, group: 5, shared: 8 },
    { steps: 40, plain: 3, group: 3, shared: 7 },
  ];
  // Six colours in 192 steps need 36 + 10 = 46 bits and fit into 47. The order matters, as the
  // first form that fits wins.
  const form = forms.find(({ plain, group, shared }) => count * plain + Math.ceil((count * shared) / group) <= room);
  if (!form) throw new Error("colours without room");
  const behind = form.group === 5 ? [2, 2, 1, 2, 1] : [3, 2, 2];
  const colours: number[] = [];
  let at = first;
  while (colours.length < count) {
    const plain: number[] = [];
    let [packed, shift] = [0, 0];
    // A last group may be short; the shared bits that it leaves out count as 0.
    for (const length of behind.slice(0, count - colours.length)) {
      plain.push(bits(at, form.plain));
      packed |= bits(at + form.plain, length) << shift;
      shift += length;
      at += form.plain + length;
    }
    const digits = form.group === 5 ? trits(packed) : quints(packed);
    colours.push(...plain.map((value, i) => colour(form.steps, value, digits[i] ?? 0)));
  }
  return colours;
}

function colour(steps: number, plain: number, digit: number): number {
  const b = (i: number): number => (plain >> i) & 1;
  const word = (text: string): number =>
    [...text].reduce((sum, letter) => sum * 2 + (letter === "0" ? 0 : b("abcdef".indexOf(letter))), 0);
  // Letters name the bits of `plain`, "a" being the lowest. That one mirrors the scale: with digit
  // 0 and 192 steps, plain 0 gives 0 and plain 1 gives 127 | 0x80 = 255.
  const [pattern, share] = { 192: ["fedcb000f", 5], 48: ["dcb000dcb", 22], 40: ["cb0000cbc", 26] }[steps] as [
    string,
    number,
  ];
  const flip = b(0) * 0x1ff;
  return (flip & 0x80) | (((digit * share + word(pattern)) ^ flip) >> 2);
}

/**
 * Five digits from 0 to 2 share 8 bits. Two bits that hold 3 are no digit, so they mark another
 * arrangement: 2 reads as 2, 0, 0, 0, 0, but 3 as 0, 0, 2, 0, 0.
 */
function trits(t: number): number[] {
  const b = (value: number, i: number): number => (value >> i) & 1;
  let c = t & 31;
  let upper = [(t >> 5) & 3, b(t, 7)];
  if (((t >> 2) & 7) === 7) [c, upper] = [((t >> 5) << 2) | (t & 3), [2, 2]];
  else if (upper[0] === 3) upper = [b(t, 7), 2];
  if ((c & 3) === 3) return [b(c, 3) * 2 + (b(c, 3) ? 0 : b(c, 2)), b(c, 4), 2, ...upper];
  if (((c >> 2) & 3) === 3) return [c & 3, 2, 2, ...upper];
  return [b(c, 1) * 2 + (b(c, 1) ? 0 : b(c, 0)), (c >> 2) & 3, b(c, 4), ...upper];
}

/**
 * Three digits from 0 to 4 share 7 bits, again with impossible values as marks: 4 reads as 4, 0,
 * 0, and 5 as 0, 4, 0.
 */
function quints(q: number): number[] {
  const [middle, top] = [(q >> 1) & 3, (q >> 5) & 3];
  if (middle === 3 && top === 0) return [4, 4, q & 1 ? 4 : (q >> 3) & 3];
  const c = middle === 3 ? ((q >> 3) & 3) * 8 + (3 - top) * 2 + (q & 1) : q & 31;
  const third = middle === 3 ? 4 : top;
  return (c & 7) === 5 ? [c >> 3, 4, third] : [c & 7, c >> 3, third];
}

/**
 * ASTC computes its patterns from this hash, so each step must match the standard, or pixels take
 * their colours from the wrong pair.
 */
function partOf(seed: number, x: number, y: number): number {
  let r = seed + 1024;
  r ^= r >>> 15;
  r = (r - (r << 17)) | 0;
  r = (r + (r << 7)) | 0;
  r = (r + (r << 4)) | 0;
  r ^= r >>> 5;
  r = (r + (r << 16)) | 0;
  r ^= r >>> 7;
  r ^= r >>> 3;
  r ^= r << 6;
  r ^= r >>> 17;
  const shifts = seed & 1 ? [seed & 2 ? 4 : 5, 5] : [5, seed & 2 ? 4 : 5];
  const factors = [0, 1, 2, 3].map((i) => (((r >>> (i * 4)) & 15) ** 2) >> (shifts[i & 1] ?? 0));
  const side = (i: number, shift: number): number =>
    ((factors[i] ?? 0) * x * 2 + (factors[i + 1] ?? 0) * y * 2 + (r >>> shift)) & 63;
  // Coordinates count double above because the block is small. A tie goes to the first part.
  return side(0, 14) >= side(2, 10) ? 0 : 1;
}
