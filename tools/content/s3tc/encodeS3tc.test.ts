/*
 * Sends a drawn picture through encodeS3tc and back through the game's DDSParser, then compares
 * the result with the source byte by byte.
 */
import { createCanvas } from "@napi-rs/canvas";
import { expect, test } from "vitest";
import { DDSParser } from "../../../src/base/assets/DDSParser";
import { drawNamed } from "../drawPicture";
import { encodeS3tc } from "./encodeS3tc";

test("the game's own decoder reads the drawn picture from the blocks", async () => {
  // The picture is 74 high, but the encoder needs multiples of four, so two clear rows fill up the
  // canvas.
  const [width, height] = [200, 76];
  const canvas = createCanvas(width, height);
  canvas.getContext("2d").drawImage(await drawNamed("common/btn_common_lv.png", 200, 74), 0, 0);
  const source = canvas.data();
  const blocks = encodeS3tc(source, width, height);

  const file = new Uint8Array(128 + blocks.length);
  const header = { 0: 0x20534444, 8: 0x81007, 12: height, 16: width, 80: 4, 84: 0x35545844 };
  for (const [at, value] of Object.entries(header)) new DataView(file.buffer).setUint32(Number(at), value, true);
  file.set(blocks, 128);
  const parser = new DDSParser();
  parser.reset(file.buffer);
  parser.proceedParsing();

  const squares = parser.result.reduce((sum, value, i) => sum + (value - (source[i] ?? 0)) ** 2, 0);
  // The packing loses detail, so the root of the mean squared difference may reach almost 6 of
  // 255.
  expect(Math.sqrt(squares / source.length)).toBeLessThan(6);
});
