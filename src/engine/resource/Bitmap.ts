import { Texture as DrawnTexture, type TextureSource } from "pixi.js";
import { Resource } from "./Resource";

/** A picture on the GPU that textures draw regions of. */
export class Bitmap extends Resource {
  /** Pixels of the picture per pixel of the layout. */
  scale = 1;
  /** Marks of compressed pictures: ASTC, and S3TC of the desktop variant. */
  _isLinear = false;
  _isPC = false;
  /** What is drawn from this picture now; it goes blank when the picture ends. */
  private readonly drawn = new Set<DrawnTexture>();

  constructor(
    /** @internal */ readonly _pixels: TextureSource,
    url: string | null = null,
    readonly width = _pixels.pixelWidth,
    readonly height = _pixels.pixelHeight,
  ) {
    super(url);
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

  /** @internal */
  _draws(texture: DrawnTexture): void {
    this.drawn.add(texture);
  }

  /** @internal */
  _drawsNoMore(texture: DrawnTexture): void {
    this.drawn.delete(texture);
  }

  protected disposeResource(): void {
    if (!this._destroyed) {
      this._pixels.unload();
      return;
    }
    for (const texture of this.drawn) {
      texture.source = DrawnTexture.EMPTY.source;
      texture.update();
    }
    this.drawn.clear();
    this._pixels.destroy();
  }
}
