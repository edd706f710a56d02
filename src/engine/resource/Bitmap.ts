import type { TextureSource } from "pixi.js";
import { endPixels } from "./endPixels";
import { Resource } from "./Resource";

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
    if (this._destroyed) endPixels(this._pixels);
    else this._pixels.unload();
  }
}
