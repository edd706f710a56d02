import { PictureView } from "../display/PictureView";
import { registerControl } from "../layout/controls";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import type { Texture } from "../resource/Texture";
import { AutoBitmap, parseSizeGrid } from "./AutoBitmap";
import { Component } from "./Component";

const hasPicture = (skin: string): boolean => skin.trim() !== "";

/** Shows one picture, stretched whole or in nine slices. */
export class Image extends Component {
  /** Sends a skin to another picture; set on hosts that need other pictures. */
  static getResMap: ((skin: string) => string) | null = null;

  /** Harmless mark of pictures that serve as buttons of a group. */
  selected = false;
  /** The name under which the pictures of a view can be dropped together. */
  group: string | null = null;
  protected readonly bitmap = new AutoBitmap();
  private readonly hold = new SkinHold(this);
  private _skin = "";
  private _sizeGrid = "";

  constructor() {
    super();
    this.graphics = this.bitmap;
  }

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this.hold.giveBack(true);
    const path = Image.getResMap ? Image.getResMap(value) : value;
    this._skin = path;
    if (!hasPicture(path)) {
      this.show(null);
      return;
    }
    this.hold.take(path);
    const loaded = loader.getRes(path);
    if (loaded) this.show(loaded);
    else {
      const options = { type: "image", priority: 1, ...(this.group ? { group: this.group } : {}) } as const;
      loader.load(path, (picture) => this.setSource(path, picture as Texture | null), options);
    }
  }

  /** The picture itself, for those who have it without a skin. */
  get source(): Texture | null {
    return this.bitmap.source;
  }

  set source(value: Texture | null) {
    this.show(value);
  }

  get sizeGrid(): string {
    return this._sizeGrid;
  }

  set sizeGrid(value: string) {
    this._sizeGrid = value;
    this.bitmap.sizeGrid = parseSizeGrid(value);
  }

  setSource(url: string, picture: Texture | null): void {
    if (url !== this._skin || this.destroyed) return;
    this.show(picture);
    // One that has failed may come later, when the line is back.
    if (picture) this.hold.take(url);
    else this.hold.giveBack();
  }

  dispose(): void {
    this.destroy(true);
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  protected override measureWidth(): number {
    return this.bitmap.source?.sourceWidth ?? 0;
  }

  protected override measureHeight(): number {
    return this.bitmap.source?.sourceHeight ?? 0;
  }

  protected override onResize(): void {
    this.bitmap.size(this._width, this._height);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.bitmap.destroy();
    this.hold.giveBack();
  }

  private show(picture: Texture | null): void {
    this.bitmap.source = picture;
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this._resized();
  }
}

registerControl("Image", Image);

declare module "../layout/layout" {
  interface Controls {
    Image: Image;
  }
}
