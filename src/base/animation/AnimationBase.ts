/*
 * Steps an index through the frames by a timer and leaves the drawing to the subclass. play takes
 * the direction from wrapMode, shows the start frame and starts the timer; step then moves on by
 * one or hands over to endPass, which wraps, turns round or stops. Changes of the index go through
 * its setter and so reach _displayToIndex. A control node must be set, or step ends the timer at
 * its first call.
 */
import type { Node } from "../../engine/display/Node";
import { SceneNode } from "../../engine/scene/SceneNode";
import { timer } from "../../engine/time/Timer";

export const WRAP_POSITIVE = 0;
export const WRAP_REVERSE = 1;
export const WRAP_PINGPONG = 2;

const USUAL_INTERVAL = 100;

/** The timing of frame animations. Raises "complete" at the end of every pass. */
export abstract class AnimationBase extends SceneNode {
  wrapMode = WRAP_POSITIVE;
  loop = true;
  private _interval = USUAL_INTERVAL;
  private _index = 0;
  private _isPlaying = false;
  private _isReverse = false;
  private _isManual = false;
  private control: Node | null = null;

  /** How many frames there are. */
  abstract get count(): number;

  /** Shows a frame. */
  protected abstract _displayToIndex(index: number): void;

  get interval(): number {
    return this._interval;
  }

  set interval(value: number) {
    if (this._interval === value) return;
    this._interval = value;
    if (this._isPlaying) this.startTimer();
  }

  get index(): number {
    return this._index;
  }

  set index(value: number) {
    this._index = value;
    this._displayToIndex(value);
  }

  get isPlaying(): boolean {
    return this._isPlaying;
  }

  /** The owner sets `index` itself. */
  set isManual(value: boolean) {
    this._isManual = value;
  }

  play(start = 0, loop = true): void {
    this._isPlaying = true;
    this.loop = loop;
    this._isReverse = this.wrapMode === WRAP_REVERSE;
    // In reverse a start of 0 means the last frame: with 3 frames it begins at 2. Math.max keeps
    // the index at 0 while there are no frames.
    this.index = this._isReverse && start === 0 ? Math.max(0, this.count - 1) : start;
    this.startTimer();
  }

  stop(): void {
    this._isPlaying = this._isManual = false;
    timer.clear(this, this.step);
  }

  gotoAndStop(index: number): void {
    this.index = index;
    this.stop();
  }

  clear(): this {
    this.stop();
    return this;
  }

  /** Plays only while this node is on the stage. */
  _setControlNode(node: Node): void {
    for (const type of ["display", "undisplay"]) {
      if (this.control && this.control !== this) this.control.off(type, this, this.resume);
      if (node !== this) node.on(type, this, this.resume);
      this.on(type, this, this.resume);
    }
    this.control = node;
  }

  private startTimer(): void {
    if (this._interval > 0 && !this._isManual) timer.every(this._interval, this, this.step, [], { catchUp: true });
  }

  private resume(): void {
    // stop clears _isPlaying, but leaving the stage does not; so a return to the stage can tell
    // whether to go on from the present frame.
    if (!this._isPlaying) return;
    if (this.control?.displayedInStage) this.play(this._index, this.loop);
    else timer.clear(this, this.step);
  }

  private step(): void {
    if (!this.control || this.control.destroyed || this._isManual) {
      timer.clear(this, this.step);
      return;
    }
    const next = this._index + (this._isReverse ? -1 : 1);
    if (next >= 0 && next < this.count) this.index = next;
    else this.endPass();
  }

  private endPass(): void {
    const last = Math.max(0, this.count - 1);
    if (!this.loop) {
      this.index = this._isReverse ? 0 : last;
      this.stop();
    } else if (this.wrapMode === WRAP_PINGPONG) {
      this._isReverse = !this._isReverse;
      // The end frame has been shown already, so the way back starts beside it: 4 frames run 0 1 2
      // 3 2 1 0 1. A single frame has no neighbour and stays at 0.
      this.index = this.count < 2 ? 0 : this._isReverse ? last - 1 : 1;
    } else {
      this.index = this._isReverse ? last : 0;
    }
    // Raised after stop, so a listener may call play again without being halted.
    this.event("complete");
  }
}
