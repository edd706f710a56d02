/*
 * Shows one picture by its address and takes its size from it where no side is set. Setting `src`
 * empties the view, takes a hold on the address and starts loading; the answer comes back through
 * `loaded` to `show`, which either measures anew or just redraws. The hold is given back on
 * destruction.
 */
import { PictureView } from "../display/PictureView";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import type { Texture } from "../resource/Texture";
import { Component } from "../ui/Component";

/** A picture inside HTML text. Raises "resize" when it comes and nobody has said how large it shall be. */
export class HTMLImageElement extends Component {
  private readonly hold = new SkinHold(this);
  private _src = "";
  private picture: Texture | null = null;

  get src(): string {
    return this._src;
  }

  set src(value: string) {
    if (value === this._src) return;
    this._src = value;
    // Must come before the load: an answer given at once would otherwise be wiped again. `_src` is
    // set before it too, since `loaded` compares against it.
    this.show(null);
    this.hold.take(value);
    if (value) loader.load(value, (picture) => this.loaded(value, picture as Texture | null), { type: "image" });
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  /** A side that nobody has set follows the other, as the picture has them. */
  protected override measureWidth(): number {
    // With a 40 by 60 picture and a height set to 30, the width is 30 × 40 / 60 = 20. Without a
    // picture it is 0.
    const { sourceWidth = 0, sourceHeight = 0 } = this.picture ?? {};
    return Number.isNaN(this._height) || !sourceHeight ? sourceWidth : (this._height * sourceWidth) / sourceHeight;
  }

  protected override measureHeight(): number {
    const { sourceWidth = 0, sourceHeight = 0 } = this.picture ?? {};
    return Number.isNaN(this._width) || !sourceWidth ? sourceHeight : (this._width * sourceHeight) / sourceWidth;
  }

  protected override onResize(): void {
    (this._view as PictureView).show(this.picture, 0, 0, this.width, this.height);
  }

  protected override onDestroy(): void {
    this.picture = null;
    this.hold.giveBack();
    super.onDestroy();
  }

  private loaded(url: string, picture: Texture | null): void {
    // An answer may come after `src` has changed or the element is gone; such a picture is
    // dropped.
    if (url === this._src && !this.destroyed) this.show(picture);
  }

  private show(picture: Texture | null): void {
    if (this.picture === picture) return;
    this.picture = picture;
    // With both sides set the size cannot change, so redrawing is enough and the text around stays
    // put.
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this._resized();
    else this.onResize();
  }
}
