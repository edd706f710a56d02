/*
 * Shows the outcome of a fight with a list of its players, and can close itself after a countdown.
 * The timer and the button both end in close, and onClosed then stops the timer and runs the
 * caller's callback.
 */
import type { AlertParams } from "./openAlert";
import { CommonBattleRankAlertUI } from "./ui/CommonBattleRankAlertUI";

const SECOND = 1000;

/** How a fight has ended and who has done how much in it. */
export class CommonBattleRankAlert extends CommonBattleRankAlertUI {
  private closeCallBack: (() => void) | null = null;
  private rest = 0;

  protected override initialize(): void {
    super.initialize();
    this.btnSure.on("click", this, this.close);
  }

  protected override setOpenParam(param: AlertParams[900829] | null): void {
    if (!param) return;
    const { descTxt, rankArr, closeCallBack = null, closeSec = 0, titleImg } = param;
    this.closeCallBack = closeCallBack;
    this.rest = closeSec;
    this.txtDesc.text = descTxt;
    this.list.array = rankArr;
    if (titleImg) this.imgTitle.skin = titleImg;
    // Opening again while a countdown runs must not leave the old timer beside the new one.
    this.clearTimer(this, this.countDown);
    if (closeSec > 0) {
      this.showRest();
      // Without seconds to count no timer starts, and the dialog waits for the player.
      this.timerLoop(SECOND, this, this.countDown);
    } else this.btnSure.label = "确定";
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    this.clearTimer(this, this.countDown);
    const callBack = this.closeCallBack;
    // Emptied before the call, so the callback runs once, and one that opens this dialog anew does
    // not lose the callback it sets.
    this.closeCallBack = null;
    callBack?.();
  }

  private countDown(): void {
    if (this.rest <= 0) {
      this.close();
      return;
    }
    this.showRest();
    this.rest--;
  }

  private showRest(): void {
    this.btnSure.label = `确定（${this.rest}）`;
  }
}
