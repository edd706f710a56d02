const identifier = [0xab, 0x4b, 0x54, 0x58, 0x20, 0x31, 0x31, 0xbb, 0x0d, 0x0a, 0x1a, 0x0a];
const rgba = 0x1908;

/** The GPU's numbers of its block formats: four by four pixels in 16 bytes. */
export const ASTC = 0x93b0;
export const S3TC = 0x83f3;

/** A KTX 1.1 file with one level. */
export function ktxFile(format: number, blocks: Uint8Array, width: number, height: number): Uint8Array {
  const file = new Uint8Array(68 + blocks.length);
  file.set(identifier);
  const view = new DataView(file.buffer);
  const header = [0x04030201, 0, 1, 0, format, rgba, width, height, 0, 0, 1, 1, 0, blocks.length];
  header.forEach((value, i) => {
    view.setUint32(12 + i * 4, value, true);
  });
  file.set(blocks, 68);
  return file;
}
