/*
 * Moves a box upward by two cells in two tweens, then puts everything back and starts over, so
 * that two heads look like an endless strip. Setting matched does not stop a move under way; the
 * flag is read when a round of 600 ms begins. After coming to rest it needs init to roll again.
 */
import type { Sprite } from "../../../engine/display/Sprite";
import { Tween } from "../../../engine/time/Tween";

const CELL = 93;
const STEP_MS = 300;
const [ICON_TOP, ICON_BELOW] = [6, 189];

/** Two heads roll through one window until an opponent is found; the first one is his. */
export class TargetHeadForMatch {
  private isMatched = false;
  private steps = 0;
  private rolling: Tween<Sprite> | null = null;

  constructor(
    private readonly headBg1: Sprite,
    private readonly headIcon1: Sprite,
    /** Also holds "headBg2" and "headIcon2". */
    private readonly box: Sprite,
  ) {}

  init(): void {
    this.unit();
    this.isMatched = false;
    this.steps = 0;
    this.step();
  }

  set matched(value: boolean) {
    this.isMatched = value;
  }

  unit(): void {
    this.rolling?.stop();
    this.rolling = null;
  }

  private step(): void {
    this.headBg1.y = 0;
    this.headIcon1.y = ICON_TOP;
    this.box.y = 0;
    if (this.isMatched) this.steps++;
    this.showSecond(this.steps !== 1);
    if (this.steps === 1) return;
    this.roll(-CELL, () => {
      // The first head has left the window by now, so it goes below the second and can roll in
      // next.
      this.headBg1.y = CELL * 2;
      this.headIcon1.y = ICON_BELOW;
      this.roll(-CELL * 2, () => this.step());
    });
  }

  private showSecond(isShown: boolean): void {
    for (const name of ["headBg2", "headIcon2"]) {
      const part = this.box.getChildByName(name) as Sprite | null;
      if (part) part.visible = isShown;
    }
  }

  private roll(y: number, then: () => void): void {
    this.rolling = new Tween(this.box).to({ y }, STEP_MS).onComplete(then).start();
  }
}
