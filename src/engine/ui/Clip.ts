/*
 * Cuts a loaded picture into a grid of frames and shows the one at the current index. Changes of
 * skin or grid only ask the timer for a cut; the cut then takes the picture from the loader, at
 * once or when it arrives, and either shares a set of frames kept in `Loader` or makes a new one.
 * Setting the index hands a frame to the bitmap that draws it. Reading the frames or measuring
 * runs a waiting cut first.
 */
import { PictureView } from "../display/PictureView";
import { registerControl } from "../layout/controls";
import { Loader } from "../loader/Loader";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";
import { AutoBitmap } from "./AutoBitmap";
import { Component } from "./Component";

/** Shows one of the equal pictures that a skin holds in rows and columns. */
export class Clip extends Component {
  _weakKey = "";
  protected readonly bitmap = new AutoBitmap();
  private readonly hold = new SkinHold(this);
  private _skin = "";
  private _clipX = 1;
  private _clipY = 1;
  private _clipWidth = 0;
  private _clipHeight = 0;
  private _index = 0;
  private frames: readonly (Texture | null)[] = [];

  constructor() {
    super();
    this.graphics = this.bitmap;
  }

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this._skin = value;
    this.hold.take(value.trim());
    if (value.trim()) this.later();
    else this.bitmap.source = null;
  }

  /** Columns and rows. */
  get clipX(): number {
    return this._clipX;
  }

  set clipX(value: number) {
    // At least one column, since the width of a frame is divided by this number.
    this._clipX = Math.max(1, value);
    this.later();
  }

  get clipY(): number {
    return this._clipY;
  }

  set clipY(value: number) {
    this._clipY = Math.max(1, value);
    this.later();
  }

  /** Size of one picture; when set it wins over columns and rows. */
  get clipWidth(): number {
    return this._clipWidth;
  }

  set clipWidth(value: number) {
    this._clipWidth = value;
    this.later();
  }

  get clipHeight(): number {
    return this._clipHeight;
  }

  set clipHeight(value: number) {
    this._clipHeight = value;
    this.later();
  }

  get index(): number {
    return this._index;
  }

  set index(value: number) {
    this._index = value;
    // An index outside the frames shows nothing. Before the cut it is just remembered, and
    // `loadComplete` sets it again.
    this.bitmap.source = this.frames[value] ?? null;
    this.event("change");
  }

  get clips(): readonly (Texture | null)[] {
    timer.runCallLater(this, this.slice);
    return this.frames;
  }

  /** Cuts the frames, or shares those of another clip with the same skin. */
  loadComplete(url: string, picture: Texture | null): void {
    // The skin may have changed while this picture was loading, so a late one is dropped, as is a
    // failed load.
    if (url !== this._skin || !picture || this.destroyed) return;
    Loader.clearObject(this, this._weakKey);
    // A size of 0 means it is derived, rounded up: a picture 100 wide in 3 columns gives frames 34
    // wide.
    const width = this._clipWidth || Math.ceil(picture.sourceWidth / this._clipX);
    const height = this._clipHeight || Math.ceil(picture.sourceHeight / this._clipY);
    this._weakKey = `${url}${width}${height}`;
    const shared = Loader.findObject<readonly (Texture | null)[]>(this._weakKey);
    if (shared && this.fits(shared, width, height)) {
      this.frames = shared;
    } else {
      // Row by row: with 3 columns, frame 4 is column 1 of row 1 and is cut from (width, height).
      this.frames = Array.from({ length: this._clipX * this._clipY }, (_, i) => {
        const [column, row] = [i % this._clipX, Math.floor(i / this._clipX)];
        return Texture.cut(picture, width * column, height * row, width, height);
      });
      Loader.saveObject(this._weakKey, this.frames);
    }
    Loader.keepObject(this, this._weakKey);
    // The number stays, but the bitmap needs the frame from the new set. This raises "change"
    // before "loaded".
    this.index = this._index;
    this.event("loaded");
    this._resized();
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  protected override measureWidth(): number {
    return this.clips[0]?.sourceWidth ?? 0;
  }

  protected override measureHeight(): number {
    return this.clips[0]?.sourceHeight ?? 0;
  }

  protected override onResize(): void {
    this.bitmap.size(this._width, this._height);
  }

  protected override onDestroy(): void {
    this.hold.giveBack();
    Loader.clearObject(this, this._weakKey);
    // Emptied only now, because the line above needs the key to let go of the frames.
    this._weakKey = "";
    super.onDestroy();
    this.bitmap.destroy();
  }

  /** Keys have no separators, so cuts of other sizes may share one: those are no frames of ours. */
  private fits(frames: readonly (Texture | null)[], width: number, height: number): boolean {
    // A key of widths and heights run together is ambiguous: 12 x 34 and 123 x 4 both end in 1234
    // or 1234-like digits, and the number of columns and rows isn't in it at all.
    const isWhole = frames.length === this._clipX * this._clipY && frames.every((frame) => frame?.source);
    return isWhole && frames[0]?.sourceWidth === width && frames[0].sourceHeight === height;
  }

  private later(): void {
    if (this._skin.trim()) timer.callLater(this, this.slice);
  }

  private slice(): void {
    const url = this._skin;
    const loaded = loader.getRes(url);
    // The callback keeps the url it asked for, so `loadComplete` can compare it with the skin of
    // that later moment.
    if (loaded) this.loadComplete(url, loaded);
    else loader.load(url, (picture) => this.loadComplete(url, picture as Texture | null), { type: "image" });
  }
}

registerControl("Clip", Clip);

declare module "../layout/layout" {
  interface Controls {
    Clip: Clip;
  }
}
