import { drawStates } from "../drawStates";
import type { Picture } from "../PictureWish";

/** A picture that is a file of its own. */
export default function picture(data: Picture): Uint8Array[] {
  const drawn = drawStates(data);
  return [data.path.endsWith(".jpg") ? drawn.encodeSync("jpeg", 90) : drawn.encodeSync("png", { compressionLevel: 3 })];
}
