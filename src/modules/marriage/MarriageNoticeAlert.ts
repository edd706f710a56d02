/*
 * Announces new couples one at a time. Opening takes the first couple off the model's queue, shows
 * both heads and names for 3 seconds and closes; closing opens the window again while couples are
 * left. If the queue is empty on opening, it closes at once and the chain ends there.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { MarriageModel } from "./MarriageModel";
import { MarriageNoticeAlertUI } from "./ui/MarriageNoticeAlertUI";

const NOTICE = 2500;
const SHOWN_MS = 3000;

const openNext = (): void => WindowManager.instance.open(NOTICE);

/** Two players have become a couple. */
export class MarriageNoticeAlert extends MarriageNoticeAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.zOrder = 2;
    this.isModal = false;
    Object.assign(this.htmlName.style, { fontSize: 18, color: "#382b25", align: "center", lineHeight: 24 });
    for (const head of [this.head1, this.head2]) head.showVip(false);
  }

  override onOpened(): void {
    super.onOpened();
    const couple = MarriageModel.instance.taskOutMarriageNotice();
    if (!couple) {
      this.close();
      return;
    }
    for (const [i, head] of [this.head1, this.head2].entries()) {
      const row = couple[i];
      head.setHeadIcon(row?.[23] ?? 0, row?.[1] ?? 1);
      head.setHeadBg(row?.[24] ?? 0);
    }
    // The names go into innerHTML, so each is escaped; otherwise a name holding an angle bracket
    // would be read as markup.
    this.htmlName.innerHTML = couple.map((row) => escapeHtml(row[5])).join("<br>");
    this.addEffect("joy", "marriageNoticeEffect", this.effectBox, true, false, true).scale(2, 2);
    this.timerOnce(SHOWN_MS, this, this.end);
  }

  private end(): void {
    this.close();
  }

  /** The next couple waits until this notice is really gone. */
  override onClosed(type?: string): void {
    // If the notice is closed before its 3 seconds are over, a timer left running could close the
    // next one early.
    this.clearTimer(this, this.end);
    super.onClosed(type);
    if (MarriageModel.instance.marriageNoticeList.length > 0) {
      timer.callLater(MarriageModel.instance, openNext);
    }
  }
}
