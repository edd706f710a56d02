import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { alert } from "../common/alerts";
import { timeStampToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { leftTopState } from "../main/leftTopState";
import { MissionModel } from "../mission/MissionModel";
import { One_line_H, POS_No_btn } from "../targetBar/barPlace";
import { DungeonCtrl } from "./DungeonCtrl";
import { DungeonModel } from "./DungeonModel";
import { FightPanelUI } from "./ui/FightPanelUI";

const BELOW_HEAD = 190;
const BELOW_ALL = 310;
const TARGET_BAR = 45;
const SECOND = 1000;

/** The time that is left of a fight, and the way out of it. */
export class DungeonLBPanel extends FightPanelUI {
  protected override addListeners(): void {
    super.addListeners();
    this.onLeftTopBtnShow(leftTopState.isShowAll, leftTopState.lineNum);
    this.addAutoListener(GlobalData.dispatcher, "ACTION_LEFTTOP_SHOW_ALL_BTN", this, this.onLeftTopBtnShow);
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_FIGHT_END_UPDATE", this, this.showTime);
    this.addAutoListener(this.exitBtn, "click", this, this.askToLeave);
  }

  override onOpened(): void {
    super.onOpened();
    this.showTime();
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.showTime);
  }

  private onLeftTopBtnShow(isShowAll: boolean, rows: number): void {
    const bar = WindowManager.instance.isOpened(TARGET_BAR) ? POS_No_btn : 0;
    const offset = isShowAll || rows > 0 ? bar + BELOW_HEAD + rows * One_line_H : BELOW_ALL;
    this.top = DeviceInfoManager.getTopSafeValue() + offset;
  }

  private showTime(): void {
    const { fightEnd } = DungeonModel.instance;
    this.timeTxt.text = fightEnd > 0 ? timeStampToMMSS(fightEnd) : "已结束";
  }

  private askToLeave(): void {
    alert("温馨提示", "现在离开将放弃本次挑战，是否离开？", [() => this.exitCommitHandler()], []);
  }

  private exitCommitHandler(): void {
    MissionModel.instance.auto = false;
    void DungeonCtrl.instance.reqEnterScene();
  }
}
