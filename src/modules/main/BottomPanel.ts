import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { timestampToDateMillSec } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { PlayerModel } from "../player/PlayerModel";
import { BarButton } from "./BarButton";
import { type BarEntry, barEntries, TOMB } from "./barEntries";
import { isOffered, setFlyTarget } from "./entries";
import { MainCtrl } from "./MainCtrl";
import { BottomViewUI } from "./ui/BottomViewUI";

const WIDTH = 720;
const TOMB_PANEL = 1280;
const GATES_SHOW_FROM = 32002;
const QUIET_SCENE = 15;
const SECOND = 1000;

/** The bar of the main functions, with the task, the experience and the automatic challenge above it. */
export class BottomPanel extends BottomViewUI {
  private buttons: { readonly entry: BarEntry; readonly button: BarButton }[] = [];

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.enterScene);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.updateFuncBtns);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_LV", this, this.updateFuncBtns);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_WARE", this, this.checkAutoChallenge);
    for (const event of ["PLAYER_UPDATE_EXP", "PLAYER_UPDATE_LEVEL"]) {
      this.addAutoListener(dispatcher, event, this, this.updataExpBar);
    }
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"]) {
      this.addAutoListener(dispatcher, event, this, this.setPosActionPreview);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.expBar.start();
    this.enterScene();
    this.loopHandler();
    this.timerLoop(SECOND, this, this.loopHandler);
    this.checkAutoChallenge();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
    this.expBar.stop();
  }

  private enterScene(): void {
    this.updateFuncBtns();
    this.checkAutoChallenge();
  }

  private updataExpBar(): void {
    this.expBar.update();
  }

  private checkAutoChallenge(): void {
    MissionCtrl.instance.tryAuto();
  }

  private loopHandler(): void {
    this.timeTxt.text = `[${PlayerModel.instance.openDay}] ${timestampToDateMillSec(GlobalData.serverTime)}`;
  }

  // ---- the bar

  private updateFuncBtns(): void {
    this.btn_qlmjAuto.visible = MainCtrl.instance.sceneType !== QUIET_SCENE && this.btn_qlmjAuto.isOffered;
    const shown = barEntries.filter((entry) => entry === TOMB || isOffered(entry.funcId));
    const isSame = shown.length === this.buttons.length && shown.every((entry, i) => this.buttons[i]?.entry === entry);
    if (!isSame) this.build(shown);
    for (const { entry, button } of this.buttons) {
      button.show(entry.funcId, entry.icon, entry.label);
      // The others keep their places while it is gone.
      button.visible = entry !== TOMB || this.showsTomb;
    }
    this.setPosActionPreview();
  }

  private build(entries: readonly BarEntry[]): void {
    for (const { button } of this.buttons) button.destroy();
    const step = WIDTH / entries.length;
    this.buttons = entries.map((entry, i) => {
      const button = BarButton.create();
      button.show(entry.funcId, entry.icon, entry.label);
      button.isLit = entry === TOMB;
      button.x = step * (i + 0.5) - button.width / 2;
      button.on("click", this, this.tapped, [entry]);
      this.buttonBox.addChild(button);
      return { entry, button };
    });
  }

  private tapped(entry: BarEntry): void {
    if (entry === TOMB) this.qlmjHandler();
    else if (BottomTabConfig.instance.getTabInfoByEnterId(entry.funcId)) {
      BottomTabCtrl.instance.openTabByFunc(entry.funcId, true);
    } else WindowManager.instance.openByActionId(entry.funcId);
  }

  /** The tomb is there on the field, not in its gates. */
  private get showsTomb(): boolean {
    const from = BlendCfg.instance.getIntParam(GATES_SHOW_FROM)?.[0] ?? 0;
    const isField = MainCtrl.instance.sceneType === 0 && !SceneModel.instance.isInMission;
    return isField && MissionModel.instance.curLv >= from;
  }

  private qlmjHandler(): void {
    const windows = WindowManager.instance;
    if (!windows.getWindowConfigById(TOMB_PANEL)) windows.openByActionId(TOMB.funcId);
    else if (windows.isOpened(TOMB_PANEL)) windows.close(TOMB_PANEL);
    else windows.open(TOMB_PANEL);
  }

  private setPosActionPreview(): void {
    for (const { entry, button } of this.buttons) setFlyTarget(button, entry.flyFuncs);
    setFlyTarget(this.btn_qlmjAuto, [18999]);
  }
}
