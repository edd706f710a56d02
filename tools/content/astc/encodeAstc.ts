import { nearestPatterns } from "./patterns";
import { groups, type Steps, steps40, steps48, steps192 } from "./steps";

/** How a pair of colours is given: each by itself, or the first as a darker shade of the second. */
const kinds = { rgb: 8, shadeAndAlpha: 10, rgba: 12 } as const;

/** One way to use the bits of a block. */
interface Form {
  readonly grid: number;
  readonly kind: keyof typeof kinds;
  readonly steps: Steps;
  /** For the place of each pixel between its two colours. */
  readonly placeBits: number;
}

const opaqueForm: Form = { grid: 0x242, kind: "rgb", steps: steps192, placeBits: 4 };
const clearForms: readonly Form[] = [
  { grid: 0x242, kind: "shadeAndAlpha", steps: steps192, placeBits: 4 },
  { grid: 0x053, kind: "rgba", steps: steps192, placeBits: 3 },
];
/** Alpha has places of its own. */
const twoPlanes: Form = { grid: 0x442, kind: "rgba", steps: steps48, placeBits: 2 };
/** Two pairs of colours, each for some of the pixels. */
const opaquePairs: Form = { grid: 0x042, kind: "rgb", steps: steps40, placeBits: 2 };
const clearPairs: Form = { grid: 0x042, kind: "shadeAndAlpha", steps: steps40, placeBits: 2 };

/** A block with a smaller sum of squared errors looks right: nothing else is tried. */
const goodEnough = 100;

/** The places between two colours, from 0 to 1, by the number of their bits. */
const places: readonly Float64Array[] = [0, 1, 2, 3, 4].map((bits) =>
  Float64Array.from({ length: 1 << bits }, (_, i) => {
    const six = bits > 2 ? (i << (6 - bits)) | (i >> (2 * bits - 6)) : i * 21;
    return (six + (six > 32 ? 1 : 0)) / 64;
  }),
);

/** The codes of a block's colours in their order, and its pixels' places; alpha's own places follow the others. */
interface Choice {
  readonly codes: Uint8Array;
  readonly picks: Uint8Array;
}
const choice = (): Choice => ({ codes: new Uint8Array(12), picks: new Uint8Array(32) });

const at = (list: Float64Array | Uint8Array, i: number): number => list[i] as number;

// Working space for the block at hand: blocks are encoded one by one, and nothing is allocated for them.
const pixels = new Float64Array(64);
const members = new Uint8Array(16);
let memberCount = 16;
const low = new Float64Array(4);
const high = new Float64Array(4);
const mean = new Float64Array(4);
const axis = new Float64Array(4);
const turned = new Float64Array(4);
const spread = new Float64Array(16);
const trial = choice();
const fitted = choice();
const best = choice();
let least = Number.POSITIVE_INFINITY;
let bestForm = opaqueForm;
/** The number of the pattern by which pixels are parted between two pairs of colours; below 0 there is one pair. */
let bestPattern = -1;

/**
 * ASTC blocks of 4 x 4 pixels for a picture in RGBA bytes. The four channels are treated alike, so premultiplied
 * colours stay premultiplied.
 */
export function encodeAstc(source: Uint8Array, width: number, height: number): Uint8Array {
  const [across, down] = [(width + 3) >> 2, (height + 3) >> 2];
  const blocks = new Uint8Array(across * down * 16);
  for (let row = 0, start = 0; row < down; row++)
    for (let column = 0; column < across; column++, start += 16) {
      const look = load(source, width, height, column * 4, row * 4);
      if (look === "plain") writePlain(blocks, start);
      else writeBest(blocks, start, look === "opaque");
    }
  return blocks;
}

/** Takes over the pixels of a block; those beyond the picture's edge repeat the edge. */
function load(
  source: Uint8Array,
  width: number,
  height: number,
  left: number,
  top: number,
): "plain" | "opaque" | "clear" {
  let plain = true;
  let alpha = 255;
  for (let y = 0, i = 0; y < 4; y++)
    for (let x = 0; x < 4; x++, i += 4) {
      const from = (Math.min(top + y, height - 1) * width + Math.min(left + x, width - 1)) * 4;
      for (let c = 0; c < 4; c++) {
        const value = at(source, from + c);
        pixels[i + c] = value;
        if (value !== at(pixels, c)) plain = false;
      }
      alpha &= at(source, from + 3);
    }
  return plain ? "plain" : alpha === 255 ? "opaque" : "clear";
}

function writePlain(blocks: Uint8Array, start: number): void {
  blocks.fill(255, start, start + 8);
  blocks[start] = 0xfc;
  blocks[start + 1] = 0xfd;
  for (let c = 0; c < 4; c++) blocks.fill(at(pixels, c), start + 8 + c * 2, start + 10 + c * 2);
}

function writeBest(blocks: Uint8Array, start: number, opaque: boolean): void {
  least = Number.POSITIVE_INFINITY;
  choose(0xffff);
  if (opaque) consider(approach(opaqueForm, 0, 3, 0), opaqueForm);
  else
    for (const form of clearForms) {
      consider(approach(form, 0, 4, 0), form);
      if (least < goodEnough) break;
    }
  if (least >= goodEnough) {
    if (!opaque) consider(approach(twoPlanes, 0, 3, 0) + approach(twoPlanes, 3, 4, 0), twoPlanes);
    const [pairs, channels] = opaque ? ([opaquePairs, 3] as const) : ([clearPairs, 4] as const);
    for (const [number, pattern] of nearestPatterns(halves())) {
      choose(~pattern);
      const first = approach(pairs, 0, channels, 0);
      if (first >= least) continue;
      choose(pattern);
      consider(first + approach(pairs, 0, channels, 6), pairs, number);
    }
  }
  write(blocks, start);
}

/** Keeps what was just fitted when it is the best so far. */
function consider(error: number, form: Form, pattern = -1): void {
  if (error >= least) return;
  least = error;
  bestForm = form;
  bestPattern = pattern;
  best.codes.set(fitted.codes);
  best.picks.set(fitted.picks);
}

/** Picks out the pixels whose bits are set. */
function choose(pattern: number): void {
  memberCount = 0;
  for (let i = 0; i < 16; i++) if ((pattern >> i) & 1) members[memberCount++] = i;
}

/** Parts the block's pixels into two kinds of colour: a bit for each pixel of the second. */
function halves(): number {
  choose(0xffff);
  stretch(0, 4);
  let pattern = 0;
  for (let round = 0; round < 3; round++) {
    pattern = 0;
    const sums = [new Float64Array(5), new Float64Array(5)] as const;
    for (let i = 0; i < 16; i++) {
      let nearer = 0;
      for (let c = 0; c < 4; c++)
        nearer += (at(pixels, i * 4 + c) - at(low, c)) ** 2 - (at(pixels, i * 4 + c) - at(high, c)) ** 2;
      const sum = sums[nearer > 0 ? 1 : 0];
      if (nearer > 0) pattern |= 1 << i;
      for (let c = 0; c < 4; c++) sum[c] = at(sum, c) + at(pixels, i * 4 + c);
      sum[4] = at(sum, 4) + 1;
    }
    for (let c = 0; c < 4; c++) {
      if (at(sums[0], 4)) low[c] = at(sums[0], c) / at(sums[0], 4);
      if (at(sums[1], 4)) high[c] = at(sums[1], c) / at(sums[1], 4);
    }
  }
  return pattern;
}

/**
 * Finds two colours and the chosen pixels' places between them for the channels `from` to `to`. The result goes into
 * `fitted`, its colours from `firstCode` on; the answer is the sum of squared errors.
 */
function approach(form: Form, from: number, to: number, firstCode: number): number {
  let lowest = Number.POSITIVE_INFINITY;
  const firstPick = from === 3 ? 16 : 0;
  stretch(from, to);
  for (let round = 0; round < 3; round++) {
    snap(form, from, to);
    const error = pick(form, from, to);
    if (error >= lowest) break;
    lowest = error;
    const last = form.kind === "rgba" ? to * 2 : 6;
    for (let i = from * 2; i < last; i++) fitted.codes[firstCode + i] = at(trial.codes, i);
    for (let m = 0; m < memberCount; m++) fitted.picks[firstPick + at(members, m)] = at(trial.picks, m);
    if (error < goodEnough / 2) break;
    improve(form, from, to);
  }
  return lowest;
}

/** Puts `low` and `high` at the ends of the line along which the chosen pixels differ most. */
function stretch(from: number, to: number): void {
  for (let c = from; c < to; c++) {
    let sum = 0;
    for (let m = 0; m < memberCount; m++) sum += at(pixels, at(members, m) * 4 + c);
    mean[c] = sum / memberCount;
  }
  let widest = from;
  for (let a = from; a < to; a++) {
    for (let b = from; b <= a; b++) {
      let sum = 0;
      for (let m = 0; m < memberCount; m++) {
        const i = at(members, m) * 4;
        sum += (at(pixels, i + a) - at(mean, a)) * (at(pixels, i + b) - at(mean, b));
      }
      spread[a * 4 + b] = spread[b * 4 + a] = sum;
    }
    if (at(spread, a * 5) > at(spread, widest * 5)) widest = a;
  }
  for (let c = from; c < to; c++) axis[c] = at(spread, widest * 4 + c);
  for (let round = 0; round < 4; round++) {
    let size = 0;
    for (let a = from; a < to; a++) {
      let sum = 0;
      for (let b = from; b < to; b++) sum += at(spread, a * 4 + b) * at(axis, b);
      turned[a] = sum;
      size += sum * sum;
    }
    if (size === 0) break;
    const scale = 1 / Math.sqrt(size);
    for (let c = from; c < to; c++) axis[c] = at(turned, c) * scale;
  }
  let start = 0;
  let end = 0;
  for (let m = 0; m < memberCount; m++) {
    const i = at(members, m) * 4;
    let along = 0;
    for (let c = from; c < to; c++) along += (at(pixels, i + c) - at(mean, c)) * at(axis, c);
    if (along < start) start = along;
    else if (along > end) end = along;
  }
  for (let c = from; c < to; c++) {
    low[c] = at(mean, c) + start * at(axis, c);
    high[c] = at(mean, c) + end * at(axis, c);
  }
}

const byte = (value: number): number => (value < 0 ? 0 : value > 255 ? 255 : Math.round(value));

/** Moves `low` and `high` to colours that the form can write, and notes their codes. */
function snap({ kind, steps: { nearest, colour } }: Form, from: number, to: number): void {
  const { codes } = trial;
  if (from === 0 && !ordered()) swapEnds(to);
  if (kind === "shadeAndAlpha") {
    let size = 0;
    let along = 0;
    for (let c = 0; c < 3; c++) {
      size += at(high, c) ** 2;
      along += at(high, c) * at(low, c);
    }
    const shade = at(nearest, byte(size ? (along / size) * 256 : 0));
    for (let c = 0; c < 3; c++) {
      codes[c] = at(nearest, byte(at(high, c)));
      high[c] = at(colour, at(codes, c));
      low[c] = (at(high, c) * at(colour, shade)) >> 8;
    }
    codes[3] = shade;
    codes[4] = at(nearest, byte(at(low, 3)));
    codes[5] = at(nearest, byte(at(high, 3)));
    low[3] = at(colour, at(codes, 4));
    high[3] = at(colour, at(codes, 5));
    return;
  }
  for (let c = from; c < to; c++) {
    codes[c * 2] = at(nearest, byte(at(low, c)));
    codes[c * 2 + 1] = at(nearest, byte(at(high, c)));
    low[c] = at(colour, at(codes, c * 2));
    high[c] = at(colour, at(codes, c * 2 + 1));
  }
  if (from > 0 || ordered()) return;
  swapEnds(to);
  for (let c = 0; c < to; c++) [codes[c * 2], codes[c * 2 + 1]] = [at(codes, c * 2 + 1), at(codes, c * 2)];
}

/** A pair whose second colour is the darker one would be read in another way. */
const ordered = (): boolean => at(high, 0) + at(high, 1) + at(high, 2) >= at(low, 0) + at(low, 1) + at(low, 2);

function swapEnds(to: number): void {
  for (let c = 0; c < to; c++) [low[c], high[c]] = [at(high, c), at(low, c)];
}

/** Gives every chosen pixel the place nearest to its colour, and answers the sum of squared errors. */
function pick({ placeBits }: Form, from: number, to: number): number {
  const table = places[placeBits] as Float64Array;
  const last = table.length - 1;
  let size = 0;
  for (let c = from; c < to; c++) size += (at(high, c) - at(low, c)) ** 2;
  let error = 0;
  for (let m = 0; m < memberCount; m++) {
    const i = at(members, m) * 4;
    let along = 0;
    for (let c = from; c < to; c++) along += (at(pixels, i + c) - at(low, c)) * (at(high, c) - at(low, c));
    const place = size ? Math.max(0, Math.min(last, Math.round((along / size) * last))) : 0;
    trial.picks[m] = place;
    const share = at(table, place);
    for (let c = from; c < to; c++) error += (at(low, c) + (at(high, c) - at(low, c)) * share - at(pixels, i + c)) ** 2;
  }
  return error;
}

/** Moves `low` and `high` to where the error is least while all chosen pixels keep their places. */
function improve({ placeBits }: Form, from: number, to: number): void {
  const table = places[placeBits] as Float64Array;
  let [ll, lh, hh] = [0, 0, 0];
  for (let m = 0; m < memberCount; m++) {
    const share = at(table, at(trial.picks, m));
    ll += (1 - share) ** 2;
    lh += (1 - share) * share;
    hh += share * share;
  }
  const scale = ll * hh - lh * lh;
  if (scale < 1e-6) return;
  for (let c = from; c < to; c++) {
    let [l, h] = [0, 0];
    for (let m = 0; m < memberCount; m++) {
      const share = at(table, at(trial.picks, m));
      const value = at(pixels, at(members, m) * 4 + c);
      l += (1 - share) * value;
      h += share * value;
    }
    low[c] = (l * hh - h * lh) / scale;
    high[c] = (h * ll - l * lh) / scale;
  }
}

/** Writes a number whose lowest bit comes first; the block's bits were 0. */
function put(blocks: Uint8Array, start: number, bit: number, count: number, value: number): void {
  for (let i = 0; i < count; i++)
    if ((value >> i) & 1) {
      const to = start + ((bit + i) >> 3);
      blocks[to] = at(blocks, to) | (1 << ((bit + i) & 7));
    }
}

function write(blocks: Uint8Array, start: number): void {
  const { grid, kind, steps, placeBits } = bestForm;
  const paired = bestPattern >= 0;
  put(blocks, start, 0, 11, grid);
  if (paired) {
    put(blocks, start, 11, 12, 1 | (bestPattern << 2));
    put(blocks, start, 25, 4, kinds[kind]);
  } else put(blocks, start, 13, 4, kinds[kind]);
  writeColours(blocks, start, paired ? 29 : 17, paired ? 12 : kind === "rgba" ? 8 : 6, steps);
  // The places run down from the highest bit.
  const planes = bestForm === twoPlanes ? 2 : 1;
  let bit = 127;
  for (let i = 0; i < 16 * planes; i++) {
    const place = at(best.picks, planes === 2 ? (i >> 1) + (i & 1) * 16 : i);
    for (let b = 0; b < placeBits; b++, bit--) put(blocks, start, bit, 1, (place >> b) & 1);
  }
  if (planes === 2) put(blocks, start, bit - 1, 2, 3);
}

function writeColours(blocks: Uint8Array, start: number, bit: number, count: number, { bits, base }: Steps): void {
  const { packed, behind } = groups[base];
  for (let first = 0; first < count; first += behind.length) {
    let digits = 0;
    for (let i = Math.min(count, first + behind.length) - 1; i >= first; i--)
      digits = digits * base + (at(best.codes, i) >> bits);
    let shared = at(packed, digits);
    for (let i = 0; i < behind.length && first + i < count; i++) {
      const length = behind[i] as number;
      put(blocks, start, bit, bits, at(best.codes, first + i) & ((1 << bits) - 1));
      put(blocks, start, bit + bits, length, shared & ((1 << length) - 1));
      shared >>= length;
      bit += bits + length;
    }
  }
}
