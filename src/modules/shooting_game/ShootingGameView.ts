/*
 * Shows the river game's clock, score, tips and boss signs, and turns presses into steering. A
 * press or drag goes through steer() to the scene as a fraction of the lane, while pausing sets a
 * flag on that same scene. Opening clears the boss signs and lifts the pause before the model
 * builds the scene. Messages and boss signs are put up by public methods and taken down again by
 * timers.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { PlatParams } from "../../base/platform/PlatParams";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { GameCenter } from "../../game/GameCenter";
import { CameraComponent } from "../../game/world/CameraComponent";
import { msToMMSS } from "../common/timeFormats";
import { ShootingGameModel } from "./ShootingGameModel";
import { ShootingGameScene } from "./ShootingGameScene";
import { ShottingGameViewUI } from "./ui/ShottingGameViewUI";

const [LANE, TIP_MS, BOSS_MS, BEAM_MS, STEP, ZOOM] = [720, 1200, 2200, 600, 40, 0.1];

/** The river's screen: the gun goes where the finger is. */
export class ShootingGameView extends ShottingGameViewUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.top = 0;
    this.mouseEnabled = true;
    // Every point counts as inside, so a press on an empty part of the window still reaches
    // steer().
    this.hitArea = { contains: () => true };
    this.btnClose.on("click", this, () => ShootingGameModel.instance.exitGame());
    this.btnPause.on("click", this, () => this.setPause(true));
    this.btnStart.on("click", this, () => this.setPause(false));
    const looks = [
      [this.btnMapUp, 0, STEP, 0],
      [this.btnMapDown, 0, -STEP, 0],
      [this.btnMaoRight, STEP, 0, 0],
      [this.btnMapLeft, -STEP, 0, 0],
      [this.btnMapScaleUp, 0, 0, ZOOM],
      [this.btnMapScaleDown, 0, 0, -ZOOM],
    ] as const;
    // For whoever builds the levels.
    for (const [button, x, y, zoom] of looks) {
      // Both conditions must hold: the GM flag, and a `levels` key in the page's query, whose
      // value doesn't matter. Where there is no `location`, the search is undefined and the
      // buttons stay hidden.
      button.visible = PlatParams.showGM && new URLSearchParams(globalThis.location?.search).has("levels");
      button.on("click", this, () => this.look(x, y, zoom));
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.on("mousedown", this, this.steer);
    this.on("mousemove", this, this.steer);
  }

  protected override removeListeners(): void {
    this.off("mousedown", this, this.steer);
    this.off("mousemove", this, this.steer);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.bossTxt.visible = this.beamImg.visible = false;
    this.setPause(false);
    // What comes down the river is drawn with this window's pictures.
    ShootingGameModel.instance.initScene();
  }

  /** Until all pictures are here. */
  prepare(duration: number): void {
    this.showState(duration, 0);
    // A hideTip still pending from an earlier tell() would otherwise blank the loading text set
    // below.
    this.clearTimer(this, this.hideTip);
    this.tipTxt.text = "备炮中…";
    this.tipTxt.color = "#ffffff";
  }

  showState(left: number, score: number): void {
    this.timeTxt.text = msToMMSS(left);
    this.scoreTxt.text = `得分 ${score}`;
  }

  /** Says for a moment what has just happened. */
  tell(text: string, isGood: boolean): void {
    this.tipTxt.text = text;
    this.tipTxt.color = isGood ? "#7dff6a" : "#ff6a4a";
    this.timerOnce(TIP_MS, this, this.hideTip);
  }

  setBossWarniningVisible(value: boolean): void {
    this.bossTxt.visible = value;
    if (value) this.timerOnce(BOSS_MS, this, this.hideBoss);
  }

  /** The boss's blow, over so many pixels of the river. */
  showBeam(x: number, width: number): void {
    const camera = GameCenter.instance.world.getComponent(CameraComponent);
    // The camera gives a place on the UI, and taking off this window's own x makes it local to the
    // window. Without a camera component the world x is used as it is.
    this.beamImg.x = (camera?.getUIPos({ x, y: 0 }).x ?? x) - this.x;
    this.beamImg.width = width;
    this.beamImg.visible = true;
    this.timerOnce(BEAM_MS, this, this.hideBeam);
  }

  private hideTip(): void {
    this.tipTxt.text = "";
  }

  private hideBoss(): void {
    this.bossTxt.visible = false;
  }

  private hideBeam(): void {
    this.beamImg.visible = false;
  }

  private steer({ stageX }: PointerInfo): void {
    // With a view 1000 wide the lane is 720 and the margin 140, so a finger at 500 gives (500 -
    // 140) / 720 = 0.5. A view 640 wide has no margin and the lane shrinks to 640. Fingers beside
    // the lane give values below 0 or above 1, since nothing is clamped here.
    const lane = Math.min(CommonConfig.viewWidth, LANE);
    ShootingGameScene.getInstance().steer((stageX - (CommonConfig.viewWidth - lane) / 2) / lane);
  }

  private setPause(value: boolean): void {
    ShootingGameScene.getInstance().pause = value;
    this.btnPause.visible = !value;
    this.btnStart.visible = value;
  }

  private look(x: number, y: number, zoom: number): void {
    const view = GameCenter.instance.world.getComponent(CameraComponent)?.view;
    if (!view) return;
    view.updateOffset(view.offsetX + x, view.offsetY + y);
    // Zoom has a floor of 1, so zooming out from 1 changes nothing.
    view.zoom = Math.max(1, view.zoom + zoom);
    view.force = true;
  }
}
