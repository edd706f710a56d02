/*
 * Shows the realm's clock and the player's remaining times while he is there, with buttons to get
 * more times and to see his rewards. Opening asks the server for fresh data but draws what the
 * models hold at once; later events redraw it. The clock also runs on a timer of its own, which
 * removeListeners stops.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { CLOUD_DREAM } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import { YunMengMiJingInformationViewUI } from "./ui/YunMengMiJingInformationViewUI";
import { YunMengMiJingCtrl } from "./YunMengMiJingCtrl";
import { YunMengMiJingModel } from "./YunMengMiJingModel";

const SECOND = 1000;
const [SOLD_HERE, MORE_TIMES] = [59, 70];
const REWARDS = 226;
const GAP = 2;

/** How long the realm stays open, and how often the player may still win something there. */
export class YunMengMiJingInformationPanel extends YunMengMiJingInformationViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const windows = WindowManager.instance;
    this.addAutoListener(dispatcher, "YUNMENGMIJING_UPDATE", this, this.showTimes);
    this.addAutoListener(dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, this.showClock);
    this.addAutoListener(this.addBtn, "click", this, () => windows.open(SOLD_HERE, MORE_TIMES));
    // Reads ItemDate at the click, so the dialog gets the latest stored list, not the one from
    // when the panel opened.
    this.addAutoListener(this.getBtn, "click", this, () => windows.open(REWARDS, YunMengMiJingModel.instance.ItemDate));
  }

  override onOpened(): void {
    super.onOpened();
    YunMengMiJingCtrl.instance.GetCloudland();
    this.showTimes();
    this.timerLoop(SECOND, this, this.showClock);
    this.showClock();
    this.Text1.text = YunMengMiJingModel.instance._nameYunMeng;
  }

  /**
   * The clock's timer is not an auto listener, so it is cleared by hand.
   */
  protected override removeListeners(): void {
    this.clearTimer(this, this.showClock);
    super.removeListeners();
  }

  private showClock(): void {
    const end = DungeonModel.instance.getCopySceneStateByType(CLOUD_DREAM)?.[3];
    // With no known end the text stays as it was.
    if (end !== undefined) this.timeText.text = timeStampToHHMMSS(end);
  }

  private showTimes(): void {
    const { remainTimes, totalCiShu } = YunMengMiJingModel.instance;
    const { img1, drawNum, addBtn } = this;
    drawNum.text = `${remainTimes}/${totalCiShu}`;
    drawNum.color = remainTimes === 0 ? "#ff3e3e" : "#55ff28";
    // Centres icon, number and button as one row. With a number 41 wide in the panel of 155, the
    // icon goes to (155 - 32 - 41 - 32) / 2 = 25, the number to 57 and the button to 100. The text
    // has to be set first, because the sum uses its new width.
    img1.x = (this.width - img1.width - drawNum.width - addBtn.width) / 2;
    drawNum.x = img1.x + img1.width;
    addBtn.x = drawNum.x + drawNum.width + GAP;
  }
}
