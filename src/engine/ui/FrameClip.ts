/*
 * Plays a list of pictures on a timer. Whether it was told to play, whether it is on the stage and
 * whether it has pictures all meet in one method that starts or clears the timer, so whatever
 * changes one of these calls it again. Each tick moves the index on, and setting the index draws
 * the picture.
 */
import { PictureView } from "../display/PictureView";
import type { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";
import { Component } from "./Component";

/** Shows pictures one after the other. Raises "complete" at the end of every pass. */
export class FrameClip extends Component {
  /** Starts again after the last picture. */
  loop = true;
  private pictures: readonly (Texture | null)[] = [];
  private at = 0;
  private ms = 100;
  private running = false;

  constructor() {
    super();
    // Leaving the stage clears the timer but not `running`, so the clip goes on from the same
    // picture when it returns.
    this.on("display", this, this.schedule);
    this.on("undisplay", this, this.schedule);
  }

  get frames(): readonly (Texture | null)[] {
    return this.pictures;
  }

  set frames(value: readonly (Texture | null)[]) {
    this.pictures = value;
    // Keeps the place where it can: from picture 7, a list of 3 leads to 2, an empty one to 0.
    this.index = Math.min(this.at, Math.max(0, value.length - 1));
    // NaN means no size was set, so the size follows the picture.
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this._resized();
    this.schedule();
  }

  get index(): number {
    return this.at;
  }

  set index(value: number) {
    this.at = value;
    const picture = this.pictures[value] ?? null;
    (this._view as PictureView).show(picture, 0, 0, picture?.sourceWidth ?? 0, picture?.sourceHeight ?? 0);
  }

  /** Milliseconds that each picture stands. */
  get interval(): number {
    return this.ms;
  }

  set interval(value: number) {
    this.ms = value;
    this.schedule();
  }

  get isPlaying(): boolean {
    return this.running;
  }

  /** Plays from a picture on, or goes on from where it stands. */
  play(from = this.at): void {
    this.running = true;
    this.index = from;
    this.schedule();
  }

  stop(): void {
    this.running = false;
    this.schedule();
  }

  protected override measureWidth(): number {
    return this.pictures[this.at]?.sourceWidth ?? 0;
  }

  protected override measureHeight(): number {
    return this.pictures[this.at]?.sourceHeight ?? 0;
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  /** Runs only while there is something to see. */
  private schedule(): void {
    if (this.running && this.displayedInStage && this.pictures.length > 0) {
      timer.every(this.ms, this, this.advance, [], { catchUp: true });
    } else {
      timer.clear(this, this.advance);
    }
  }

  private advance(): void {
    // The last picture also stands its full time: of 3 pictures, the third tick after the first
    // one ends the pass.
    if (this.at + 1 < this.pictures.length) {
      this.index = this.at + 1;
      return;
    }
    if (this.loop) this.index = 0;
    else this.stop();
    // Comes last, so a listener that calls `play` isn't stopped again afterwards.
    this.event("complete");
  }
}
