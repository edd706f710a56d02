/*
 * Shows the number of the next gate, the progress through its waves, whether it is open and
 * whether challenges run by themselves. Mission and scene events lead to updateLv, updateWare or
 * updateAuto, which read MissionModel afresh, and updateLv ends in updateWare. A SideSlide moves
 * the panel in and out, and an endless tween pulses the picture of an open gate.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { BlendCfg } from "../config/BlendCfg";
import { offerOnField } from "../guide/offerOnField";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { actionPreviewModel } from "../preview/actionPreviewModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { setFlyTarget } from "./entries";
import { GuaJiearningsUpItem } from "./GuaJiearningsUpItem";
import { MainCtrl } from "./MainCtrl";
import { SideSlide } from "./SideSlide";
import { LeftBottomViewUI } from "./ui/LeftBottomViewUI";

const FIELD = 0;
const GATES_SHOW_FROM = 32002;
const AWAY = -320;
const BAR = 98;
/** Where the marks between waves stand, by the number of waves. */
const MARKS: Readonly<Record<number, readonly number[]>> = { 2: [46], 3: [28, 64] };
const PULSE_MS = 600;
/**
 * regGuideSpr and offerOnField both take this number, so they speak of the same button.
 */
const PANEL_BUTTON = 1;

/** The gate that comes next: how near it is, and the way into it. */
export class LeftBottomPanel extends LeftBottomViewUI {
  private waves: ProgressBarCtrl | null = null;
  private pulse: Tween | null = null;
  private readonly slide = new SideSlide(this, AWAY);

  protected override initialize(): void {
    super.initialize();
    this.left = 0;
    this.waves = ProgressBarCtrl.createProgressBar(this.proBar, BAR);
    this.regGuideSpr(PANEL_BUTTON, this.panelBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MISSION_UPDATE_LV", this, this.updateLv);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_WARE", this, this.updateWare);
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.enterScene);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_AUTO", this, this.updateAuto);
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"] as const) {
      this.addAutoListener(dispatcher, event, this, this.setActionPreviewPos);
    }
    this.addAutoListener(this.panelBtn, "click", this, () => MissionCtrl.instance.challengeOrTell());
    for (const button of [this.onAutoBtn, this.offAutoBtn]) {
      this.addAutoListener(button, "click", this, () => MissionCtrl.instance.toggleAuto());
    }
  }

  protected override setOpenParam(): void {
    // Opening again during the slide out brings the panel back instead of letting it close.
    this.slide.back();
  }

  override onOpened(): void {
    super.onOpened();
    this.updateLv();
    this.updateAuto();
    this.slide.in(() => GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI"));
  }

  override close(): void {
    this.stopPulse();
    // The real close is handed to the slide, so the panel stays on screen until it has left.
    this.slide.out(() => super.close());
    GlobalData.dispatcher.event("THE_CARNIVAL_UPDATE");
  }

  protected override onDestroy(): void {
    this.slide.stop();
    this.stopPulse();
    super.onDestroy();
  }

  private enterScene(): void {
    this.updateLv();
    offerOnField(PANEL_BUTTON, this.panelBtn);
    const preview = actionPreviewModel.instance;
    if (!preview._tianGuaIsUp || MainCtrl.instance.sceneType !== FIELD) return;
    // Cleared before the notice is shown, so one rise gives one notice. Away from the field the
    // method has already returned and the flag waits for the next entry to the field.
    preview._tianGuaIsUp = false;
    GuaJiearningsUpItem.showRise();
  }

  private updateLv(): void {
    const model = MissionModel.instance;
    const { gate, curLv } = model;
    const isKnown = curLv >= (BlendCfg.instance.getIntParam(GATES_SHOW_FROM)?.[0] ?? 0);
    // In gates and copies the way out stands here.
    this.missonBox.visible = isKnown && MainCtrl.instance.sceneType === FIELD;
    // With no further gate the level before curLv is named: at curLv 101 the text says 100.
    this.levelTxt.text = `第${gate ? curLv : curLv - 1}关`;
    // Auto challenge has nothing to go on with once there is no gate.
    if (!gate && model.auto) model.auto = false;
    this.updateWare();
  }

  private updateWare(): void {
    const { gate, curWare, isGateOpen } = MissionModel.instance;
    this.showOpen(isGateOpen);
    // showOpen has to run before this return, or a pulse could go on without a gate.
    if (!gate) return;
    this.waves?.setProgress(curWare, gate.waves);
    for (const [i, mark] of [this.splitImg1, this.splitImg2].entries()) {
      // Three waves put the marks at 28 and 64, two waves use only the first at 46, and other
      // numbers hide both.
      const x = MARKS[gate.waves]?.[i];
      mark.visible = x !== undefined;
      mark.x = x ?? 0;
    }
    MissionCtrl.instance.tryAuto();
  }

  /** An open gate shines. */
  private showOpen(isOpen: boolean): void {
    // This runs with each wave, and restarting the tween would make the pulse jump. Picture and
    // tween are both compared, because close stops the tween but leaves the picture visible.
    if (this.openImg.visible === isOpen && !!this.pulse === isOpen) return;
    this.openImg.visible = this.missionRP.visible = isOpen;
    this.stopPulse();
    if (!isOpen) return;
    // A stopped pulse may have left the alpha anywhere between 0.3 and 1.
    this.openImg.alpha = 1;
    this.pulse = new Tween(this.openImg).to({ alpha: 0.3 }, PULSE_MS).repeat(Number.POSITIVE_INFINITY).yoyo().start();
  }

  private updateAuto(): void {
    const { auto } = MissionModel.instance;
    this.onAutoBtn.visible = !auto;
    this.offAutoBtn.visible = auto;
  }

  private stopPulse(): void {
    this.pulse?.stop();
    this.pulse = null;
  }

  private setActionPreviewPos(): void {
    setFlyTarget(this.missonBox, [46, 107]);
  }
}
