/*
 * Shows one picture of an atlas. The atlas and the picture's name may be set in either order: each
 * setter tries to show the frame, and the attempt that finds the picture loaded succeeds. Both
 * urls are held as long as they are in use and given back on destruction.
 */
import { Loader } from "../../engine/loader/Loader";
import { loader } from "../../engine/loader/LoaderManager";
import { SkinHold } from "../../engine/loader/SkinHold";
import type { Texture } from "../../engine/resource/Texture";
import { Image } from "../../engine/ui/Image";

/** A picture out of an atlas that the image itself loads and holds. */
export class AtlasImage extends Image {
  private readonly atlasHold = new SkinHold(this);
  private readonly frameHold = new SkinHold(this);
  private _atlas = "";
  private frame = "";

  get atlas(): string {
    return this._atlas;
  }

  /**
   * Null counts as empty and removes the picture. The skin is kept, so a later atlas can show it
   * again.
   */
  set atlas(value: string | null) {
    const url = value ?? "";
    if (url === this._atlas) return;
    this._atlas = url;
    this.atlasHold.take(url);
    if (!url) {
      this.source = null;
      return;
    }
    loader.load(url, () => {
      // The atlas may have been changed, or the image destroyed, while this one was loading; a
      // late answer must not touch the image then.
      if (this._atlas === url && !this.destroyed) this.showFrame();
    });
  }

  override get skin(): string {
    return this.frame;
  }

  /** The picture's name inside the atlas. It is never loaded by itself. */
  override set skin(value: string | null) {
    const url = value ?? "";
    if (url === this.frame) return;
    this.frame = url;
    // The name is held even though nothing is loaded for it here; a new name takes the place of
    // the old one in the same hold.
    this.frameHold.take(url);
    if (url) this.showFrame();
    else this.source = null;
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.frameHold.giveBack();
    this.atlasHold.giveBack();
  }

  private showFrame(): void {
    const picture = this.frame ? Loader.getRes<Texture>(this.frame) : null;
    // Not loaded yet: the source stays as it was, and the callback of the atlas tries again.
    if (!picture) return;
    this.source = picture;
    // The image takes the picture's source size, replacing any size set before.
    this.size(picture.sourceWidth, picture.sourceHeight);
  }
}
