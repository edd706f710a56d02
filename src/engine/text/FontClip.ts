import { registerControl } from "../layout/controls";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import type { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";
import { AutoBitmap } from "../ui/AutoBitmap";
import { Component } from "../ui/Component";
import type { Align } from "./Text";

/** Writes with letters cut from a strip. Raises "resize" when its width changes. */
export class FontClip extends Component {
  private readonly hold = new SkinHold(this);
  private _skin = "";
  private _sheet = "0123456789";
  private _value = "";
  private _spaceX = 0;
  private _align: Align = "left";
  private strip: Texture | null = null;
  private contentWidth = 0;

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this._skin = value;
    this.strip = null;
    this.hold.take(value.trim());
    if (!value.trim()) {
      this.later();
      return;
    }
    const loaded = loader.getRes(value);
    if (loaded) this.arrived(value, loaded);
    else loader.load(value, (picture) => this.arrived(value, picture as Texture | null), { type: "image" });
  }

  /** The letters of the strip in their order. */
  get sheet(): string {
    return this._sheet;
  }

  set sheet(value: string) {
    this._sheet = value;
    this.later();
  }

  get value(): string | number {
    return this._value;
  }

  set value(value: string | number) {
    const text = `${value}`;
    if (text === this._value) return;
    this._value = text;
    this.later();
  }

  /** Room between two letters; may be below 0. */
  get spaceX(): number {
    return this._spaceX;
  }

  set spaceX(value: number) {
    this._spaceX = value;
    this.later();
  }

  get align(): Align {
    return this._align;
  }

  set align(value: Align) {
    this._align = value;
    this.later();
  }

  protected override measureWidth(): number {
    timer.runCallLater(this, this.draw);
    return this.contentWidth;
  }

  protected override measureHeight(): number {
    return this.strip?.sourceHeight ?? 0;
  }

  protected override onResize(): void {
    if (!Number.isNaN(this._width)) this.later();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.hold.giveBack();
  }

  private arrived(url: string, picture: Texture | null): void {
    if (url !== this._skin || !picture || this.destroyed) return;
    this.strip = picture;
    this.later();
  }

  private later(): void {
    timer.callLater(this, this.draw);
  }

  private draw(): void {
    const { strip } = this;
    this.graphics.clear();
    const before = this.contentWidth;
    this.contentWidth = 0;
    if (strip?.source) {
      const wide = strip.sourceWidth / this._sheet.length;
      const letters = [...this._value].map((letter) => this._sheet.indexOf(letter)).filter((at) => at >= 0);
      this.contentWidth = Math.max(0, letters.length * (wide + this._spaceX) - this._spaceX);
      const room = Number.isNaN(this._width) ? 0 : this._width - this.contentWidth;
      let x = Math.round({ left: 0, center: 0.5, right: 1 }[this._align] * room);
      for (const at of letters) {
        const piece = AutoBitmap.getTexture(strip, at * wide, 0, wide, strip.sourceHeight);
        if (piece) this.graphics.drawTexture(piece, x, 0, wide, strip.sourceHeight);
        x += wide + this._spaceX;
      }
    }
    if (before !== this.contentWidth && Number.isNaN(this._width)) this._resized();
  }
}

registerControl("FontClip", FontClip);

declare module "../layout/layout" {
  interface Controls {
    FontClip: FontClip;
  }
}
