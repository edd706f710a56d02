import type { Sprite } from "../display/Sprite";

/** What a handler of a pointer event is given. */
export class PointerInfo {
  /** The node whose handler runs now. */
  currentTarget: Sprite;
  private stopped = false;

  constructor(
    readonly type: string,
    /** The topmost node under the pointer. */
    readonly target: Sprite,
    /** In stage coordinates. */
    readonly stageX: number,
    readonly stageY: number,
    /** Tells several fingers apart. */
    readonly touchId: number,
    /** When it happened, on the clock of the timer; several may reach one frame. */
    readonly time: number,
    /** Turns of the wheel, in pixels. */
    readonly delta = 0,
  ) {
    this.currentTarget = target;
  }

  get isStopped(): boolean {
    return this.stopped;
  }

  /** Keeps the event from the nodes above. */
  stopPropagation(): void {
    this.stopped = true;
  }
}
