/*
 * Stretches one picture over a rectangle that is stored apart from the picture's own size. Showing
 * stores the rectangle first and then marks the view as changed; the two bounds are derived from
 * it, one for the pixels left after trimming, one for the full rectangle.
 */
import { Texture as DrawnTexture, Sprite } from "pixi.js";
import type { Texture } from "../resource/Texture";

/** A drawn object that shows one picture in a rectangle of its own and carries children above it. */
export class PictureView extends Sprite {
  private readonly corners = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  private left = 0;
  private top = 0;
  private wide = 0;
  private high = 0;

  constructor() {
    super(DrawnTexture.EMPTY);
    this.allowChildren = true;
  }

  /** Stretches the whole picture, trimmed borders included, to the rectangle. */
  show(texture: Texture | null, x = 0, y = 0, width = 0, height = 0): void {
    this.showDrawn(texture?._drawn ?? DrawnTexture.EMPTY, x, y, width, height);
  }

  showDrawn(texture: DrawnTexture, x: number, y: number, width: number, height: number): void {
    this.left = x;
    this.top = y;
    this.wide = width;
    this.high = height;
    // The texture setter ignores an equal texture, so a change of the rectangle alone has to be
    // announced here.
    if (this.texture === texture) this.onViewUpdate();
    else this.texture = texture;
  }

  override get visualBounds() {
    const bounds = this.corners;
    const { orig, trim } = this.texture;
    const scaleX = this.wide / (orig.width || 1);
    const scaleY = this.high / (orig.height || 1);
    // With orig 100 wide shown at 200, the scale is 2: a trim at 10, 50 wide, covers left + 20 to
    // left + 120.
    bounds.minX = this.left + (trim?.x ?? 0) * scaleX;
    bounds.minY = this.top + (trim?.y ?? 0) * scaleY;
    bounds.maxX = bounds.minX + (trim?.width ?? orig.width) * scaleX;
    bounds.maxY = bounds.minY + (trim?.height ?? orig.height) * scaleY;
    return bounds;
  }

  protected override updateBounds(): void {
    const bounds = this._bounds;
    bounds.minX = this.left;
    bounds.minY = this.top;
    bounds.maxX = this.left + this.wide;
    bounds.maxY = this.top + this.high;
  }
}
