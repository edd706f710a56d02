/*
 * Shows the time left of the activity that this panel belongs to. The end is found by way of the
 * panel's function and is looked up again each second, so a changed end is followed while the
 * panel stands open.
 */
import { WindowConfig } from "../core/WindowConfig";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ActivityCizhouModel } from "./ActivityCizhouModel";
import { ActivityCizhouDropViewUI } from "./ui/ActivityCizhouDropViewUI";

const SECOND = 1000;

/** Says what bosses leave besides while the festival lasts. The words are those of its edition. */
export class ActivityCizhouDropPanel extends ActivityCizhouDropViewUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.labDesc.style, { fontSize: 24, color: "#fbe6b4", align: "center", leading: 16, wordWrap: true });
  }

  override onOpened(): void {
    super.onOpened();
    // Paints once at the opening, so the label needn't wait a second for the first turn of the
    // timer.
    this.showEnd();
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    // Stops the loop that onOpened began; without this it would go on for a panel that no longer
    // listens.
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  private showEnd(): void {
    const funcId = WindowConfig.instance.getFuncIDByPanelId(this.panelId);
    ActivityCizhouModel.instance.updateCdTxt(this.labTime, ActivityOpenModel.instance.getEndTime(funcId));
  }
}
