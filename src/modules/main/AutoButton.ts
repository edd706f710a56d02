/*
 * Shows whether automatic challenging is on and asks for the switch when clicked. The click only
 * calls MissionCtrl; the look changes when MISSION_UPDATE_AUTO arrives or the button is opened,
 * and updateAuto then takes the state from MissionModel. While it is on, a frame timer runs the
 * dots of the label.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { AutoButtonUI } from "./ui/AutoButtonUI";

const AUTOMATIC_CHALLENGE = 18999;
const ROLLING = ["倒斗中", "倒斗中.", "倒斗中..", "倒斗中..."];
const STEP_FRAMES = 8;

/** Switches whether each gate is challenged as soon as it opens. */
export class AutoButton extends AutoButtonUI {
  private step = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MISSION_UPDATE_AUTO", this, this.updateAuto);
    this.addAutoListener(this, "click", this, () => MissionCtrl.instance.toggleAuto());
  }

  override onOpened(): void {
    super.onOpened();
    this.updateAuto();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    timer.clear(this, this.roll);
  }

  get isOffered(): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(AUTOMATIC_CHALLENGE);
  }

  private updateAuto(): void {
    const { auto } = MissionModel.instance;
    this.groundImg.skin = `zhujiemian/btn_zjm_kaiguan${auto ? 1 : 0}.png`;
    // Stopped in both cases: switching off ends the rolling, and a repeated update while on starts
    // it afresh from the first text.
    timer.clear(this, this.roll);
    this.step = 0;
    this.labelTxt.text = "自动倒斗";
    this.qlmjIcon.visible = !auto;
    if (!auto) {
      this.removeEffect("digging");
      return;
    }
    this.addEffect("digging", "digging", this).pos(6, 4).mouseEnabled = false;
    this.roll();
    timer.eachFrame(this, this.roll, [], STEP_FRAMES);
  }

  private roll(): void {
    // The remainder cycles through the four texts: steps 0 to 3 show none to three dots, and step
    // 4 begins again.
    this.labelTxt.text = ROLLING[this.step++ % ROLLING.length] ?? "";
  }
}
