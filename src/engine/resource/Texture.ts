import { Texture as DrawnTexture, Rectangle } from "pixi.js";
import { EventDispatcher } from "../events/EventDispatcher";
import type { Bitmap } from "./Bitmap";

let lastGID = 0;

/** A region of a bitmap, with the transparent border that was trimmed away around it. */
export class Texture extends EventDispatcher {
  /** Told when a texture that its URL names has ended, so that the loader forgets it. */
  static onEnd: ((texture: Texture, url: string, forceDispose: boolean) => void) | null = null;

  bitmap: Bitmap | null;
  url: string | null = null;
  /** Cut from an atlas page: goes with its atlas, never by its own owners. */
  isAtlas = false;
  /** The key under which a cut piece is shared. */
  weakKey = "";
  /** The visible region in pixels of the bitmap. */
  readonly x: number;
  readonly y: number;
  readonly pixelWidth: number;
  readonly pixelHeight: number;
  /** Where the visible region lies inside the whole picture, and the size of both, in layout pixels. */
  readonly offsetX: number;
  readonly offsetY: number;
  readonly width: number;
  readonly height: number;
  readonly sourceWidth: number;
  readonly sourceHeight: number;
  private gid = 0;
  private drawn: DrawnTexture | null = null;

  constructor(bitmap: Bitmap, region?: Region) {
    super();
    const scale = bitmap.scale;
    this.bitmap = bitmap;
    bitmap._referenceCount++;
    this.x = region?.x ?? 0;
    this.y = region?.y ?? 0;
    this.pixelWidth = region?.width ?? bitmap.width;
    this.pixelHeight = region?.height ?? bitmap.height;
    this.width = this.pixelWidth / scale;
    this.height = this.pixelHeight / scale;
    this.offsetX = region?.offsetX ?? 0;
    this.offsetY = region?.offsetY ?? 0;
    this.sourceWidth = region?.sourceWidth ?? this.width;
    this.sourceHeight = region?.sourceHeight ?? this.height;
  }

  /**
   * A piece of a texture. The rectangle counts in the untrimmed pixels of the source and shrinks to what is visible
   * there; null when that is nothing.
   */
  static cut(
    source: Texture,
    x: number,
    y: number,
    width: number,
    height: number,
    offsetX = 0,
    offsetY = 0,
    sourceWidth = width,
    sourceHeight = height,
  ): Texture | null {
    const bitmap = source.source;
    if (!bitmap) return null;
    const left = Math.max(x, source.offsetX);
    const top = Math.max(y, source.offsetY);
    const right = Math.min(x + width, source.offsetX + source.width);
    const bottom = Math.min(y + height, source.offsetY + source.height);
    if (right <= left || bottom <= top) return null;
    const scale = bitmap.scale;
    return new Texture(bitmap, {
      x: source.x + (left - source.offsetX) * scale,
      y: source.y + (top - source.offsetY) * scale,
      width: (right - left) * scale,
      height: (bottom - top) * scale,
      offsetX: left - x + offsetX,
      offsetY: top - y + offsetY,
      sourceWidth,
      sourceHeight,
    });
  }

  /** The live picture, or null once it is gone. */
  get source(): Bitmap | null {
    return this.bitmap && !this.bitmap.destroyed ? this.bitmap : null;
  }

  get loaded(): boolean {
    return this.source !== null;
  }

  /** The number that names this texture in keys of shared pieces. */
  get $_GID(): number {
    this.gid ||= ++lastGID;
    return this.gid;
  }

  /** @internal What the renderer draws. */
  get _drawn(): DrawnTexture {
    const bitmap = this.source;
    if (!bitmap) return DrawnTexture.EMPTY;
    if (!this.drawn) {
      const drawn = new DrawnTexture({
        source: bitmap._pixels,
        frame: new Rectangle(this.x, this.y, this.pixelWidth, this.pixelHeight),
        orig: new Rectangle(0, 0, this.sourceWidth, this.sourceHeight),
        trim: new Rectangle(this.offsetX, this.offsetY, this.width, this.height),
      });
      // Pictures keep their size. Listening to it would keep every piece that was ever cut as long as its page.
      bitmap._pixels.off("resize", drawn.update, drawn);
      this.drawn = drawn;
    }
    return this.drawn;
  }

  /**
   * Gives the picture back: with force it ends for all who draw from it, otherwise with its last texture.
   */
  destroy(forceDispose = false): void {
    const bitmap = this.bitmap;
    if (!bitmap || bitmap.referenceCount <= 0) return;
    const isLast = forceDispose || --bitmap._referenceCount === 0;
    // Let go and leave the loader's table first: the end of the picture comes back here through the loader.
    this.bitmap = null;
    this.drawn = null;
    if (this.url) Texture.onEnd?.(this, this.url, forceDispose);
    if (isLast) bitmap.dispose();
  }
}

interface Region {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly offsetX?: number;
  readonly offsetY?: number;
  readonly sourceWidth?: number;
  readonly sourceHeight?: number;
}
