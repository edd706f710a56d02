/*
 * Runs the same dial as the full dialog, but with one tick a second. At the end it closes itself
 * and asks for the free revival.
 */
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { ReviveDial } from "./ReviveDial";
import { ReviveTimeWidgetUI } from "./ui/ReviveTimeWidgetUI";

const TICK_MS = 1000;

/** The folded revive dialog: its countdown at the edge of the screen. */
export class ReviveTimeWidget extends ReviveTimeWidgetUI {
  override layer = 1;
  override closeByOthers = false;
  override needOpenOrCloseAnim = false;
  private readonly dial = new ReviveDial(this, [632, 146], TICK_MS, () => {
    this.close();
    SceneCtrl.instance.reqRevive();
  });

  protected override setOpenParam(reviveTime: number): void {
    this.dial.start(reviveTime);
  }

  protected override removeListeners(): void {
    // A dial left running would still ask for a revival after the widget has gone.
    this.dial.stop();
    super.removeListeners();
  }
}
