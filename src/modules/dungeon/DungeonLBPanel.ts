import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { alert } from "../common/alerts";
import { timeStampToMMSS } from "../common/timeFormats";
import { MissionModel } from "../mission/MissionModel";
import { DungeonCtrl } from "./DungeonCtrl";
import { DungeonModel } from "./DungeonModel";
import { FightPanelUI } from "./ui/FightPanelUI";

const BELOW_HEAD = 138;
const SECOND = 1000;

/** The time that is left of a fight, and the way out of it. */
export class DungeonLBPanel extends FightPanelUI {
  protected override initialize(): void {
    super.initialize();
    this.top = DeviceInfoManager.getTopSafeValue() + BELOW_HEAD;
  }

  protected override addListeners(): void {
    super.addListeners();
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
