/*
 * Draws the pictures of a job one after the other, packs those that succeeded and returns the
 * encoded files, the JSON description first and the pages behind it in the order of their `idx`.
 */
import { type DrawnPicture, drawStates } from "../drawStates";
import { type AtlasPicture, packAtlas } from "../packAtlas";

export interface AtlasJob {
  readonly name: string;
  readonly prefix: string;
  readonly pictures: readonly DrawnPicture[];
  readonly pageCount: 1 | 2;
}

/** The description of an atlas, then its pages. */
export default async function atlas({ name, prefix, pictures, pageCount }: AtlasJob): Promise<Uint8Array[]> {
  const drawn: AtlasPicture[] = [];
  for (const picture of pictures) {
    try {
      // Cutting by length presumes that the path begins with the prefix: "common/a.png" under
      // "common/" becomes "a.png".
      drawn.push({ name: picture.path.slice(prefix.length), image: await drawStates(picture), whole: picture.sliced });
    } catch (error) {
      // The client misses one picture, not the whole atlas.
      console.error(`${picture.path} could not be drawn:`, error);
    }
  }
  const { description, pages } = packAtlas(name, prefix, drawn, pageCount);
  return [
    new TextEncoder().encode(JSON.stringify(description)),
    ...pages.map((page) => page.encodeSync("png", { compressionLevel: 3 })),
  ];
}
