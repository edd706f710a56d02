import { timer } from "../../engine/time/Timer";
import { Animation } from "./Animation";
import { getResDir, isFlipDir, SOUTH } from "./directions";

/** Frames that have not come by then never will: whoever waits for the end must hear of it. */
const PATIENCE_MS = 10_000;

let lastGuid = 0;

/** A short animation in the world or on a window. */
export class Effect2D extends Animation {
  readonly guid = ++lastGuid;
  dir = SOUTH;
  private _delay = 0;

  static getInstance(): Effect2D {
    const effect = new Effect2D();
    effect.autoPlay = true;
    timer.after(PATIENCE_MS, effect, effect.giveUp);
    return effect;
  }

  /** Milliseconds before the first frame. */
  set delay(value: number) {
    this._delay = value;
  }

  set rotate(degrees: number) {
    this.rotation = degrees + this.atlasTurn;
  }

  /** Loads the frames of a folder for the present direction. */
  setFolderURL(url: string): void {
    if (isFlipDir(this.dir)) this.scaleX = -Math.abs(this.scaleX);
    this.loadAtlas(`${url}${getResDir(this.dir)}.atlas`);
  }

  protected override framesArrived(): void {
    if (this._delay > 0) timer.after(this._delay, this, super.framesArrived);
    else super.framesArrived();
  }

  private giveUp(): void {
    if (this.count === 0) this.event("complete");
  }
}
