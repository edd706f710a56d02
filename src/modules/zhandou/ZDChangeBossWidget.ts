/*
 * Shows a time for CLOUD_DREAM and the player's remaining tries, and opens the boss list or the
 * shop window. The tries are redrawn on YUNMENGMIJING_UPDATE, the time once a second; both are
 * also drawn on opening.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { CLOUD_DREAM } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import { YunMengMiJingModel } from "../yunmeng/YunMengMiJingModel";
import { openBossList } from "./bossList";
import { ZDChangeBossListWidgetUI } from "./ui/ZDChangeBossListWidgetUI";

const SECOND = 1000;
const [SOLD_HERE, MORE_TIMES] = [59, 70];

/** The clock of the cloud-dream realm, and how often the player may still win there; a tap lists its bosses. */
export class ZDChangeBossWidget extends ZDChangeBossListWidgetUI {
  protected override addListeners(): void {
    super.addListeners();
    const windows = WindowManager.instance;
    this.addAutoListener(GlobalData.dispatcher, "YUNMENGMIJING_UPDATE", this, this.showTimes);
    this.addAutoListener(this.addDrawNumIMG, "click", this, () => windows.open(SOLD_HERE, MORE_TIMES));
    this.addAutoListener(this.bossInfoNode, "click", this, openBossList);
    this.timerLoop(SECOND, this, this.showClock);
  }

  protected override removeListeners(): void {
    // The loop isn't an auto listener. It is cleared with the same owner and method it was started
    // with, or it would go on ticking.
    this.clearTimer(this, this.showClock);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.showTimes();
    // Drawn at once, so the time needn't wait a second for the first tick.
    this.showClock();
  }

  private showTimes(): void {
    const { remainTimes, totalCiShu } = YunMengMiJingModel.instance;
    this.drawNum.text = `${remainTimes}/${totalCiShu}`;
    // White while tries are left, red at 0.
    this.drawNum.color = remainTimes > 0 ? "#ffffff" : "#ff3e3e";
  }

  private showClock(): void {
    // Without a state for the realm the text stays as it was.
    const next = DungeonModel.instance.getCopySceneStateByType(CLOUD_DREAM)?.[3];
    if (next !== undefined) this.time.text = timeStampToHHMMSS(next);
  }
}
