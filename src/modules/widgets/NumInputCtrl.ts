import type { Sprite } from "../../engine/display/Sprite";
import { EventDispatcher } from "../../engine/events/EventDispatcher";
import type { TextInput } from "../../engine/text/TextInput";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";

const MOST_LETTERS = 10;
const MOST = 2_147_483_647;

/** A number that the player types or counts up and down. Raises "change" whenever it is set. */
export class NumInputCtrl extends EventDispatcher {
  min = 1;
  max = MOST;
  /** What is counted; with it the player is told when he has reached a limit. */
  notice = "";
  private _value = 0;
  private readonly steps: readonly (readonly [btn: Sprite | null, by: number])[];

  constructor(
    private readonly input: TextInput,
    addBtn: Sprite,
    subBtn: Sprite,
    addTenBtn: Sprite | null = null,
    subTenBtn: Sprite | null = null,
  ) {
    super();
    input.maxChars = MOST_LETTERS;
    this.steps = [
      [addBtn, 1],
      [subBtn, -1],
      [addTenBtn, 10],
      [subTenBtn, -10],
    ];
    this.value = this.min;
  }

  addListeners(): void {
    for (const [btn, by] of this.steps) btn?.on("click", this, this.step, [by]);
    this.input.on("input", this, this.typed);
    this.input.on("change", this, this.typed);
  }

  removeListeners(): void {
    for (const [btn] of this.steps) btn?.off("click", this, this.step);
    this.input.off("input", this, this.typed);
    this.input.off("change", this, this.typed);
  }

  get value(): number {
    return this._value;
  }

  /** The upper limit is the stronger one: 0 as the most holds the number at 0. */
  set value(value: number) {
    let held = value;
    if (held < this.min) {
      held = this.min;
      this.tell("已达最小");
    }
    if (held > this.max) {
      held = this.max;
      if (this._value === this.max) this.tell("已达最大");
    }
    this._value = held;
    this.input.text = `${held}`;
    this.event("change");
  }

  private step(by: number): void {
    this.value += by;
  }

  private typed(): void {
    // The field also tells of what is written here.
    if (this.input.text === `${this._value}`) return;
    const value = Number.parseInt(this.input.text, 10);
    this.value = Number.isNaN(value) ? this.min : value;
  }

  private tell(limit: string): void {
    if (this.notice) SystemNoticeManager.instance.addNotice(limit + this.notice, true);
  }
}
