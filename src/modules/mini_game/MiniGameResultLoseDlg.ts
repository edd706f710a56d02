/*
 * Shows a lost mini-game until the button or a countdown closes it. setOpenParam keeps what the
 * game hands over, and onOpened reads it, so the parameters have to come first. Closing gives
 * control back through whenClosed and, after a first level reported as passed, asks the server for
 * the passed levels anew.
 */
import { MiniGameCtrl } from "../miniGame/MiniGameCtrl";
import { MiniGameResultLoseDlgUI } from "./ui/MiniGameResultDlgsUI";

const [STAY_MS, SECOND, FIRST] = [5000, 1000, 1];

export type Defeat = readonly [game: number, level: number, hasReward: boolean, whenClosed?: () => void];

/** A game of the client is lost. Whoever loses the very first level goes on all the same. */
export class MiniGameResultLoseDlg extends MiniGameResultLoseDlgUI {
  private game = 0;
  private level = 0;
  private hasReward = false;
  private whenClosed: (() => void) | null = null;
  private isFirstPlay = false;
  private remaining = STAY_MS;

  protected override initialize(): void {
    super.initialize();
    this.lookDefeated();
    this.txtTitle.text = "失败";
    this.againBtn.visible = false;
    this.quitBtn.x = (this.width - this.quitBtn.width) / 2;
    this.quitBtn.on("click", this, this.quit);
    this.againBtn.on("click", this, this.close);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.loopHandler);
    super.removeListeners();
  }

  protected override setOpenParam([game, level, hasReward, whenClosed]: Defeat): void {
    this.game = game;
    this.level = level;
    this.hasReward = hasReward;
    this.whenClosed = whenClosed ?? null;
  }

  override onOpened(): void {
    super.onOpened();
    // Level 1 counts as passed despite the defeat while its reward is still due; level 2, or level
    // 1 without a reward, reports nothing.
    this.isFirstPlay = this.hasReward && this.level === FIRST;
    if (this.isFirstPlay) MiniGameCtrl.instance.gamePassLevelReq(this.game, this.level);
    this.remaining = STAY_MS;
    this.quitTxt.text = "退出";
    this.hintTxt.text = `第${this.level}关 挑战失败`;
    this.enter([this.hintBox]);
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    const { whenClosed } = this;
    // Cleared before the call, so that a callback which opens this dialog again doesn't lose the
    // new one it hands over.
    this.whenClosed = null;
    whenClosed?.();
    if (this.isFirstPlay) MiniGameCtrl.instance.gameLevelInfoReq();
  }

  protected quit(): void {
    this.close();
  }

  private loopHandler(): void {
    // From 5000 the ticks show 5, 4, 3, 2 and 1; the sixth finds 0 and closes.
    if (this.remaining <= 0) {
      this.clearTimer(this, this.loopHandler);
      this.quit();
      return;
    }
    this.quitTxt.text = `退出(${this.remaining / SECOND})`;
    this.remaining -= SECOND;
  }
}
