/*
 * Checks which file is chosen for a picture, which compressed files are accepted, and how pictures
 * come back after loss or damage. The files are built in memory by ktx and dds, and spies take the
 * place of the file list and of loading, so no GPU or network is needed. A GL context exists only
 * in beforeAll, for the look at the extensions. Device settings are global, so they are put back
 * after each test.
 */
import { zlibSync } from "fflate";
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { WebGLContext } from "../../engine/gl/WebGLContext";
import { Platform } from "../../engine/platform/Platform";
import { HttpFileSystem } from "../background/HttpFileSystem";
import { DeviceInfoManager } from "../platform/DeviceInfoManager";
import { BufferTexture } from "./BufferTexture";
import { DDSParser } from "./DDSParser";
import { EngineGPU } from "./EngineGPU";
import { restorePictures } from "./loaderServices";
import { ResourcePool } from "./ResourcePool";
import { TextureFormat } from "./TextureFormat";
import { TextureInfo } from "./TextureInfo";
import { TexturePool } from "./TexturePool";

beforeAll(() => {
  const log = vi.spyOn(console, "log").mockImplementation(() => {});
  const s3tc = { COMPRESSED_RGBA_S3TC_DXT1_EXT: 0x83f1 };
  // Only the prefixed name is known here, so the extension is found only if EngineGPU tries that
  // name as well.
  const getExtension = (name: string): object | null => (name === "WEBKIT_WEBGL_compressed_texture_s3tc" ? s3tc : null);
  WebGLContext.main = { getExtension } as unknown as WebGL2RenderingContext;
  expect(EngineGPU.instance()._compressedTextureS3tc).toBe(s3tc);
  expect([EngineGPU.instance()._compressedTextureASTC, EngineGPU.instance()._angleInstancedArrays]).toEqual([
    null,
    null,
  ]);
  WebGLContext.main = null;
  log.mockRestore();
});

/**
 * What a row of the table says of its device; whatever is left out is off.
 */
interface Device {
  readonly astc?: boolean;
  readonly s3tc?: boolean;
  readonly uiUseAstc?: boolean;
  readonly warned?: boolean;
  readonly flag?: "isQQ" | "isApp";
}

let listed: string[] = [];
beforeEach(() => {
  listed = ["a/x.ktx", "a/x.ktxpc", "resources/charactor/1.ktx"];
  vi.spyOn(HttpFileSystem, "hasVersion").mockImplementation((path) => listed.includes(path));
});

// Restoring the mocks doesn't undo plain assignments, so the flags and the gpu object are reset by
// hand.
afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(Platform, { isQQ: false, isApp: false });
  DeviceInfoManager.uiUseAstc = false;
  DeviceInfoManager.gpu = { astc: () => false, s3tc: () => false };
});

const all = { astc: true, s3tc: true, uiUseAstc: true };
// Each row holds a title, the device, the path asked for, whether it is an atlas page, and the
// file expected. res/atlas/z.ktx is expected though it isn't listed, while a/y.png stays because
// it has no listed counterpart.
test.each<[string, Device, string, boolean, string]>([
  ["nothing supported", {}, "a/x.png", true, "a/x.png"],
  ["S3TC, where the file is listed", { s3tc: true }, "a/x.jpg", false, "a/x.ktxpc"],
  ["S3TC, not listed", { s3tc: true }, "a/y.jpg", false, "a/y.jpg"],
  ["ASTC for the interface: atlas pages always", all, "res/atlas/z.png", true, "res/atlas/z.ktx"],
  ["ASTC for the interface: others where listed", all, "a/y.png", false, "a/y.png"],
  ["a picture that stays as it is, but for ASTC", all, "own/x.png", true, "own/x.ktx"],
  ["on one host it stays all the same", { ...all, flag: "isQQ" }, "own/x.png", true, "own/x.png"],
  ["a strong device: atlases of the interface", { astc: true }, "res/atlas/z.png", true, "res/atlas/z.ktx"],
  [
    "a strong device: roles as they are",
    { astc: true },
    "resources/charactor/1.png",
    true,
    "resources/charactor/1.png",
  ],
  [
    "until its memory runs low",
    { astc: true, warned: true },
    "resources/charactor/1.png",
    true,
    "resources/charactor/1.ktx",
  ],
  [
    "in the app shell where listed",
    { astc: true, flag: "isApp" },
    "resources/charactor/1.png",
    true,
    "resources/charactor/1.ktx",
  ],
])("%s", (_, { astc = false, s3tc = false, uiUseAstc = false, warned = false, flag }, path, isAtlas, file) => {
  DeviceInfoManager.gpu = { astc: () => astc, s3tc: () => s3tc };
  DeviceInfoManager.uiUseAstc = uiUseAstc;
  if (flag) Platform[flag] = true;
  const pool = TexturePool.instance;
  // The pool is shared by the rows, so each sets this anew, false included.
  pool.memoryLowWarning = warned;
  pool.setUIAtlasUse("own/x.png");
  expect(pool.checkKtxUrl(path, isAtlas)).toBe(file);
});

/**
 * Builds a KTX file of one level. `missing` cuts bytes off the end while the header still promises
 * `size`, which makes a truncated file.
 */
function ktx({ format = 0x93b0, width = 8, height = 4, levels = 1, size = 32, missing = 0 } = {}): ArrayBuffer {
  const mark = [0xab, 0x4b, 0x54, 0x58, 0x20, 0x31, 0x31, 0xbb, 0x0d, 0x0a, 0x1a, 0x0a];
  const file = new Uint8Array(64 + 4 + size - missing);
  file.set(mark);
  const numbers = [0x04030201, 0, 1, 0, format, 0x1908, width, height, 0, 0, 1, levels, 0, size];
  const view = new DataView(file.buffer);
  // Fourteen little-endian numbers follow the 12 bytes of the mark. The last, the level's size,
  // stands at 12 + 13 × 4 = 64, so the pixels begin at 68.
  for (const [i, number] of numbers.entries()) view.setUint32(12 + i * 4, number, true);
  return file.buffer;
}

test("compressed pictures tell their size; what the GPU would refuse is refused here", () => {
  const picture = new BufferTexture(ktx(), "a.ktx");
  expect([picture.width, picture.height, picture._isLinear, picture._isPC]).toEqual([8, 4, true, false]);
  // The ending of the URL decides which formats are known: this one passes as .ktxpc and is
  // refused below as .ktx.
  expect(new BufferTexture(ktx({ format: 0x83f3 }), "a.ktxpc")._isPC).toBe(true);
  // 0x93b7 has blocks of 8 × 8 pixels, 0x93dd of 12 × 12.
  expect(new BufferTexture(ktx({ format: 0x93b7, width: 9, height: 8 }), "a.kfc").width).toBe(9);
  // Both pictures need two blocks of 16 bytes, the 32 that ktx supplies: 9 pixels round up to two
  // blocks of 8, and 24 are two of 12.
  expect(new BufferTexture(ktx({ format: 0x93dd, width: 24, height: 12 }), "a.ktx").width).toBe(24);
  // Each row breaks one rule. Eight missing bytes leave 24 of 32, a width of 99 needs more than
  // 32, and a width of 7 isn't a multiple of 4. The last is a web page that came instead of a
  // picture.
  const refused: [string, ArrayBuffer, string][] = [
    ["ktx mipLevels:2", ktx({ levels: 2 }), "a.ktx"],
    ["a level of 32 bytes", ktx({ missing: 8 }), "a.ktx"],
    ["a level of 32 bytes", ktx({ width: 99 }), "a.ktx"],
    ["unknown texture format", ktx({ format: 0x83f3 }), "a.ktx"],
    ["blocks can't fill", ktx({ format: 0x83f3, width: 7 }), "a.ktxpc"],
    ["no KTX file", new ArrayBuffer(100), "a.kfc"],
    ["no picture of", new TextEncoder().encode("<!doctype html>").slice().buffer, "a.png"],
  ];
  for (const [message, buffer, url] of refused) expect(() => new BufferTexture(buffer, url)).toThrow(message);
});

test("packed pictures come back after the GPU has lost them", async () => {
  const picture = new BufferTexture(ktx(), "lost/a.kfc");
  // A .kfc file travels packed, while the picture above was made from unpacked bytes;
  // restorePictures has to unpack by the ending before it refills.
  const packed = zlibSync(new Uint8Array(ktx())).slice().buffer;
  vi.spyOn(ResourcePool.instance, "load").mockImplementation((url, callback) => callback(url, 0, packed));
  const refill = vi.spyOn(picture, "refill");
  restorePictures();
  // The refill runs in a later promise step. Its result is checked because restorePictures catches
  // a throw and merely logs it.
  await vi.waitFor(() => expect(refill.mock.results).toMatchObject([{ type: "return" }]));
  picture.dispose();
});

test("a damaged picture is loaded once more, and given up when that copy is damaged too", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const dropped = vi.spyOn(ResourcePool.instance, "dropDamaged");
  // The first picture takes a damaged copy and then a good one 8 pixels wide; the second takes two
  // damaged ones and ends as null, noted as 0. Each picture drops its file once.
  const answers = [new ArrayBuffer(9), ktx(), new ArrayBuffer(9), new ArrayBuffer(9)];
  vi.spyOn(ResourcePool.instance, "load").mockImplementation((url, callback) =>
    callback(url, 0, answers.shift() ?? null),
  );
  const widths: number[] = [];
  for (const url of ["d/1.ktx", "d/2.ktx"]) {
    TexturePool.instance.load(url, (_, __, picture) => widths.push(picture?.width ?? 0));
  }
  expect([widths, dropped.mock.calls.length, answers.length]).toEqual([[8, 0], 2, 0]);
});

test("the sizes of compressed levels", () => {
  const size = TextureInfo._calcualatesCompressedDataSize;
  // 5 × 3 pixels round up to two blocks, of 8 bytes in DXT1 and 16 in DXT5; a format without
  // blocks gives 0.
  expect([size(TextureFormat.DXT1, 5, 3), size(TextureFormat.DXT5, 5, 3), size(TextureFormat.R8G8B8, 5, 3)]).toEqual([
    16, 32, 0,
  ]);
  // PVRTC has a least size, 8 × 8 pixels at 4 bits and 16 × 8 at 2 bits, which is 32 bytes either
  // way.
  expect([size(TextureFormat.PVRTCRGB_4BPPV, 4, 4), size(TextureFormat.PVRTCRGB_2BPPV, 4, 4)]).toEqual([32, 32]);
});

/**
 * Builds a DDS file: 128 bytes of mark and header, with the kind as four letters at 84, then the
 * blocks.
 */
function dds(kind: string, width: number, height: number, blocks: readonly number[], flags = 0x81007): ArrayBuffer {
  const file = new Uint8Array(128 + blocks.length);
  const view = new DataView(file.buffer);
  for (const [at, value] of [
    [0, 0x20534444],
    [4, 124],
    [8, flags],
    [12, height],
    [16, width],
    [80, 4],
  ] as const)
    view.setUint32(at, value, true);
  file.set(new TextEncoder().encode(kind), 84);
  file.set(blocks, 128);
  return file.buffer;
}

/**
 * Colours of 5, 6 and 5 bits, low byte first: 0xf800 is full red, which unpacks to 31 × 8 = 248.
 */
const RED = [0x00, 0xf8];
const BLUE = [0x1f, 0x00];

function pixels(kind: string, width: number, height: number, blocks: readonly number[]): number[][] {
  const parser = new DDSParser();
  parser.reset(dds(kind, width, height, blocks));
  parser.proceedParsing();
  return Array.from({ length: width * height }, (_, i) => [...parser.result.slice(i * 4, i * 4 + 4)]);
}

test("block-compressed pictures are unpacked where the GPU can't", () => {
  // Two bits per pixel, lowest first, choose colours 0, 1, 2 and 3. The third is two parts red and
  // one part blue: 248 × 2 / 3 gives 165, the fraction dropped.
  const row = pixels("DXT1", 4, 1, [...RED, ...BLUE, 0b11100100, 0, 0, 0]);
  expect(row).toEqual([
    [248, 0, 0, 255],
    [0, 0, 248, 255],
    [165, 0, 82, 255],
    [82, 0, 165, 255],
  ]);
  // Equal ends: the last colour is a hole.
  expect(pixels("DXT1", 4, 1, [...RED, ...RED, 0b11100100, 0, 0, 0])[3]).toEqual([0, 0, 0, 0]);
  // Five columns need a second block, of which only the first column is seen: three rows make
  // three blue pixels.
  const two = [...RED, ...RED, 0, 0, 0, 0, ...BLUE, ...BLUE, 0, 0, 0, 0];
  expect(pixels("DXT1", 5, 3, two).filter(([red]) => red === 0)).toHaveLength(3);
  const alphas = (kind: string, bytes: readonly number[]): (number | undefined)[] =>
    pixels(kind, 4, 1, [...bytes, ...RED, ...RED, 0, 0, 0, 0]).map((pixel) => pixel[3]);
  // Four bits per pixel, low half first: 0, 1, 2 and 15, each times 17.
  expect(alphas("DXT3", [0x10, 0xf2, 0, 0, 0, 0, 0, 0])).toEqual([0, 17, 34, 255]);
  // Three bits per pixel give the codes 0, 1, 2 and 7. With the larger end first there are six
  // steps between: (6 × 100 + 30) / 7 = 90 and (100 + 6 × 30) / 7 = 40.
  expect(alphas("DXT5", [100, 30, 0b10001000, 0b00001110, 0, 0, 0, 0])).toEqual([100, 30, 90, 40]);
  // With the smaller end first there are four steps, (4 × 30 + 100) / 5 = 44, and code 7 means
  // 255.
  expect(alphas("DXT5", [30, 100, 0b10001000, 0b00001110, 0, 0, 0, 0])).toEqual([30, 100, 44, 255]);
  const parser = new DDSParser();
  // Too short, an unknown kind, flags that lack required bits, and a size far beyond the 16 bytes
  // of blocks: reset itself must refuse them, before any parsing.
  for (const bad of [
    new ArrayBuffer(4),
    dds("DXT2", 4, 4, []),
    dds("DXT1", 4, 4, [], 0x7),
    dds("DXT5", 20000, 20000, two),
  ])
    expect(() => parser.reset(bad)).toThrow();
});
