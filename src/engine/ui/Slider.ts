/*
 * Turns the place of a finger along the track into a whole number, and shows that number as the
 * place of a knob and the length of a filled strip. A press binds one finger and listens on the
 * stage until it lifts, so the finger may leave the slider. Finger and code both write through the
 * value setter, which limits, rounds and redraws; the events come from the finger's path alone.
 */
import { registerControl } from "../layout/controls";
import type { PointerInfo } from "../stage/PointerInfo";
import { Stage } from "../stage/Stage";
import { Component } from "./Component";
import { Drag } from "./Drag";
import { Image } from "./Image";

/**
 * A knob on a track, for whole numbers. Raises "change" while the player moves it and "changed" when the finger lifts;
 * a value written by code raises nothing.
 */
export class Slider extends Component {
  private readonly track = this.addChild(new Image());
  private readonly progress = this.addChild(new Image());
  private readonly knob = this.addChild(new Image());
  private _value = 0;
  private _min = 0;
  private _max = 100;
  /**
   * The touch that holds the knob, null while it is free; other touches are ignored until then.
   */
  private finger: number | null = null;

  constructor() {
    super();
    for (const part of [this.track, this.progress, this.knob]) part.on("resize", this, this.show);
    this.on("mousedown", this, this.press);
  }

  /** The track; the knob and the filled part have "$bar" and "$progress" before the ending of its name. */
  get skin(): string {
    return this.track.skin;
  }

  set skin(value: string) {
    this.track.skin = value;
    // The pattern matches the empty place before the ending, and "$$" writes one dollar sign:
    // "ui/a.png" gives "ui/a$bar.png".
    this.knob.skin = value.replace(/(?=\.\w+$)/, "$$bar");
    this.progress.skin = value.replace(/(?=\.\w+$)/, "$$progress");
    this.show();
  }

  get value(): number {
    return this._value;
  }

  set value(value: number) {
    // The lower limit is applied last, so it wins while min lies above max.
    this._value = Math.round(Math.max(this._min, Math.min(this._max, value)));
    this.show();
  }

  get min(): number {
    return this._min;
  }

  set min(value: number) {
    this._min = value;
    // Writing the value again brings it inside the new limit, without an event.
    this.value = this._value;
  }

  get max(): number {
    return this._max;
  }

  set max(value: number) {
    this._max = value;
    this.value = this._value;
  }

  override _resized(): void {
    super._resized();
    this.show();
  }

  protected override onDestroy(): void {
    // The stage outlives the slider and would go on calling it if it were destroyed during a drag.
    this.letGo();
  }

  protected override get hasOwnContent(): boolean {
    return true;
  }

  protected override measureWidth(): number {
    return this.track.width;
  }

  protected override measureHeight(): number {
    return this.track.height;
  }

  private press(info: PointerInfo): void {
    if (this.finger !== null) return;
    this.finger = info.touchId;
    Drag.claim(info);
    Stage.instance.on("mousemove", this, this.follow);
    Stage.instance.on("mouseup", this, this.release);
    // The press itself already moves the knob and can raise "change".
    this.follow(info);
  }

  private follow({ touchId, stageX, stageY }: PointerInfo): void {
    if (touchId !== this.finger) return;
    const way = this.width - this.knob.width;
    // The knob's middle goes under the finger: with a width of 200 and a knob of 20, x 100 gives
    // 90 / 180, the half. Beyond the ends the share leaves 0 to 1, and the value setter cuts it.
    const at = (this.globalToLocal({ x: stageX, y: stageY }).x - this.knob.width / 2) / (way || 1);
    const old = this._value;
    this.value = this._min + at * (this._max - this._min);
    if (this._value !== old) this.event("change", this._value);
  }

  private release(info: PointerInfo): void {
    if (info.touchId !== this.finger) return;
    // The finger is let go first, so listeners of "changed" find the slider free.
    this.letGo();
    this.event("changed", this._value);
  }

  private letGo(): void {
    this.finger = null;
    Stage.instance.off("mousemove", this, this.follow);
    Stage.instance.off("mouseup", this, this.release);
  }

  private show(): void {
    // Fields are set only after the base constructor has run, so an early call finds no knob yet.
    if (!this.knob) return;
    const share = (this._value - this._min) / (this._max - this._min || 1);
    const { width, height, knob, progress } = this;
    const at = Math.max(0, width - knob.width) * share;
    knob.pos(at, (height - knob.height) / 2);
    // NaN means that no width was set; the slider then measures itself by the track, which must
    // keep its own size.
    if (!Number.isNaN(this._width)) this.track.width = width;
    if (!Number.isNaN(this._height)) this.track.height = height;
    progress.size(width, height);
    // The strip has the full size and is cut off at the knob's middle, so its picture isn't
    // squeezed.
    progress.scrollRect = { x: 0, y: 0, width: at + knob.width / 2, height };
  }
}

registerControl("Slider", Slider);

declare module "../layout/layout" {
  interface Controls {
    Slider: Slider;
  }
}
