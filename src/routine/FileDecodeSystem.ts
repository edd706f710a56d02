import { unzlibSync } from "fflate";
import { decode as decodeJpeg } from "jpeg-js";
import { ByteStream } from "./ByteStream";
import type { RawPicture } from "./browserJpeg";
import { PngDecoder } from "./PngDecoder";
import { pixelBuffer } from "./pixelBuffer";

const PngHeader = [137, 80, 78, 71, 13, 10, 26, 10];
/** These sizes get an alpha channel too. */
const WITH_ALPHA = [
  [290, 340],
  [586, 530],
];

/** Unpacks downloaded files. */
export class FileDecodeSystem {
  static init(): void {
    PngDecoder.init();
  }

  static inflateBuffer(buffer: ArrayBuffer | Uint8Array): ArrayBuffer {
    return exact(unzlibSync(bytesOf(buffer)));
  }

  /** Raw pixels of a PNG or JPEG, whatever the file is called. The alpha channel is for JPEGs, which have none. */
  static decodeImage(buffer: ArrayBuffer | Uint8Array, alphaChannel: Uint8Array | null = null): ArrayBuffer | null {
    const bytes = bytesOf(buffer);
    return FileDecodeSystem.isPng(bytes) ? PngDecoder.decode(bytes) : decodeJpegFile(bytes, alphaChannel);
  }

  /** A tile: a stream of alpha bytes and a picture in one file. */
  static splitTile(buffer: ArrayBuffer): { alpha: Uint8Array; picture: Uint8Array } {
    const stream = new ByteStream().open(new Uint8Array(buffer));
    stream.skip(2);
    const alpha = stream.getBytes(stream.getUint32());
    stream.skip(2);
    return { alpha, picture: stream.getBytes(stream.getUint32()) };
  }

  static needAlphaSize(width: number, height: number): boolean {
    return width % 2 === 1 || height % 2 === 1 || WITH_ALPHA.some(([w, h]) => w === width && h === height);
  }

  static isPng(bytes: Uint8Array): boolean {
    return PngHeader.every((value, i) => bytes[i] === value);
  }
}

const bytesOf = (buffer: ArrayBuffer | Uint8Array): Uint8Array =>
  buffer instanceof Uint8Array ? buffer : new Uint8Array(buffer);

/** A buffer of exactly these bytes, so that it can be moved to another thread. */
export function exact(bytes: Uint8Array): ArrayBuffer {
  const { buffer, byteOffset, byteLength } = bytes;
  const whole = buffer as ArrayBuffer;
  return byteOffset === 0 && byteLength === whole.byteLength ? whole : whole.slice(byteOffset, byteOffset + byteLength);
}

const decodeJpegFile = (bytes: Uint8Array, alpha: Uint8Array | null): ArrayBuffer =>
  jpegPixels(decodeJpeg(bytes, { useTArray: true, formatAsRGBA: true, maxMemoryUsageInMB: 512 }), alpha);

/** The channels that a JPEG of this size gets. */
export function jpegPixels({ width, height, data }: RawPicture, alpha: Uint8Array | null = null): ArrayBuffer {
  const channels = alpha || FileDecodeSystem.needAlphaSize(width, height) ? 4 : 3;
  const { buffer, pixels } = pixelBuffer(width, height, channels);
  for (let i = 0, from = 0, to = 0; i < width * height; i++, from += 4, to += channels) {
    pixels[to] = data[from] as number;
    pixels[to + 1] = data[from + 1] as number;
    pixels[to + 2] = data[from + 2] as number;
    if (channels === 4) pixels[to + 3] = alpha?.[i] ?? 255;
  }
  return buffer;
}
