/*
 * Puts a fixed header in front of the blocks from encodeAstc, so that one array holds the whole
 * texture.
 */
import { encodeAstc } from "./encodeAstc";

const identifier = [0xab, 0x4b, 0x54, 0x58, 0x20, 0x31, 0x31, 0xbb, 0x0d, 0x0a, 0x1a, 0x0a];
const astc4x4 = 0x93b0;
const rgba = 0x1908;

/** A KTX 1.1 file with one level of ASTC blocks. */
export function ktxFile(pixels: Uint8Array, width: number, height: number): Uint8Array {
  const blocks = encodeAstc(pixels, width, height);
  // The 68 bytes are 12 of identifier and 14 words of 4, the last being the blocks' length.
  const file = new Uint8Array(68 + blocks.length);
  file.set(identifier);
  const view = new DataView(file.buffer);
  const header = [0x04030201, 0, 1, 0, astc4x4, rgba, width, height, 0, 0, 1, 1, 0, blocks.length];
  header.forEach((value, i) => {
    view.setUint32(12 + i * 4, value, true);
  });
  file.set(blocks, 68);
  return file;
}
