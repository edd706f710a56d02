/*
 * Shows the time left until DungeonModel.fightEnd and closes itself once that has passed. A timer
 * and the combat event both lead to showTime, so a changed end is seen without waiting for the
 * next tick. The place on the screen is handled apart from the time: the buttons at the top left
 * and the boss ranking both move the panel, and the latest event decides.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { msToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { leftTopState } from "../main/leftTopState";
import { One_line_H, POS_No_btn } from "../targetBar/barPlace";
import { DungeonModel } from "./DungeonModel";
import { EndTimePanelUI } from "./ui/EndTimePanelUI";

const TARGET_BAR = 45;
const BELOW_HEAD = 190;
const ALONE = 310;
const BELOW_RANKING = 420;
const SECOND = 1000;

/** Counts down in large figures until the fight is over. */
export class EndTimePanel extends EndTimePanelUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_BROADCAST_BEGIN_COMBAT", this, this.showTime);
    this.addAutoListener(dispatcher, "ACTION_LEFTTOP_SHOW_ALL_BTN", this, this.onLeftTopBtnShow);
    this.addAutoListener(dispatcher, "SCENE_BOSS_RANK_OPEN", this, () => this.standAt(BELOW_RANKING));
    this.addAutoListener(dispatcher, "SCENE_BOSS_RANK_CLOSE", this, () => this.standAt(ALONE));
  }

  override onOpened(): void {
    super.onOpened();
    // The present state is taken over here, so the panel stands right before the first event about
    // the buttons arrives.
    this.onLeftTopBtnShow(leftTopState.isShowAll, leftTopState.lineNum);
    this.showTime();
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.showTime);
  }

  private standAt(offset: number): void {
    this.top = DeviceInfoManager.getTopSafeValue() + offset;
  }

  private onLeftTopBtnShow(isShowAll: boolean, rows: number): void {
    const bar = WindowManager.instance.isOpened(TARGET_BAR) ? POS_No_btn : 0;
    // Two rows with the target bar closed give 0 + 190 + 2 * One_line_H. With no rows and not all
    // buttons shown, the bar is ignored and the offset is 310.
    this.standAt(isShowAll || rows > 0 ? bar + BELOW_HEAD + rows * One_line_H : ALONE);
  }

  private showTime(): void {
    // Exactly 0 is still shown; anything below closes the panel. endCombat sets the end to 0 and
    // sends the combat event, which therefore closes it at once.
    const left = DungeonModel.instance.fightEnd - GlobalData.serverTime;
    if (left >= 0) this.timeTxt.text = msToMMSS(left);
    else this.close();
  }
}
