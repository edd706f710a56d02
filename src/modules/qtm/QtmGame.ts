/*
 * Runs the window of one level from opening to closing. Opening enters the scene and keeps the
 * curtain up until the map and the figures are there; then show fades it out and may start the
 * hints. Presses and drags go to the world as messages for the camera, while a click without a
 * drag looks for a unit under the finger and sends QTM_SCENE_TOUCH_MONSTER. Closing gives back the
 * switches and the camera that opening had taken.
 */
import { AnimationLoader } from "../../base/animation/AnimationLoader";
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { timer } from "../../engine/time/Timer";
import { Tween } from "../../engine/time/Tween";
import { switches } from "../../game/ai/switches";
import { MASTER, MONSTER, NPC } from "../../game/entity/Role";
import { roleAt } from "../../game/scene/GroundTaps";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { BRONZE_GATE } from "../miniGame/games";
import { MiniGameCtrl } from "../miniGame/MiniGameCtrl";
import { hasFigures, whenDrawn } from "../miniGame/whenDrawn";
import { QtmCameraComponent } from "./QtmCameraComponent";
import { QtmGameCenter } from "./QtmGameCenter";
import { QtmLocomotorComponent } from "./QtmLocomotorComponent";
import { QtmSceneCtrl } from "./QtmSceneCtrl";
import { QtmViewUI } from "./ui/QtmViewUI";

const FIRST = 1;
/** Nothing of the main screen shows before the map does. */
const GROUND = "#0a181b";
/**
 * In stage units from where the finger went down; less than this is still a tap.
 */
const LEAST_DRAG = 4;
const HINT_MS = 5000;
const ASK_MS = 500;
const FADE_MS = 300;
/** A plate stands over the head and belongs to it. */
const PLATE = 50;

/** A level behind the bronze gate. The player taps whom the hero fights next, and may drag the view. */
export class QtmGame extends QtmViewUI {
  /**
   * Both come from setOpenParam and have to be there before onOpened reads them.
   */
  private level = 0;
  private hasReward = false;
  private readonly press = { x: 0, y: 0 };
  private isTouching = false;
  private isDragged = false;
  private curtain: Tween<{ alpha: number }> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.showMask = false;
    // On tall screens the level reaches beyond the window.
    this.hitArea = { contains: () => true };
    this.mouseEnabled = true;
    this.backBtn.on("click", this, () => this.close());
  }

  protected override addListeners(): void {
    super.addListeners();
    // The same event sends the hero off, so a view that is still gliding stops for it.
    this.addAutoListener(GlobalData.dispatcher, "QTM_SCENE_TOUCH_MONSTER", this, this.stopView);
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.resized);
    // The first level may be played before the world is there.
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, this.coverWorld);
    this.on("mousedown", this, this.pressed);
    this.on("mousemove", this, this.moved);
    this.on("mouseup", this, this.released);
    this.on("click", this, this.tapped);
  }

  protected override removeListeners(): void {
    this.off("mousedown", this, this.pressed);
    this.off("mousemove", this, this.moved);
    this.off("mouseup", this, this.released);
    this.off("click", this, this.tapped);
    super.removeListeners();
  }

  protected override setOpenParam([level, hasReward]: readonly [level: number, hasReward: boolean]): void {
    this.level = level;
    this.hasReward = hasReward;
  }

  override onOpened(): void {
    super.onOpened();
    // Hidden solely for the first level when it has a reward. Level 1 without one shows it, and so
    // does level 2. show() reads this again to decide about the hints.
    this.gamePopup.visible = this.level !== FIRST || !this.hasReward;
    switches.execute = false;
    this.coverWorld();
    // The returned level, not the one that was asked for, picks the name and the boss below.
    const level = QtmSceneCtrl.instance.enterSceneID(this.level, this.hasReward, this.mapLayer);
    const name = MiniGameCfg.instance.getCfgByGameId(BRONZE_GATE, level)?.name ?? "";
    const cfg = QtmSceneCfg.instance;
    // All is about his number, and he often stands out of view.
    const boss = cfg.getMonster(cfg.getBossByLevelId(level))?.fight ?? 0;
    this.levelTxt.text = `第${level}关 · ${name} · 首领${boss}`;
    // Sizes the ground and the world after the scene has been entered, without waiting for the
    // next RESIZE_UI.
    this.resized();
    this.curtainImg.alpha = 1;
    this.curtainImg.visible = true;
    // Hidden until show; tapped reads this too, so nobody can be chosen behind the curtain.
    this.mapLayer.visible = false;
    const isReady = (): boolean => QtmSceneCtrl.instance.hasMap && hasFigures(QtmGameCenter.instance);
    // Numbers without figures tell nothing, and a blow that nobody sees is none.
    whenDrawn(QtmSceneCtrl.instance, QtmSceneCtrl.instance.firstPictures, isReady, () => this.show());
  }

  /**
   * Stops the hints and the fade before the scene goes, since both work on its parts. The children
   * of the layer are destroyed after the scene has been left.
   */
  override onClosed(type?: string): void {
    this.clearTimer(this, this.hint);
    this.curtain?.stop();
    switches.execute = true;
    GlobalData.dispatcher.event("CAMERA_ACTIVE", true);
    QtmSceneCtrl.instance.exitScene();
    this.mapLayer.destroyChildren();
    super.onClosed(type);
    // Registered on the controller instead of this window, which is closed by then.
    timer.after(ASK_MS, MiniGameCtrl.instance, MiniGameCtrl.instance.gameLevelInfoReq);
  }

  private coverWorld(): void {
    GlobalData.dispatcher.event("CAMERA_ACTIVE", false);
  }

  /**
   * The layer and the ground are shifted back by the window's own position, so that they start at
   * the corner of the view. With the window at x 40 they lie at -40.
   */
  private resized(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    this.mapLayer.pos(-this.x, -this.y);
    this.graphics.clear();
    this.graphics.drawRect(-this.x, -this.y, viewWidth, viewHeight, GROUND);
    QtmGameCenter.instance.world.publish("stageResize", viewWidth, viewHeight);
  }

  private show(): void {
    // Asked for now because the curtain waits for the first pictures alone.
    for (const atlas of QtmSceneCtrl.instance.laterPictures) AnimationLoader.loadAtlas(atlas, null, true);
    this.mapLayer.visible = true;
    // Kept in a field so that onClosed can stop a fade that has not ended.
    this.curtain = new Tween(this.curtainImg as { alpha: number });
    this.curtain
      .to({ alpha: 0 }, FADE_MS)
      .onComplete(() => {
        this.curtainImg.visible = false;
      })
      .start();
    // The hints belong to the opening without the popup: one at once, then one every five seconds.
    if (this.gamePopup.visible) return;
    this.hint();
    this.timerLoop(HINT_MS, this, this.hint);
  }

  /**
   * A round that falls into a walk is skipped; the loop goes on.
   */
  private hint(): void {
    if (!this.isHeroWalking) QtmSceneCtrl.instance.hint();
  }

  // ---- the view

  private get isHeroWalking(): boolean {
    // Without a hero this counts as walking, so hints and drags wait until he is there.
    return QtmGameCenter.instance.getMyRole()?.getComponent(QtmLocomotorComponent)?.running ?? true;
  }

  private pressed({ stageX, stageY }: PointerInfo): void {
    // Cleared ahead of the check for walking. Otherwise a tap during a walk would still count as
    // the drag before it, and tapped would drop it.
    this.isDragged = false;
    if (this.isHeroWalking) return;
    this.press.x = stageX;
    this.press.y = stageY;
    this.isTouching = true;
    QtmGameCenter.instance.world.publish("startDrag");
  }

  private moved({ stageX, stageY }: PointerInfo): void {
    if (!this.isTouching || this.isHeroWalking) return;
    // Measured from the press, not from the last move, because the camera adds it to the place it
    // noted at startDrag.
    const offset = { x: stageX - this.press.x, y: stageY - this.press.y };
    // An offset of (2, 3) is about 3.6 long and stays a tap; (3, 3) is about 4.2 and starts a
    // drag. Once started, a drag also follows back through the small offsets.
    if (!this.isDragged && Math.hypot(offset.x, offset.y) < LEAST_DRAG) return;
    this.isDragged = true;
    GlobalData.dispatcher.event("CAMERA_MOVE", true);
    QtmGameCenter.instance.world.publish("moveDrag", offset);
  }

  /**
   * Leaves isDragged as it is, because the click that follows the release still asks for it.
   */
  private released(): void {
    this.isTouching = false;
  }

  /**
   * Without a place the camera just ends its glide and stays where it is.
   */
  private stopView(): void {
    QtmGameCenter.instance.world.publish("move");
  }

  /** Whoever drags the view taps nobody. */
  private tapped({ target, stageX, stageY }: PointerInfo): void {
    if (this.isDragged || !this.mapLayer.visible || target === this.backBtn) return;
    const center = QtmGameCenter.instance;
    const point = center.world.getComponent(QtmCameraComponent)?.toWorld(stageX, stageY);
    if (!point || center.getMyRole()?.type !== MASTER) return;
    // Monsters are tried first, so where a monster and something that counts overlap under the
    // finger, the monster is taken. The first hit ends the search, and a tap on empty ground does
    // nothing.
    for (const type of [MONSTER, NPC]) {
      const unit = roleAt(point, type, () => true, center, PLATE);
      if (!unit) continue;
      GlobalData.dispatcher.event("QTM_SCENE_TOUCH_MONSTER", [type, unit.id]);
      return;
    }
  }
}
