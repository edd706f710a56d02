/*
 * Keeps a number between min and max that a dragged knob or two step buttons change, and moves the
 * knob along its track to match. Both ways go through the value setter, which clamps, places the
 * knob and raises the event. During a drag the stage holds the listeners for moving and releasing,
 * so the drag goes on when the pointer leaves the knob.
 */
import type { Sprite } from "../../engine/display/Sprite";
import { EventDispatcher } from "../../engine/events/EventDispatcher";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";

/** A knob on a track, with buttons for single steps. Raises "change" when the value is another one. */
export class SlideCtrl extends EventDispatcher {
  private _value = 0;
  private pressX = 0;

  constructor(
    public min: number,
    public max: number,
    public step: number,
    private readonly startX: number,
    private readonly endX: number,
    private readonly knob: Sprite,
    private readonly addBtn: Sprite | null = null,
    private readonly subBtn: Sprite | null = null,
  ) {
    super();
    // The numbers may come from tables.
    if (!step) throw new Error("step值不合法");
    // Placing the knob and dragging it both divide by max, so 0 can't be allowed; written this way
    // round, the test also refuses NaN.
    if (!(max > 0)) throw new Error("max值不合法");
    if (!Number.isFinite(min)) throw new Error("min值不合法");
    knob.anchorX = knob.anchorY = 0.5;
  }

  addListeners(): void {
    this.knob.on("mousedown", this, this.press);
    this.addBtn?.on("click", this, this.stepBy, [1]);
    this.subBtn?.on("click", this, this.stepBy, [-1]);
  }

  removeListeners(): void {
    this.knob.off("mousedown", this, this.press);
    this.addBtn?.off("click", this, this.stepBy);
    this.subBtn?.off("click", this, this.stepBy);
    // Listeners may be removed in the middle of a drag, and those on the stage must go with them.
    this.release();
  }

  get value(): number {
    return this._value;
  }

  set value(value: number) {
    const held = Math.max(this.min, Math.min(this.max, value));
    // Pushing on against a limit ends here, without an event.
    if (held === this._value) return;
    this._value = held;
    // Zero lies at startX and max at endX: on a track from 0 to 200 with a max of 50, a value of
    // 10 puts the knob at 40.
    this.knob.x = this.startX + ((this.endX - this.startX) / this.max) * held;
    this.event("change");
  }

  destroy(): void {
    this.removeListeners();
    this.offAll();
  }

  private stepBy(direction: number): void {
    this.value += direction * this.step;
  }

  private press({ stageX }: PointerInfo): void {
    this.pressX = stageX;
    Stage.instance.on("mousemove", this, this.move);
    Stage.instance.on("mouseup", this, this.release);
    Stage.instance.on("mouseout", this, this.release);
  }

  /** The farther the pointer is from where it was pressed, the faster the value runs. */
  private move({ stageX }: PointerInfo): void {
    // pressX stays as it was, so each move event adds the whole distance again: 120 pixels to the
    // right with a max of 50 add 2 each time.
    this.value += Math.round((stageX - this.pressX) / this.max);
  }

  private release(): void {
    Stage.instance.off("mousemove", this, this.move);
    Stage.instance.off("mouseup", this, this.release);
    Stage.instance.off("mouseout", this, this.release);
  }
}
