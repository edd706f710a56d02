/** No GPU takes larger pictures; a damaged header could ask for billions of pixels. */
const MOST_SIDE = 16_384;

/** A block for raw pixels: width and height as big-endian numbers, then the rows from the top. */
export function pixelBuffer(
  width: number,
  height: number,
  channels: 3 | 4,
): { buffer: ArrayBuffer; pixels: Uint8Array } {
  if (width < 1 || height < 1 || width > MOST_SIDE || height > MOST_SIDE) {
    throw new RangeError(`a picture of ${width} × ${height} pixels`);
  }
  const buffer = new ArrayBuffer(8 + width * height * channels);
  const head = new DataView(buffer);
  head.setUint32(0, width);
  head.setUint32(4, height);
  return { buffer, pixels: new Uint8Array(buffer, 8) };
}
