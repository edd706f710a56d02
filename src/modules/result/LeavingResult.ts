/*
 * Counts down in whole seconds while a result is open and leaves the copy at zero, or earlier by
 * the button. Subclasses may change the length, the way it is shown and the leaving itself.
 */
import type { Button } from "../../engine/ui/Button";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { ResultDialog } from "./ResultDialog";
import { resultMs } from "./resultMs";

const SECOND = 1000;

/** A result with one way on: its button, or the end of its time, leaves the copy. */
export class LeavingResult extends ResultDialog {
  okBtn: Button | null = null;
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    this.okBtn?.on("click", this, this.leave);
  }

  override onOpened(): void {
    super.onOpened();
    this.seconds = Math.round(this.countdown() / SECOND);
    this.count();
    // `count` has already run once: 3000 ms shows 3 now, then 2, 1 and 0, and leaves with the 0. A
    // time of 0 leaves at once and makes the seconds negative, so no timer starts on a closed
    // dialog.
    if (this.seconds >= 0) this.timerLoop(SECOND, this, this.count);
  }

  override onClosed(type?: string): void {
    // Otherwise a dialog closed early would still leave the copy later.
    this.clearTimer(this, this.count);
    super.onClosed(type);
  }

  protected countdown(): number {
    return resultMs(SceneUtil.currScene);
  }

  protected showSeconds(seconds: number): void {
    if (this.okBtn) this.okBtn.label = `确定(${seconds})`;
  }

  protected leave(): void {
    this.close();
    void DungeonCtrl.instance.reqEnterScene();
  }

  private count(): void {
    this.showSeconds(this.seconds);
    if (this.seconds-- <= 0) this.leave();
  }
}
