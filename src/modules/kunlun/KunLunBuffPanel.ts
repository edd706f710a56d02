/*
 * Keeps the countdowns of the party and the bath and the sign of double rewards current in a panel
 * at the right edge. Opening it and three server events lead to refresh, which starts a loop of
 * one second and draws once right away. It stores no times itself: the shared showTimes reads them
 * from the models.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { showTimes } from "./countdowns";
import { KunLunCtrl } from "./KunLunCtrl";
import { KunLunBuffViewUI } from "./ui/KunLunBuffViewUI";

const OVER_THE_WORLD = 3;
const BOTTOM = 572;
const SECOND = 1000;
const ABOUT_BUFF = 238;

/** How long the party and the player's bath go on, and whether he gets twice as much now. */
export class KunLunBuffPanel extends KunLunBuffViewUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.right = 0;
    this.bottom = BOTTOM;
    this.getBtn.on("click", this, () => KunLunCtrl.instance.GetInCopyAward());
    // The 0 stands for no text of its own, so KunLunTipAlert falls back to its explanation of the
    // double rewards.
    this.buffImg.on("click", this, () => WindowManager.instance.openDialog(ABOUT_BUFF, 0));
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["KUNLUN_UPDATE", "KUNLUN_STATE_UPDATE", "DUNGEON_SCENE_STATE_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showTimes);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  private refresh(): void {
    this.timerLoop(SECOND, this, this.showTimes);
    this.showTimes();
  }

  private showTimes(): void {
    // No labels are passed, because the captions are separate texts in the layout.
    showTimes([this.timeText1, this.timeText2], [this.buffImg, this.timeText]);
  }
}
