import { type DrawnPicture, drawStates } from "../drawStates";

/** A picture that is a file of its own. */
export default async function picture(data: DrawnPicture): Promise<Uint8Array[]> {
  const drawn = await drawStates(data);
  return [data.path.endsWith(".jpg") ? drawn.encodeSync("jpeg", 90) : drawn.encodeSync("png", { compressionLevel: 3 })];
}
