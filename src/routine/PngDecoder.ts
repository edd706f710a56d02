import { unzlibSync } from "fflate";
import { ByteStream } from "./ByteStream";
import { pixelBuffer } from "./pixelBuffer";

interface PngFileEntry {
  width: number;
  height: number;
  bits: number;
  colorType: number;
  interlaceMethod: number;
  palette: Uint8Array;
  transparency: Uint8Array | null;
  readonly segments: Uint8Array[];
}

type ChunkReader = (entry: PngFileEntry, stream: ByteStream, size: number) => void;

const RGB = 2;
const PALETTE = 3;
const GREY_ALPHA = 4;
const RGBA = 6;
/** Numbers per pixel, by colour type. */
const SAMPLES: Readonly<Record<number, number>> = { 0: 1, [RGB]: 3, [PALETTE]: 1, [GREY_ALPHA]: 2, [RGBA]: 4 };
const TO_BYTE = 257;

/** Turns PNG files into raw pixels: red, green, blue and, where there is any, alpha. */
export class PngDecoder {
  private static chunks: Readonly<Record<string, ChunkReader>> | null = null;

  static init(): void {
    PngDecoder.chunks ??= {
      IHDR: (entry, stream) => {
        entry.width = stream.getUint32();
        entry.height = stream.getUint32();
        entry.bits = stream.getUint8();
        entry.colorType = stream.getUint8();
        stream.skip(2);
        entry.interlaceMethod = stream.getUint8();
      },
      PLTE: (entry, stream, size) => (entry.palette = stream.getBytes(size)),
      tRNS: (entry, stream, size) => (entry.transparency = stream.getBytes(size)),
      IDAT: (entry, stream, size) => entry.segments.push(stream.getBytes(size)),
    };
  }

  /** Width and height as big-endian numbers, then the pixels; null for interlaced files. */
  static decode(bytes: Uint8Array): ArrayBuffer | null {
    PngDecoder.init();
    const entry = readChunks(bytes, PngDecoder.chunks ?? {});
    if (entry.interlaceMethod !== 0) return null;
    const { width, height, colorType, transparency } = entry;
    const hasAlpha = colorType === RGBA || colorType === GREY_ALPHA || (colorType === PALETTE && transparency !== null);
    const { buffer, pixels } = pixelBuffer(width, height, hasAlpha ? 4 : 3);
    const samples = SAMPLES[colorType] ?? 1;
    const rowBytes = Math.ceil((width * samples * entry.bits) / 8);
    const rows = inflateRows(entry.segments, rowBytes + 1, height);
    unfilter(rows, rowBytes, height, (entry.bits * samples + 7) >> 3);
    if (colorType === PALETTE) fillFromPalette(entry, rows, rowBytes, pixels);
    else if (colorType === RGB || colorType === RGBA) fill(entry, rows, rowBytes, pixels);
    else console.error(`未支持的类型：${colorType}, ${entry.bits}`);
    return buffer;
  }
}

function readChunks(bytes: Uint8Array, readers: Readonly<Record<string, ChunkReader>>): PngFileEntry {
  const entry: PngFileEntry = {
    width: 0,
    height: 0,
    bits: 8,
    colorType: RGBA,
    interlaceMethod: 0,
    palette: new Uint8Array(),
    transparency: null,
    segments: [],
  };
  const stream = new ByteStream().open(bytes);
  while (stream.bytesAvailable() > 0) {
    const size = stream.getUint32();
    const reader = readers[stream.getUTF(4)];
    if (reader) reader(entry, stream, size);
    else stream.skip(size);
    stream.skip(4);
  }
  return entry;
}

function join(segments: readonly Uint8Array[]): Uint8Array {
  if (segments.length === 1 && segments[0]) return segments[0];
  const whole = new Uint8Array(segments.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const segment of segments) {
    whole.set(segment, at);
    at += segment.length;
  }
  return whole;
}

/** The rows with their filter bytes, behind an empty row: the first one has nothing above it. */
function inflateRows(segments: readonly Uint8Array[], stride: number, height: number): Uint8Array {
  const rows = new Uint8Array(stride * (height + 1));
  const inflated = unzlibSync(join(segments), { out: rows.subarray(stride) });
  if (inflated.length < stride * height) throw new RangeError("the picture ends too early");
  return rows;
}

/**
 * Each row says how it was written relative to its neighbours; `step` is the distance to the pixel before. This is most
 * of the work of a picture, hence a loop for each filter.
 */
function unfilter(rows: Uint8Array, rowBytes: number, height: number, step: number): void {
  const stride = rowBytes + 1;
  for (let y = 1; y <= height; y++) {
    const start = y * stride + 1;
    const inner = start + Math.min(step, rowBytes);
    const end = start + rowBytes;
    switch (rows[start - 1]) {
      case 1:
        for (let i = inner; i < end; i++) rows[i] = at(rows, i) + at(rows, i - step);
        break;
      case 2:
        for (let i = start; i < end; i++) rows[i] = at(rows, i) + at(rows, i - stride);
        break;
      case 3:
        for (let i = start; i < inner; i++) rows[i] = at(rows, i) + (at(rows, i - stride) >> 1);
        for (let i = inner; i < end; i++) {
          rows[i] = at(rows, i) + ((at(rows, i - step) + at(rows, i - stride)) >> 1);
        }
        break;
      case 4:
        for (let i = start; i < inner; i++) unfilterPaeth(rows, i, end, step, stride);
        break;
    }
  }
}

const at = (bytes: Uint8Array, index: number): number => bytes[index] as number;

/**
 * Each byte was written relative to whichever of its three neighbours comes nearest to left + up - corner. Goes along
 * one channel, where every neighbour but the one above is known from the pixel before.
 */
function unfilterPaeth(rows: Uint8Array, start: number, end: number, step: number, stride: number): void {
  let left = 0;
  let corner = 0;
  for (let i = start; i < end; i += step) {
    const up = at(rows, i - stride);
    const toLeft = Math.abs(up - corner);
    const toUp = Math.abs(left - corner);
    const toCorner = Math.abs(left + up - 2 * corner);
    const nearest = toLeft <= toUp && toLeft <= toCorner ? left : toUp <= toCorner ? up : corner;
    rows[i] = left = (at(rows, i) + nearest) & 255;
    corner = up;
  }
}

function fill({ bits, height }: PngFileEntry, rows: Uint8Array, rowBytes: number, pixels: Uint8Array): void {
  if (bits !== 8 && bits !== 16) return;
  const rowPixels = (rowBytes * 8) / bits;
  for (let y = 0; y < height; y++) {
    const from = (y + 1) * (rowBytes + 1) + 1;
    if (bits === 8) {
      pixels.set(rows.subarray(from, from + rowBytes), y * rowBytes);
      continue;
    }
    for (let i = 0; i < rowPixels; i++) {
      const value = ((rows[from + i * 2] as number) << 8) | (rows[from + i * 2 + 1] as number);
      pixels[y * rowPixels + i] = Math.floor(value / TO_BYTE);
    }
  }
}

/** Indexes of less than a byte lie several to a byte, the first one in the highest bits. */
function fillFromPalette(entry: PngFileEntry, rows: Uint8Array, rowBytes: number, pixels: Uint8Array): void {
  const { width, height, bits, palette, transparency } = entry;
  if (bits > 8) return;
  const channels = transparency ? 4 : 3;
  const mask = (1 << bits) - 1;
  const colours = palette.length / 3;
  let at = 0;
  for (let y = 0; y < height; y++) {
    const from = (y + 1) * (rowBytes + 1) + 1;
    for (let x = 0; x < width; x++, at += channels) {
      const bit = x * bits;
      const index = ((rows[from + (bit >> 3)] as number) >> (8 - bits - (bit & 7))) & mask;
      if (index >= colours) continue;
      for (let i = 0; i < 3; i++) pixels[at + i] = palette[index * 3 + i] as number;
      if (transparency) pixels[at + 3] = transparency[index] ?? 255;
    }
  }
}
