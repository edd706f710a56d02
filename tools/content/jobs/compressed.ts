import { encodeAstc } from "../astc/encodeAstc";
import { ASTC, ktxFile } from "../ktx";
import { pixelsOf } from "../pixelsOf";

/** The same picture for the GPU of a phone. */
export default async function compressed(_: null, source: Uint8Array): Promise<Uint8Array[]> {
  const { pixels, width, height } = await pixelsOf(source);
  return [ktxFile(ASTC, encodeAstc(pixels, width, height), width, height)];
}
