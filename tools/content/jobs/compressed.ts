import { createCanvas, loadImage } from "@napi-rs/canvas";
import { ktxFile } from "../astc/ktx";

/** The same picture for the GPU: its colours are premultiplied, as a canvas keeps them. */
export default async function compressed(_: null, source: Uint8Array): Promise<Uint8Array[]> {
  const image = await loadImage(source);
  const canvas = createCanvas(image.width, image.height);
  canvas.getContext("2d").drawImage(image, 0, 0);
  return [ktxFile(canvas.data(), image.width, image.height)];
}
