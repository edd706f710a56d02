/*
 * Shows the countdown in the top row and, when it ends, closes the dialogs and asks for the free
 * revival.
 */
import { SceneCtrl } from "../../../game/scene/SceneCtrl";
import { WindowManager } from "../../core/WindowManager";
import { type ReviveComp, TOP } from "../ReviveComp";
import { ReviveDial } from "../ReviveDial";
import { ReviveCompTimeUI } from "../ui/ReviveCompTimeUI";

/**
 * Short enough for the ring to shrink smoothly.
 */
const TICK_MS = 30;

export class ReviveCompTime extends ReviveCompTimeUI implements ReviveComp<number> {
  private readonly dial = new ReviveDial(this, [362, 146], TICK_MS, () => {
    WindowManager.instance.closeAllDialog();
    SceneCtrl.instance.reqRevive();
  });

  getLayer(): number {
    return TOP;
  }

  setData(reviveTime: number): void {
    this.dial.start(reviveTime);
  }

  protected override onDestroy(): void {
    // Folding the dialog destroys this part; its dial must not run on beside the widget's.
    this.dial.stop();
    super.onDestroy();
  }
}
