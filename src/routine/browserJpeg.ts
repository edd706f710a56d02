/** Four channels, as decoders give them. */
export interface RawPicture {
  readonly width: number;
  readonly height: number;
  readonly data: ArrayLike<number>;
}

let isFaithful: boolean | null = null;

/**
 * The browser's own decoder, several times as fast as one in JavaScript. Null where there is none off the main thread.
 * For JPEGs only: colours with alpha would lose some of their bits.
 */
export async function decodeJpegByBrowser(file: Uint8Array<ArrayBuffer>): Promise<RawPicture | null> {
  if (typeof createImageBitmap === "undefined" || typeof OffscreenCanvas === "undefined") return null;
  isFaithful ??= answersWhatWasDrawn();
  if (!isFaithful) return null;
  const bitmap = await createImageBitmap(new Blob([file]), { colorSpaceConversion: "none" });
  const { width, height } = bitmap;
  const pen = new OffscreenCanvas(width, height).getContext("2d", { willReadFrequently: true });
  pen?.drawImage(bitmap, 0, 0);
  bitmap.close();
  return pen?.getImageData(0, 0, width, height) ?? null;
}

/** Some browsers change what pages read back from pictures, so that players can't be told apart by it. */
function answersWhatWasDrawn(): boolean {
  const side = 16;
  const colour = [18, 52, 86, 255];
  const pen = new OffscreenCanvas(side, side).getContext("2d", { willReadFrequently: true });
  if (!pen) return false;
  pen.fillStyle = `rgb(${colour.slice(0, 3)})`;
  pen.fillRect(0, 0, side, side);
  return pen.getImageData(0, 0, side, side).data.every((value, i) => value === colour[i & 3]);
}
