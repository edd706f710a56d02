import { TeamCallNoticeUI } from "./ui/TeamCallNoticeUI";

const [NOTICES, SHOWN_MS] = [5, 3000];

/** Somebody calls the player: a line for a moment. */
export class TeamCallNotice extends TeamCallNoticeUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = NOTICES;
    this.mouseEnabled = false;
    this.closeByOthers = false;
    this.top = 330;
    Object.assign(this.html.style, { color: "#ffffff", fontSize: 24, align: "center" });
  }

  /** Another call in between is read as long as the first. */
  protected override setOpenParam(html: string | null): void {
    this.html.innerHTML = html ?? "";
    this.clearTimer(this, this.close);
    this.timerOnce(SHOWN_MS, this, this.close);
  }

  protected override onCloseed(): void {
    this.clearTimer(this, this.close);
    super.onCloseed();
  }
}
