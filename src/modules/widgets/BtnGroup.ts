/*
 * Keeps one of several buttons chosen and tells listeners about it. A short, nearly still press on
 * a button sets selectedIndex, and code may set it directly; both ways pass through the same
 * setter, which asks canSelectHandler, moves the selected flag and raises "change". The previous
 * choice stays readable for listeners.
 */
import type { Sprite } from "../../engine/display/Sprite";
import { EventDispatcher } from "../../engine/events/EventDispatcher";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { timer } from "../../engine/time/Timer";

/**
 * In stage pixels, for each axis by itself. A press that moves 4 is still a tap, one that moves 5
 * is not.
 */
const TAP_DISTANCE = 5;
const TAP_MS = 300;

/** A button, or anything else that can look chosen. */
export interface GroupButton extends Sprite {
  selected: boolean;
  readonly text?: unknown;
}

/** One of several buttons is chosen. Raises "change" at each choice, also of the same button. */
export class BtnGroup<B extends GroupButton = GroupButton> extends EventDispatcher {
  btns: readonly B[] = [];
  oldSelectedIndex = -1;
  oldSelectedBtn: B | null = null;
  selectedBtn: B | null = null;
  /** May refuse a button. */
  canSelectHandler: ((index: number) => boolean) | null = null;
  private _selectedIndex = -1;
  /**
   * Where and when the pointer went down; one for the whole group, and null while no press is
   * waiting for its release.
   */
  private press: { readonly x: number; readonly y: number; readonly time: number } | null = null;

  /**
   * Lets go of the old buttons before taking the new ones, so that a button in both sets isn't
   * bound twice. The selection itself is left as it is.
   */
  setBtns(...btns: readonly B[]): void {
    this.release();
    this.btns = btns;
    for (const [i, btn] of btns.entries()) {
      btn.on("mousedown", this, this.pressed);
      // The button's index is bound as the first argument, so released() gets it ahead of the
      // pointer.
      btn.on("mouseup", this, this.released, [i]);
    }
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  /**
   * A refused index changes nothing and raises nothing. An index without a button, such as -1,
   * clears the choice but still raises "change".
   */
  set selectedIndex(index: number) {
    if (this.canSelectHandler?.(index) === false) return;
    if (this.selectedBtn) this.selectedBtn.selected = false;
    // The old choice must be saved before it is overwritten, and the event comes last, so that
    // listeners find old and new values complete.
    this.oldSelectedBtn = this.selectedBtn;
    this.oldSelectedIndex = this._selectedIndex;
    this._selectedIndex = index;
    this.selectedBtn = this.btns[index] ?? null;
    if (this.selectedBtn) this.selectedBtn.selected = true;
    this.event("change");
  }

  get selectedTxt(): B["text"] | undefined {
    return this.selectedBtn?.text;
  }

  get oldSelectedTxt(): B["text"] | undefined {
    return this.oldSelectedBtn?.text;
  }

  /**
   * Releases the buttons first, since release() goes through btns, and removes the group's own
   * listeners too.
   */
  destroy(): void {
    this.release();
    this.btns = [];
    this.selectedBtn = this.oldSelectedBtn = null;
    this.canSelectHandler = null;
    this.offAll();
  }

  private release(): void {
    for (const btn of this.btns) {
      btn.off("mousedown", this, this.pressed);
      btn.off("mouseup", this, this.released);
    }
  }

  private pressed({ stageX, stageY }: PointerInfo): void {
    this.press = { x: stageX, y: stageY, time: timer.now };
  }

  private released(index: number, { stageX, stageY }: PointerInfo): void {
    const press = this.press;
    // Used up at once, so a release without a press of its own can't choose anything.
    this.press = null;
    // Held for 299 ms it is a tap, for 300 ms it no longer is. This and the distance keep a drag
    // that begins on a button, as in a scrolled list, from choosing it.
    if (!press || timer.now - press.time >= TAP_MS) return;
    if (Math.abs(stageX - press.x) >= TAP_DISTANCE || Math.abs(stageY - press.y) >= TAP_DISTANCE) return;
    this.selectedIndex = index;
  }
}
