/*
 * Shows the gate that comes next, the waves beaten towards it and its rewards. Setting the level,
 * the waves or automatic mode in MissionModel sends an event, and update then redraws from the
 * model; onOpened calls it once for the state that is already there. The buttons go through
 * MissionCtrl and change nothing here themselves: what they cause comes back through those events.
 */
import { GlobalData } from "../../base/GlobalData";
import { centerChainArr } from "../common/arrange";
import { SceneCopyLanyuanChuangguanCfg } from "../config/SceneCopyLanyuanChuangguanCfg";
import { BaseItem } from "../item/BaseItem";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { MissionCtrl } from "./MissionCtrl";
import { MissionModel } from "./MissionModel";
import { MissionDialogUI } from "./ui/MissionDialogUI";

const GAP = 14;

/** The next gate: what leads to it and what lies behind it. */
export class MissionDialog extends MissionDialogUI {
  private waves: ProgressBarCtrl | null = null;
  /**
   * The level whose rewards are in itemBox. It keeps update from rebuilding the cells at every
   * wave.
   */
  private shownGate = 0;

  protected override initialize(): void {
    super.initialize();
    this.waves = ProgressBarCtrl.createProgressBar(this.waveBar, this.waveBar.width);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["MISSION_UPDATE_LV", "MISSION_UPDATE_WARE", "MISSION_UPDATE_AUTO"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.update);
    }
    this.addAutoListener(this.goBtn, "click", this, () => MissionCtrl.instance.tryChallenge());
    this.addAutoListener(this.autoBtn, "click", this, () => MissionCtrl.instance.toggleAuto());
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    const { curLv, curWare, gate, auto, isGateOpen } = MissionModel.instance;
    // Behind the last gate the row of the one just passed is shown: with three gates, curLv is 4
    // and row 3 is taken.
    const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(gate ? curLv : curLv - 1);
    this.nameTxt.text = `第${row?.level ?? curLv}关 · ${row?.chapterName ?? ""}`;
    // Without a gate the bar is full, as 1 of 1.
    this.waves?.setProgress(gate ? curWare : 1, gate?.waves ?? 1);
    this.waveTxt.text = !gate ? "已挑战完所有关卡" : isGateOpen ? "墓门已开" : `击退怪物 ${curWare}/${gate.waves} 波`;
    this.autoBtn.label = auto ? "停止自动" : "自动挑战";
    // A closed gate leaves the button usable, since tryChallenge then says how many waves are
    // missing.
    this.goBtn.disabled = !gate;
    if (row && this.shownGate !== row.level) this.showRewards(row.level, row.rewards);
  }

  private showRewards(level: number, rewards: readonly (readonly [id: number, count: number])[]): void {
    this.shownGate = level;
    this.itemBox.destroyChildren();
    const cells = rewards.map(([id, count]) => {
      const cell = BaseItem.create();
      cell.data = [id, count, 0, null];
      this.itemBox.addChild(cell);
      return cell;
    });
    centerChainArr(this.itemBox.width, cells, GAP);
  }
}
