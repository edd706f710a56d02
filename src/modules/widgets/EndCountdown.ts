import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import { COLOR_RED } from "../common/colours";
import { timeStampToHHMMSS } from "../common/timeFormats";

const SECOND = 1000;

/** The time left of an activity beside its label, which says that it is over once that has passed. */
export class EndCountdown {
  private end = 0;

  constructor(
    private readonly label: Text,
    private readonly time: Text,
  ) {
    time.on("undisplay", this, this.stop);
  }

  show(end: number): void {
    this.end = end;
    this.label.text = "活动倒计时:";
    this.label.color = "#ffffff";
    this.time.visible = true;
    timer.every(SECOND, this, this.tick);
    this.tick();
  }

  /** For what doesn't run, whatever the clock says. */
  showOver(words = "活动已结束", colour = COLOR_RED): void {
    this.stop();
    this.label.text = words;
    this.label.color = colour;
    this.time.visible = false;
  }

  private tick(): void {
    this.time.text = timeStampToHHMMSS(this.end);
    if (this.end < GlobalData.serverTime) this.showOver();
  }

  private stop(): void {
    timer.clear(this, this.tick);
  }
}
