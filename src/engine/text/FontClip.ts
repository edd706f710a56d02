/*
 * Draws a value as a row of pictures cut at equal widths from one strip. Setters store what they
 * are given and put off the drawing through the timer; a new skin also starts a load, whose
 * picture comes back through arrived(). Drawing turns each character into its place in the sheet,
 * fetches the cut letters from the Loader's store and lays them side by side, then reports a
 * changed width. The cuts are shared between clips, so each clip registers its hold on them and
 * gives it up when destroyed.
 */
import { registerControl } from "../layout/controls";
import { Loader } from "../loader/Loader";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";
import { Component } from "../ui/Component";
import { type Align, shareBefore } from "./Text";

/** Writes with letters cut from a strip. Raises "resize" when what is written changes its width. */
export class FontClip extends Component {
  private readonly hold = new SkinHold(this);
  private _skin = "";
  private _sheet = "0123456789";
  private _value = "";
  private _spaceX = 0;
  private _align: Align = "left";
  private strip: Texture | null = null;
  /** The shared letters that this clip holds. */
  private lettersKey = "";
  /**
   * Width at the last drawing, kept so that a redraw of equal width reports nothing.
   */
  private drawnWidth = 0;

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this._skin = value;
    // The old letters must not be drawn under the new skin, so there is no strip until its picture
    // arrives.
    this.strip = null;
    this.hold.take(value.trim());
    this.later();
    if (!value.trim()) return;
    loader.load(value, (picture) => this.arrived(value, picture as Texture | null), { type: "image" });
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
    // Null and undefined become an empty text, while 0 is written as "0". Comparing as text makes
    // 5 and "5" the same value.
    const text = `${value ?? ""}`;
    if (text === this._value) return;
    this._value = text;
    this.later();
  }

  /** Room between two letters; below 0 they overlap. */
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
    const count = this.written.length;
    // There is one gap fewer than letters: 3 letters of width 20 with spaceX 2 take 3 * 22 - 2 =
    // 64. A strongly negative spaceX can't push the width below 0.
    return count > 0 ? Math.max(0, count * (this.letterWidth + this._spaceX) - this._spaceX) : 0;
  }

  protected override measureHeight(): number {
    return this.strip?.sourceHeight ?? 0;
  }

  protected override onResize(): void {
    this.later();
  }

  protected override onDestroy(): void {
    this.hold.giveBack();
    Loader.clearObject(this, this.lettersKey);
    super.onDestroy();
  }

  /** Places in the strip; what it has no letter for is left out. */
  private get written(): number[] {
    // With the sheet "0123456789", "1a2" gives [1, 2]; the "a" leaves no gap.
    return [...this._value].map((letter) => this._sheet.indexOf(letter)).filter((at) => at >= 0);
  }

  private get letterWidth(): number {
    // The "|| 1" keeps an empty sheet from dividing by zero.
    return (this.strip?.sourceWidth ?? 0) / (this._sheet.length || 1);
  }

  private arrived(url: string, picture: Texture | null): void {
    // Drops a picture that comes after the skin has changed again, a failed load, and one that
    // arrives after the clip was destroyed.
    if (url !== this._skin || !picture || this.destroyed) return;
    this.strip = picture;
    this.later();
  }

  private later(): void {
    timer.callLater(this, this.draw);
  }

  private draw(): void {
    const { strip, letterWidth } = this;
    this.graphics.clear();
    const width = this.measureWidth();
    if (strip?.source) {
      const letters = this.cutLetters(strip);
      // NaN means that no width was set, so the letters start at 0. With a width of 100 and
      // letters taking 64, "center" starts at 18 and "right" at 36.
      let x = Number.isNaN(this._width) ? 0 : Math.round(shareBefore[this._align] * (this._width - width));
      for (const at of this.written) {
        const letter = letters[at];
        if (letter) this.graphics.drawTexture(letter, x, 0);
        x += letterWidth + this._spaceX;
      }
    }
    if (width === this.drawnWidth) return;
    // Stored before anyone is told, so a redraw caused by the notice finds the same width and
    // stops above.
    this.drawnWidth = width;
    if (Number.isNaN(this._width)) this._resized();
    else this.event("resize");
  }

  /** All who write with the strip share its letters. */
  private cutLetters(strip: Texture): readonly (Texture | null)[] {
    const count = this._sheet.length;
    // Cuts depend only on the strip and the number of letters, so clips whose sheets differ in
    // characters but not in length can share them.
    const key = `${strip.$_GID}-letters-${count}`;
    let letters = Loader.findObject<readonly (Texture | null)[]>(key);
    // Cuts anew when nothing is stored or when none of the stored letters has a source left.
    if (!letters?.some((letter) => letter?.source)) {
      const wide = this.letterWidth;
      letters = Array.from({ length: count }, (_, i) => Texture.cut(strip, i * wide, 0, wide, strip.sourceHeight));
      Loader.saveObject(key, letters);
    }
    // The hold moves only when the key changes, so repeated drawings don't register it again.
    if (key !== this.lettersKey) {
      Loader.clearObject(this, this.lettersKey);
      this.lettersKey = key;
      Loader.keepObject(this, key);
    }
    return letters;
  }
}

registerControl("FontClip", FontClip);

declare module "../layout/layout" {
  interface Controls {
    FontClip: FontClip;
  }
}
