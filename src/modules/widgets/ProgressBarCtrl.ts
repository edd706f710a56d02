/*
 * Draws a bar whose width is the share of the value in the maximum, with an optional text and an
 * optional light at its end. The setters store their part and then run the same redraw, so the
 * picture also follows a tween of the numbers. While the light flares up, the redraw still moves
 * it but leaves its visibility alone, until the end of the tween hands that back.
 */
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import { Tween } from "../../engine/time/Tween";

const FLASH_MS = 400;

/** Stretches a picture to the share that is reached. `value` and `maxValue` may be tweened. */
export class ProgressBarCtrl {
  static createProgressBar(bar: Sprite, fullWidth: number, text: Text | null = null): ProgressBarCtrl {
    return new ProgressBarCtrl(bar, fullWidth, text);
  }

  private _value = 0;
  private _maxValue = 1;
  private _maxWidth: number;
  private _molecule = "";
  private isLit = true;
  private flash: Tween<Sprite> | null = null;

  constructor(
    private readonly bar: Sprite,
    fullWidth: number,
    /** Says "value/maximum". */
    readonly txt: Text | null = null,
    /** Shines at the end of the bar. */
    readonly barBoundEffect: Sprite | null = null,
  ) {
    this._maxWidth = fullWidth;
    this.show();
  }

  get value(): number {
    return this._value;
  }

  set value(value: number) {
    this._value = value;
    this.show();
  }

  get maxValue(): number {
    return this._maxValue;
  }

  set maxValue(value: number) {
    this._maxValue = value;
    this.show();
  }

  get maxWidth(): number {
    return this._maxWidth;
  }

  set maxWidth(value: number) {
    this._maxWidth = value;
    this.show();
  }

  /** Stands before the maximum instead of the value. */
  set moleculeTxt(value: string | number) {
    this._molecule = `${value}`;
    this.show();
  }

  setValue(value: number): void {
    this.value = value;
  }

  /**
   * Stores both numbers before drawing once; the two setters in turn would first draw the new
   * value against the old maximum.
   */
  setProgress(value: number, max: number): void {
    this._value = value;
    this._maxValue = max;
    this.show();
  }

  setBarLightVisible(isVisible: boolean): void {
    this.isLit = isVisible;
    this.show();
  }

  /** The light flares up, as after a filled bar. */
  showBoundLightEffect(): void {
    const light = this.barBoundEffect;
    if (!light) return;
    light.visible = true;
    light.alpha = 1;
    // An earlier flare is stopped first, or two tweens would pull at the same alpha.
    this.flash?.stop();
    this.flash = new Tween(light)
      .to({ alpha: 0 }, FLASH_MS)
      .onComplete(() => this.endFlash())
      .start();
  }

  destroy(): void {
    this.flash?.stop();
    this.flash = null;
  }

  private endFlash(): void {
    // Cleared before show, which decides on the light's visibility only when no flare is set.
    this.flash = null;
    if (this.barBoundEffect) this.barBoundEffect.alpha = 1;
    this.show();
  }

  private show(): void {
    // The share stays within 0 and 1: 150 of 100 fills the bar, a negative value empties it, and a
    // maximum of 0 or less gives 0 instead of dividing by it.
    const share = this._maxValue > 0 ? Math.max(0, Math.min(1, this._value / this._maxValue)) : 0;
    const { bar, txt, barBoundEffect: light } = this;
    bar.width = this._maxWidth * share;
    // Nine slices can't be as thin as nothing.
    bar.visible = share > 0;
    if (txt) txt.text = `${this._molecule || Math.round(this._value)}/${Math.round(this._maxValue)}`;
    if (!light) return;
    light.x = bar.x + bar.width;
    if (!this.flash) light.visible = this.isLit && share > 0 && share < 1;
  }
}
