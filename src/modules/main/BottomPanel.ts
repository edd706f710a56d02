/*
 * Lays out the buttons along the bottom of the main screen and turns taps into windows, tabs, the
 * menu or an event. Scene changes, newly opened functions and level updates lead to
 * updateFuncBtns, which asks middle what belongs in the centre, rebuilds the row if its entries
 * differ, then refreshes buttons and fly targets. The rebuild fills the buttons and signs that the
 * tap handlers use later. Clock and experience bar run from onOpened until removeListeners.
 */
import { GlobalData } from "../../base/GlobalData";
import { CollectModel } from "../../game/npc/CollectModel";
import { SceneModel } from "../../game/scene/SceneModel";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { timestampToDateMillSec } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { Joystick } from "../joystick/Joystick";
import { magicArtFacts } from "../magicArt/facts";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { PlayerModel } from "../player/PlayerModel";
import { vaultlogsFacts } from "../vaultlogs/facts";
import { BarButton } from "./BarButton";
import { GAME, MORE, ROLE, shownEntries, TOMB } from "./barEntries";
import { isOffered, setFlyTarget } from "./entries";
import { entryRule } from "./entryRules";
import { PETS } from "./LeftBottomModel";
import { MainCtrl } from "./MainCtrl";
import { TombSigns } from "./TombSigns";
import { BottomViewUI } from "./ui/BottomViewUI";

const WIDTH = 720;
const SECOND = 1000;
const TOMB_PANEL = 1280;
const ANECDOTES = 1281;
const TOMB_NEWS = 18200;
const SECRET_ARTS = 26;
const GATES_SHOW_FROM = 32002;

const [FIELD, GATE, NINE_FLOORS, QUIET_SCENE] = [0, 1, 14, 15];
const TOP_FLOOR = 9;

/** The bar of the main functions, with the task, the experience and the automatic challenge above it. */
export class BottomPanel extends BottomViewUI {
  private signs: TombSigns | null = null;
  /**
   * Left to right in the order of shownEntries; updateFuncBtns compares by position to decide on a
   * rebuild.
   */
  private buttons: { readonly funcId: number; readonly button: BarButton }[] = [];

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.enterScene);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.updateFuncBtns);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_LV", this, this.updateFuncBtns);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_WARE", this, this.checkAutoChallenge);
    this.addAutoListener(dispatcher, "ACTION_PREVIEW_ENTER", this, this.checkNewOpen);
    for (const event of ["PLAYER_UPDATE_EXP", "PLAYER_UPDATE_LEVEL"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updataExpBar);
    }
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"] as const) {
      this.addAutoListener(dispatcher, event, this, this.setPosActionPreview);
    }
    this.addAutoListener(this.nineCopyBox, "click", this, this.gather);
  }

  /**
   * The current scene is read here once, without waiting for the next SCENE_ENTER, and the clock
   * is written at once rather than after the first second.
   */
  override onOpened(): void {
    super.onOpened();
    this.expBar.start();
    this.enterScene();
    this.loopHandler();
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
    this.expBar.stop();
  }

  private enterScene(): void {
    const { sceneType } = MainCtrl.instance;
    Joystick.instance.onChangeScene();
    this.fieldBox.visible = sceneType === FIELD || sceneType === GATE;
    // Index 3 of the entered scene is compared with floor 9; without scene data it is undefined
    // and the box stays hidden.
    this.nineCopyBox.visible = sceneType === NINE_FLOORS && SceneModel.instance.enterScene?.[3] === TOP_FLOOR;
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

  /** On the top floor lies what all have climbed for. */
  private gather(): void {
    // Each row of npcs begins with the id that is collected; a map without a row gives an empty
    // list.
    const npcs = SceneCfg.instance.getCfgById(MainCtrl.instance.mapId)?.npcs ?? [];
    CollectModel.instance.collect(npcs.map(([id]) => id));
  }

  // ---- the bar

  private updateFuncBtns(): void {
    this.btn_qlmjAuto.visible = MainCtrl.instance.sceneType !== QUIET_SCENE && this.btn_qlmjAuto.isOffered;
    const middle = this.middle;
    // With no middle the row is laid out as for the tomb. Going from the field into a gate then
    // yields the same entries, and the tomb's button is hidden without a rebuild.
    const shown = shownEntries(middle ?? TOMB);
    // The lengths are compared first, since every alone would also pass if shown were just the
    // beginning of the present row.
    const isSame =
      shown.length === this.buttons.length && shown.every((funcId, i) => this.buttons[i]?.funcId === funcId);
    if (!isSame) this.build(shown);
    for (const { funcId, button } of this.buttons) {
      button.show(funcId);
      // The others keep their places while it is gone.
      if (funcId === TOMB) button.visible = middle !== null;
    }
    this.setPosActionPreview();
  }

  private build(entries: readonly number[]): void {
    for (const { button } of this.buttons) button.destroy();
    const step = WIDTH / entries.length;
    this.buttons = entries.map((funcId, i) => {
      const button = BarButton.create();
      button.show(funcId);
      if (funcId === TOMB) {
        button.isLit = true;
        this.signs = button.addChild(TombSigns.create());
      }
      // Centres the button in its slot. Five entries give a step of 144, so the centres lie at 72,
      // 216, 360 and so on, the third in the middle of the 720.
      button.x = step * (i + 0.5) - button.width / 2;
      button.on("click", this, this.tapped, [funcId, button]);
      this.buttonBox.addChild(button);
      return { funcId, button };
    });
  }

  /** The tomb is there on the field, not in its gates; before it has opened, a game keeps its place. */
  private get middle(): number | null {
    if (MainCtrl.instance.sceneType !== FIELD || SceneModel.instance.isInMission) return null;
    // A missing parameter counts as 0. If it is 10, level 9 still leads to the game, or to null if
    // that is closed or not offered, and level 10 to the tomb.
    const from = BlendCfg.instance.getIntParam(GATES_SHOW_FROM)?.[0] ?? 0;
    if (MissionModel.instance.curLv >= from) return TOMB;
    return FuncOpenModel.instance.getFuncIsOpen(GAME) && isOffered(GAME) ? GAME : null;
  }

  /**
   * Entries with behaviour of their own are picked out first, and the rest go through
   * openFunction. The button comes along because the pets' event carries it.
   */
  private tapped(funcId: number, button: BarButton): void {
    if (funcId === TOMB) this.qlmjHandler();
    else if (funcId === MORE) MainCtrl.instance.openMenu(true);
    else if (funcId === PETS) GlobalData.dispatcher.event("PET_BOTTOM_CLICK", [button]);
    else if (funcId === ROLE) this.xxHandler();
    else openFunction(funcId);
  }

  private xxHandler(): void {
    // The optional call does nothing while no show function is set; the role's own function is
    // opened either way.
    if (FuncOpenModel.instance.getFuncIsOpen(SECRET_ARTS)) magicArtFacts.show?.();
    openFunction(ROLE);
  }

  /**
   * The order of the branches is the priority: a new event, then a new anecdote if its window can
   * open, then the tomb's panel. With nothing new, one tap opens the panel and the next closes it.
   */
  private qlmjHandler(): void {
    if (this.signs) this.signs.imgNewYishi.visible = false;
    const windows = WindowManager.instance;
    const tellsNews = FuncOpenModel.instance.getFuncIsOpen(TOMB_NEWS);
    if (tellsNews && vaultlogsFacts.hasNewEvent()) windows.openByActionId(TOMB_NEWS);
    else if (tellsNews && vaultlogsFacts.hasNewAnecdote() && windows.canOpen(ANECDOTES))
      windows.open(ANECDOTES, { from: "mapalert", data: null });
    else if (!windows.canOpen(TOMB_PANEL)) windows.openByActionId(TOMB);
    else if (windows.isOpened(TOMB_PANEL)) windows.close(TOMB_PANEL);
    else windows.open(TOMB_PANEL);
  }

  /** What is new has flown to its button. */
  private checkNewOpen(newFuncId: number): void {
    this.buttons.find(({ funcId }) => entryRule(funcId).flyFuncs?.includes(newFuncId))?.button.greet();
  }

  /**
   * Has to follow a rebuild, since the targets are tied to the button objects, and a resize, since
   * their places may have changed.
   */
  private setPosActionPreview(): void {
    for (const { funcId, button } of this.buttons) setFlyTarget(button, entryRule(funcId).flyFuncs ?? []);
    setFlyTarget(this.btn_qlmjAuto, [18999]);
  }
}

/**
 * Functions that own a tab are opened inside the bottom tabs; those without one fall back to the
 * window of their action id.
 */
function openFunction(funcId: number): void {
  if (BottomTabConfig.instance.getTabInfoByEnterId(funcId)) BottomTabCtrl.instance.openTabByFunc(funcId, true);
  else WindowManager.instance.openByActionId(funcId);
}
