import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";

const TOP = -90;

/** A disc that is a shade shrinking over a countdown, or a pie growing with a value. */
export class CDDown extends Sprite {
  private end = 0;
  private total = 0;
  private isCountdown = false;
  private grows = false;
  private told: ((rest: number) => void) | null = null;

  constructor(
    private readonly radius = 10,
    private readonly color = "#000000",
  ) {
    super();
    this.on("display", this, this.resume);
    this.on("undisplay", this, this.pause);
  }

  /** Counts down to a moment of the server's clock; the callback hears of the time left in every frame. */
  setEndtime(end: number, callback: ((rest: number) => void) | null = null): void {
    this.isCountdown = true;
    this.end = end;
    this.total = end - GlobalData.serverTime;
    this.told = callback;
    this.draw(1);
    timer.eachFrame(this, this.tick);
  }

  /** From now on the disc shows a value instead of a countdown. */
  setValue(current: number, max: number): void {
    this.grows = true;
    this.draw(current / max);
  }

  protected override onDestroy(): void {
    this.pause();
    super.onDestroy();
  }

  private resume(): void {
    if (this.isCountdown) timer.eachFrame(this, this.tick);
  }

  private pause(): void {
    timer.clear(this, this.tick);
  }

  private tick(): void {
    const rest = this.end - GlobalData.serverTime;
    this.told?.(rest);
    if (rest > 0) {
      this.draw((this.total - rest) / this.total);
      return;
    }
    this.graphics.clear();
    this.isCountdown = false;
    this.pause();
  }

  private draw(share: number): void {
    const { graphics, radius, color } = this;
    graphics.clear();
    if (share >= 1) {
      graphics.drawCircle(0, 0, radius, color);
      return;
    }
    const turned = TOP + Math.max(0, share * 360 - 1);
    if (this.grows) graphics.drawPie(0, 0, radius, TOP, turned, color);
    else graphics.drawPie(0, 0, radius, turned, TOP + 360, color);
  }
}
