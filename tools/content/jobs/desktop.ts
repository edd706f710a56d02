import { ktxFile, S3TC } from "../ktx";
import { pixelsOf } from "../pixelsOf";
import { encodeS3tc } from "../s3tc/encodeS3tc";

/** The same picture for the GPU of a desktop. */
export default async function desktop(_: null, source: Uint8Array): Promise<Uint8Array[]> {
  const { pixels, width, height } = await pixelsOf(source, 4);
  return [ktxFile(S3TC, encodeS3tc(pixels, width, height), width, height)];
}
