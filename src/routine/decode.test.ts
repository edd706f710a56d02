/*
 * Runs the decoders on files built here byte by byte and on files encoded by a canvas library.
 * Small handmade PNGs reach the rare cases, and the canvas gives reference pixels for the ordinary
 * ones. The later tests go through decodeCommand and decodeInWorker, where a failure must become
 * an answer without bytes.
 */
import { createCanvas, loadImage } from "@napi-rs/canvas";
import { zlibSync } from "fflate";
import { expect, test, vi } from "vitest";
import { BY_KIND, DecodeCommand } from "../base/background/commands";
import { decodeCommand, decodeInWorker } from "./decodeCommand";
import { FileDecodeSystem } from "./FileDecodeSystem";

/**
 * Big-endian, as PNG and tiles have it: 300 becomes 0, 0, 1, 44.
 */
const u32 = (value: number): number[] => [value >>> 24, (value >>> 16) & 255, (value >>> 8) & 255, value & 255];
/**
 * The checksum is left at zero, which works because readChunks skips those four bytes unchecked.
 */
const chunk = (type: string, data: ArrayLike<number>): number[] => [
  ...u32(data.length),
  ...new TextEncoder().encode(type),
  ...Array.from(data),
  ...u32(0),
];

interface Png {
  readonly width: number;
  readonly height?: number;
  readonly bits: number;
  readonly type: number;
  /** Every row with its filter byte in front. */
  readonly rows: readonly number[];
  readonly palette?: readonly number[];
  /**
   * One value per palette entry; entries beyond its end are opaque.
   */
  readonly alpha?: readonly number[];
  readonly interlaced?: boolean;
}

/**
 * The tEXt chunk has no reader, so every picture built here also tests that unknown chunks are
 * skipped by their size.
 */
function png({ width, height = 1, bits, type, rows, palette, alpha, interlaced = false }: Png): Uint8Array {
  return new Uint8Array([
    137,
    80,
    78,
    71,
    13,
    10,
    26,
    10,
    ...chunk("IHDR", [...u32(width), ...u32(height), bits, type, 0, 0, interlaced ? 1 : 0]),
    ...chunk("tEXt", [1, 2, 3]),
    ...(palette ? chunk("PLTE", palette) : []),
    ...(alpha ? chunk("tRNS", alpha) : []),
    ...chunk("IDAT", zlibSync(new Uint8Array(rows))),
    ...chunk("IEND", []),
  ]);
}

/**
 * Drops the width and height in front of the pixels. Null gives an empty list.
 */
const pixelsOf = (buffer: ArrayBuffer | null): number[] => Array.from(new Uint8Array(buffer ?? new ArrayBuffer(8), 8));

// With 16 bits a sample is divided by 257 and rounded down: 1, 0 is 256 and gives 0, while 1, 1 is
// 257 and gives 1. In the 1-bit row the tenth pixel is the second-highest bit of the second byte.
// An index beyond the palette leaves its pixel zero.
test.each<[string, Png, number[]]>([
  ["16 bits", { width: 2, bits: 16, type: 2, rows: [0, 1, 0, 255, 255, 0, 0, 0, 0, 0, 0, 1, 1] }, [0, 255, 0, 0, 0, 1]],
  [
    "a palette of 1 bit, partly transparent",
    { width: 10, bits: 1, type: 3, rows: [0, 0b10000000, 0b01000000], palette: [1, 2, 3, 4, 5, 6], alpha: [9] },
    [4, 5, 6, 255, ...Array(8).fill([1, 2, 3, 9]).flat(), 4, 5, 6, 255],
  ],
  [
    "an index beyond the palette",
    { width: 2, bits: 8, type: 3, rows: [0, 1, 0], palette: [7, 8, 9] },
    [0, 0, 0, 7, 8, 9],
  ],
  ["a depth that its kind can't have", { width: 1, bits: 16, type: 3, rows: [0, 0, 0], palette: [7, 8, 9] }, [0, 0, 0]],
])("reads %s", (_, picture, pixels) => {
  expect(pixelsOf(FileDecodeSystem.decodeImage(png(picture)))).toEqual(pixels);
});

test("reads what others write: every filter, with alpha", () => {
  const canvas = createCanvas(61, 47);
  const pen = canvas.getContext("2d");
  const gradient = pen.createLinearGradient(0, 0, 61, 47);
  gradient.addColorStop(0, "rgba(200, 30, 60, 1)");
  gradient.addColorStop(1, "rgba(20, 130, 60, 0.5)");
  pen.fillStyle = gradient;
  pen.fillRect(0, 0, 61, 47);
  pen.fillText("墓", 20, 30);
  const decoded = pixelsOf(FileDecodeSystem.decodeImage(canvas.encodeSync("png")));
  expect(decoded).toEqual(Array.from(pen.getImageData(0, 0, 61, 47).data));
});

test("a JPEG has alpha where its size or a tile asks for it", () => {
  const jpeg = (width: number, height: number): Uint8Array => createCanvas(width, height).encodeSync("jpeg", 90);
  const channels = (width: number, height: number): number =>
    pixelsOf(FileDecodeSystem.decodeImage(jpeg(width, height))).length / width / height;
  // 101 is odd and 290 by 340 is a listed size, so both get a fourth channel; 290 by 342 is
  // neither.
  expect([channels(100, 50), channels(101, 50), channels(290, 340), channels(290, 342)]).toEqual([3, 4, 4, 3]);

  const alpha = zlibSync(Uint8Array.from({ length: 64 }, (_, i) => i));
  const picture = jpeg(8, 8);
  // Eight header bytes and two skipped ones come before the alpha stream; 1 and 2 are the two
  // skipped before the picture.
  const tile = new Uint8Array([
    ...Array(10).fill(7),
    ...u32(alpha.length),
    ...alpha,
    1,
    2,
    ...u32(picture.length),
    ...picture,
  ]);
  const { bytes } = decodeCommand(new DecodeCommand("map/1.til", BY_KIND, [tile.buffer]));
  expect(pixelsOf(bytes).filter((_, i) => i % 4 === 3)).toEqual(Array.from({ length: 64 }, (_, i) => i));
});

test("a browser that decodes off the main thread gives the same picture; a picture it can't read is tried without it", async () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  // A function that returns an object gives that object under new as well, so createCanvas can
  // serve as the constructor.
  vi.stubGlobal("OffscreenCanvas", createCanvas.bind(null));
  let asked = 0;
  vi.stubGlobal("createImageBitmap", async (file: Blob) => {
    // The first file is decoded by the stub; the second fails here and must fall back to the
    // JavaScript decoder with one warning.
    if (++asked > 1) throw new Error("no");
    return Object.assign(await loadImage(await file.arrayBuffer()), { close: () => {} });
  });
  const canvas = createCanvas(8, 4);
  const pen = canvas.getContext("2d");
  pen.fillStyle = "#a06030";
  pen.fillRect(0, 0, 8, 4);
  const file = new Uint8Array(canvas.encodeSync("jpeg", 100)).buffer;
  const answers = [1, 2].map(() => decodeInWorker(new DecodeCommand("a.jpg", BY_KIND, [file])));
  for (const { bytes } of await Promise.all(answers)) {
    expect(bytes?.byteLength).toBe(8 + 8 * 4 * 3);
    // JPEG is lossy, so each channel may be off by up to 3.
    for (const [i, value] of [160, 96, 48].entries())
      expect(Math.abs((pixelsOf(bytes)[i] ?? 0) - value)).toBeLessThan(4);
  }
  expect([asked, warn.mock.calls.length]).toEqual([2, 1]);
  vi.unstubAllGlobals();
  warn.mockRestore();
});

test("what can't be read gives nothing, and never throws", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  const whole = png({ width: 2, bits: 8, type: 2, rows: [0, 1, 2, 3, 4, 5, 6] });
  // The width fits the header's 32 bits, but the pixels would take 12,000,000,000 bytes.
  const huge = png({ width: 4_000_000_000, bits: 8, type: 2, rows: [0] });
  const interlaced = png({ width: 2, bits: 8, type: 2, rows: [0, 1, 2, 3, 4, 5, 6], interlaced: true });
  const decode = (bytes: Uint8Array): ArrayBuffer | null =>
    decodeCommand(new DecodeCommand("a.png", BY_KIND, [bytes.slice().buffer])).bytes;
  // The cut at 60 falls inside the IDAT data, which starts at byte 56. Nine zero bytes are no PNG
  // and so go to the JPEG decoder. The interlaced file gives null without an error.
  expect([whole.slice(0, 60), huge, interlaced, new Uint8Array(9)].map(decode)).toEqual([null, null, null, null]);
  // Eight bytes of size and two pixels of three channels.
  expect(decode(whole)?.byteLength).toBe(14);
  error.mockRestore();
});
