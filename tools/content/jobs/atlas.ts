import { drawStates } from "../drawStates";
import type { Picture } from "../PictureWish";
import { packAtlas } from "../packAtlas";

export interface AtlasJob {
  readonly name: string;
  readonly prefix: string;
  readonly pictures: readonly Picture[];
  readonly pageCount: 1 | 2;
}

/** The description of an atlas, then its pages. */
export default function atlas({ name, prefix, pictures, pageCount }: AtlasJob): Uint8Array[] {
  const drawn = pictures.flatMap((picture) => {
    try {
      return [{ name: picture.path.slice(prefix.length), image: drawStates(picture), whole: picture.sliced }];
    } catch (error) {
      // The client misses one picture, not the whole atlas.
      console.error(`${picture.path} could not be drawn:`, error);
      return [];
    }
  });
  const { description, pages } = packAtlas(name, prefix, drawn, pageCount);
  return [
    new TextEncoder().encode(JSON.stringify(description)),
    ...pages.map((page) => page.encodeSync("png", { compressionLevel: 3 })),
  ];
}
