import { BufferImageSource, type TextureSource } from "pixi.js";
import { WebGLContext } from "../../engine/gl/WebGLContext";
import { Bitmap } from "../../engine/resource/Bitmap";
import { Stage } from "../../engine/stage/Stage";
import { TextureInfo, TextureType } from "./TextureInfo";

const BYTES_PER_PIXEL = 4;

/** What a file holds, by its name. */
export function getCompressedTexture(url: string): TextureType {
  if (/\.(ktx|kfc|astc)$/.test(url)) return TextureType.Ktx;
  if (url.endsWith(".ktxpc")) return TextureType.KtxPC;
  return url.endsWith(".dds") ? TextureType.DDS : TextureType.RGBA;
}

/** A picture made from the bytes of a file: raw pixels, or blocks that the GPU unpacks itself. */
export class BufferTexture extends Bitmap {
  readonly kind: TextureType;
  private selfURL: string;

  /** Pictures of the interface are smooth, since the stage is scaled; those of the world meet without seams. */
  constructor(buffer: ArrayBuffer, url: string, isSmooth = false) {
    const kind = getCompressedTexture(url);
    const pixels = sourceOf(buffer, kind);
    pixels.scaleMode = isSmooth ? "linear" : "nearest";
    super(pixels);
    this.kind = kind;
    this.selfURL = url;
    this._isLinear = kind === TextureType.Ktx;
    this._isPC = kind === TextureType.KtxPC;
    upload(pixels, url, buffer.byteLength);
  }

  /** The GPU has lost the picture: in its place nothing shows until `refill`, instead of a black box. */
  blank(): void {
    Object.assign(this._pixels, { resource: null, uploadMethodId: "unknown", format: "rgba8unorm" });
    this._pixels.unload();
  }

  /** Takes the file's bytes once more. */
  refill(buffer: ArrayBuffer): void {
    const { resource, uploadMethodId, format } = sourceOf(buffer, this.kind);
    Object.assign(this._pixels, { resource, uploadMethodId, format });
    this._pixels.unload();
    upload(this._pixels, this.selfURL, buffer.byteLength);
  }

  get url(): string {
    return this.selfURL;
  }

  setSelfURL(url: string): void {
    this.selfURL = url;
  }
}

const sourceOf = (buffer: ArrayBuffer, kind: TextureType): TextureSource =>
  kind === TextureType.RGBA ? fromPixels(buffer) : fromBlocks(buffer, kind);

function fromBlocks(buffer: ArrayBuffer, kind: TextureType): TextureSource {
  const info = new TextureInfo();
  if (kind === TextureType.DDS) {
    info.parseDDS(buffer);
    return info._upLoadDDSCompressedTex();
  }
  info.parseKtx(buffer, kind);
  return info.uploadImage();
}

/** Width and height as big-endian numbers, then the pixels with or without alpha. */
function fromPixels(buffer: ArrayBuffer): TextureSource {
  const head = new DataView(buffer);
  const [width, height] = buffer.byteLength > 8 ? [head.getUint32(0), head.getUint32(4)] : [0, 0];
  const channels = (buffer.byteLength - 8) / (width * height);
  if (channels !== 3 && channels !== 4) throw new Error(`no picture of ${width} × ${height} pixels`);
  const pixels = new Uint8Array(buffer, 8);
  return new BufferImageSource({
    resource: channels === 4 ? pixels : withAlpha(pixels, width * height),
    width,
    height,
    format: "rgba8unorm",
    alphaMode: "premultiply-alpha-on-upload",
    autoGenerateMipmaps: false,
    addressMode: "clamp-to-edge",
  });
}

function withAlpha(pixels: Uint8Array, count: number): Uint8Array {
  const all = new Uint8Array(count * BYTES_PER_PIXEL).fill(255);
  for (let i = 0, from = 0, to = 0; i < count; i++, to += BYTES_PER_PIXEL) {
    all[to] = pixels[from++] as number;
    all[to + 1] = pixels[from++] as number;
    all[to + 2] = pixels[from++] as number;
  }
  return all;
}

/** Sends a picture to the GPU. It has its own copy then: the bytes need no room here any more. */
function upload(source: TextureSource, url: string, bytes: number): void {
  const renderer = Stage.instance._renderer;
  if (!renderer) return;
  WebGLContext.noting({ url, kind: "BufferTexture", bytes }, () => renderer.texture.initSource(source));
  source.resource = source.uploadMethodId === "compressed" ? [] : null;
  source.autoGarbageCollect = false;
}
