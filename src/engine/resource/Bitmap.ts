import type { TextureSource } from "pixi.js";
import { Resource } from "./Resource";

/** What is left of a picture that has ended. */
const CLEAR = {
  resource: null,
  uploadMethodId: "unknown",
  format: "rgba8unorm",
  mipLevelCount: 1,
  autoGarbageCollect: true,
  width: 1,
  height: 1,
  pixelWidth: 1,
  pixelHeight: 1,
} as const;

/** A picture on the GPU that textures draw regions of. */
export class Bitmap extends Resource {
  /** Pixels of the picture per pixel of the layout. */
  scale = 1;
  /** Marks of compressed pictures: ASTC, and S3TC of the desktop variant. */
  _isLinear = false;
  _isPC = false;

  constructor(
    /** @internal */ readonly _pixels: TextureSource,
    url: string | null = null,
    readonly width = _pixels.pixelWidth,
    readonly height = _pixels.pixelHeight,
  ) {
    super(url);
    // Else the raw pixels would stay in memory through the options, even after they were dropped.
    Object.assign(_pixels, { options: {} });
    this.activeResource();
  }

  get memorySize(): number {
    return this._released ? 0 : Resource.getResourceSize(this.width, this.height);
  }

  /** Ends the picture for all that draw from it. */
  dispose(): void {
    this._referenceCount = 0;
    this.destroy();
  }

  protected disposeResource(): void {
    const pixels = this._pixels;
    pixels.unload();
    if (!this._destroyed) return;
    // Who still draws from it gets one clear pixel: a source that was destroyed would stop the whole frame.
    pixels.resource?.close?.();
    Object.assign(pixels, CLEAR);
  }
}
