import { GlobalData } from "../../base/GlobalData";
import type { BaseView } from "../core/BaseView";

const SECOND = 1000;

/** Ticks once a second until a moment on the server's clock. It never runs twice. */
export class Countdown {
  private end = 0;

  constructor(
    private readonly view: BaseView,
    private readonly show: (end: number) => void,
    private readonly reached: () => void,
  ) {}

  /** False when the moment has passed. */
  start(end: number): boolean {
    this.stop();
    this.end = end;
    if (end <= GlobalData.serverTime) return false;
    this.show(end);
    this.view.timerLoop(SECOND, this, this.tick);
    return true;
  }

  stop(): void {
    this.view.clearTimer(this, this.tick);
  }

  private tick(): void {
    if (this.end > GlobalData.serverTime) {
      this.show(this.end);
      return;
    }
    this.stop();
    this.reached();
  }
}
