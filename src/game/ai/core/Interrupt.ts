import type { Condition } from "./conditions";

const IDLE = Number.POSITIVE_INFINITY;

/** Tells a tree that something has happened; a smaller priority is more urgent. */
export class Interrupt implements Condition {
  private triggered = false;
  private locked = false;
  private _priority = IDLE;

  get priority(): number {
    return this._priority;
  }

  check(): boolean {
    return this.triggered;
  }

  /** Less urgent events than the one at work are dropped. */
  trigger(priority: number): void {
    if ((this.locked || this.triggered) && this._priority < priority) return;
    this.triggered = true;
    this.locked = false;
    this._priority = priority;
  }

  /** The event is being dealt with. */
  lock(): void {
    this.locked = true;
    this.triggered = false;
  }

  free(): void {
    this.locked = false;
    if (!this.triggered) this._priority = IDLE;
  }

  /** A frame has passed: an event that nobody took is over. */
  step(): void {
    if (!this.locked) this.reset();
  }

  reset(): void {
    this.triggered = this.locked = false;
    this._priority = IDLE;
  }
}
