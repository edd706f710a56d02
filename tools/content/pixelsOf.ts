import { createCanvas, loadImage } from "@napi-rs/canvas";

export interface Pixels {
  /** Red, green, blue and alpha; the colours are premultiplied, as a canvas keeps them. */
  readonly pixels: Uint8Array;
  readonly width: number;
  readonly height: number;
}

/** Reads a picture file; clear pixels make its sides multiples of `unit`. */
export async function pixelsOf(file: Uint8Array, unit = 1): Promise<Pixels> {
  const image = await loadImage(file);
  const side = (length: number): number => Math.ceil(length / unit) * unit;
  const canvas = createCanvas(side(image.width), side(image.height));
  canvas.getContext("2d").drawImage(image, 0, 0);
  return { pixels: canvas.data(), width: canvas.width, height: canvas.height };
}
