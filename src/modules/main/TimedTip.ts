import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";

const SECOND = 1000;

/** Shows something for a moment again and again, each time when its interval has passed and it still has sense. */
export class TimedTip {
  private lastTime = 0;

  constructor(
    private readonly box: Sprite,
    private readonly shownMs: number,
    private readonly intervalMs: number,
    private readonly mayShow: () => boolean,
  ) {
    box.visible = false;
  }

  start(): void {
    timer.clear(this, this.tick);
    this.box.visible = false;
    if (this.intervalMs <= 0) return;
    timer.every(SECOND, this, this.tick);
    this.tick();
  }

  /** Shows it at once, if it may. */
  startNow(): void {
    this.lastTime = GlobalData.serverTime - this.intervalMs;
    this.start();
  }

  stop(): void {
    timer.clear(this, this.tick);
    this.box.visible = false;
  }

  private tick(): void {
    const passed = GlobalData.serverTime - this.lastTime;
    if (this.box.visible) this.box.visible = passed < this.shownMs;
    else if (passed >= this.intervalMs && this.mayShow()) {
      this.lastTime = GlobalData.serverTime;
      this.box.visible = true;
    }
  }
}
