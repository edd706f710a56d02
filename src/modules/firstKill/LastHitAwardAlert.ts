/*
 * Shows the rewards of a last hit in a dialog that closes by itself. Opening fills the box and
 * starts a tick each second. The ticks count down on the button from 35 and close the dialog at 0,
 * unless the player does so earlier.
 */
import { showRewards } from "../lilian/showRewards";
import { LastHitAwardAlertUI } from "./ui/LastHitAwardAlertUI";

const [SECONDS, SECOND] = [35, 1000];

/** What the last blow at a boss has brought the player, whoever owned it. */
export class LastHitAwardAlert extends LastHitAwardAlertUI {
  private seconds = SECONDS;

  protected override initialize(): void {
    super.initialize();
    this.okBtn.on("click", this, this.close);
  }

  protected override setOpenParam(rewards: readonly (readonly [itemId: number, count: number])[]): void {
    showRewards(this.awardBox, rewards);
    // An earlier opening may have left the count lower.
    this.seconds = SECONDS;
    this.okBtn.label = `确定(${this.seconds})`;
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    // Without this the ticks would outlast the listeners.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  private tick(): void {
    this.seconds--;
    this.okBtn.label = `确定(${this.seconds})`;
    if (this.seconds <= 0) this.close();
  }
}
