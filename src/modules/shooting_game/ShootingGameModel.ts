/*
 * Keeps the state of one level: its id, the score, the player's place, and whether it is open and
 * started. openGame first asks for the scene and, once called with byServer, sets everything up;
 * initScene makes the gun and starts play at once or after a dialogue; startGame hands the level
 * to ShootingGameScene. replay goes back to initScene, while exitGame and clear undo what openGame
 * has changed.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { GameCenter } from "../../game/GameCenter";
import { cellOf } from "../../game/map/cells";
import { MapUtils } from "../../game/map/MapUtils";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { ModulesUtil } from "../common/ModulesUtil";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { SceneCfg } from "../config/SceneCfg";
import { ShootingGameCfg } from "../config/ShootingGameCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { LayerManager } from "../layer/LayerManager";
import { bareScreen } from "../miniGame/bareScreen";
import { SHOOTING } from "../miniGame/games";
import { whenDrawn } from "../miniGame/whenDrawn";
import { ShootingGameScene } from "./ShootingGameScene";

const [PANEL, LEVELS, STORY] = [1001, 1005, 415];

/** A level on the river, from the way there to the way back. */
export class ShootingGameModel {
  static readonly START_EVT_TIME = 0;
  static readonly START_EVT_DIALOGUE = 1;

  static get instance(): ShootingGameModel {
    return ModulesUtil.getInstance(ShootingGameModel);
  }

  private level = 0;
  private isOpen = false;
  private isStarted = false;
  private startDialogue = 0;
  private score = 0;
  /**
   * Set by setPlayerToBornPos. The scene places units by it and tells from it when they have
   * passed the gun.
   */
  private readonly center = { x: 0, y: 0 };

  getLvCfg(): RowOf<"shooting_level"> | null {
    return ShootingGameCfg.instance.getLvCfg(this.level);
  }

  getLvRewards(): RowOf<"mini_game_lv">["rewards"] {
    return MiniGameCfg.instance.getRewardsShow(SHOOTING, this.level) ?? [];
  }

  buffOf(id: number): RowOf<"shooting_buff"> | null {
    return ShootingGameCfg.instance.getBuffCfg(id);
  }

  getScore(): number {
    return this.score;
  }

  /** Never below nothing. */
  addScore(points: number): void {
    // Taking 50 from a score of 30 leaves 0, and the next gain counts from there.
    this.score = Math.max(0, this.score + points);
  }

  getCenterX(): number {
    return this.center.x;
  }

  getCenterY(): number {
    return this.center.y;
  }

  get levelId(): number {
    return this.level;
  }

  /** First the player is brought to the river; there the server's word opens the game. */
  openGame(id: number, byServer = false): void {
    // An unknown id changes nothing and asks the server for nothing.
    const row = ShootingGameCfg.instance.getLvCfg(id);
    if (!row) return;
    if (!byServer) {
      void DungeonCtrl.instance.reqEnterScene(row.mapId, 1, [SHOOTING, id]);
      return;
    }
    WindowManager.instance.closeAllDialog();
    WindowManager.instance.close(LEVELS);
    // Must be set before setPlayerToBornPos, which finds the map through it.
    this.level = id;
    this.isOpen = true;
    this.isStarted = false;
    this.score = 0;
    RoleComponent.canExeAI = false;
    this.setPlayerToBornPos();
    WindowManager.instance.open(PANEL);
    this.setListeners(true);
    this.showNews(false);
    bareScreen(true);
  }

  /** What is announced meanwhile would lie over the river. */
  private showNews(value: boolean): void {
    LayerManager.instance.noticeLayer.visible = value;
    GameCenter.instance.world.publish("setFightTipsLayerVisible", value);
  }

  setPlayerToBornPos(): void {
    const row = this.getLvCfg();
    const starts = SceneCfg.instance.getCfgById(row?.mapId ?? 0)?.starts ?? [];
    // One of the map's starts at random; floor keeps the index below the length, and a map without
    // starts hands cellOf an empty list.
    const cell = cellOf(starts[Math.floor(Math.random() * starts.length)] ?? []);
    MapUtils.getRealPosition(cell.x, cell.y, this.center);
    const role = GameCenter.instance.getMyRole();
    const mover = role?.getComponent(LocomotorComponent);
    // Off while the player is on the river; clear turns it on again.
    mover?.setNeedSync(false);
    mover?.setCoordinate(cell.x, cell.y);
    // The view stands still, or the gun would seem to.
    GameCenter.instance.world.publish("follow", mover ?? null);
    // The view follows the player just long enough to reach his new place, then is let go on the
    // next turn of the timer.
    timer.after(0, this, () => GameCenter.instance.world.publish("follow", null));
  }

  setListeners(value: boolean): void {
    if (value) GlobalData.dispatcher.on("dialoge_complete", this, this.dialogueOver);
    else GlobalData.dispatcher.off("dialoge_complete", this, this.dialogueOver);
  }

  initScene(): void {
    const row = this.getLvCfg();
    if (!row) return;
    ShootingGameScene.getInstance().initRole();
    // A level with an empty start entry begins by time, which means at once.
    const [kind = ShootingGameModel.START_EVT_TIME, dialogue = 0] = row.start;
    if (kind === ShootingGameModel.START_EVT_TIME) {
      this.startGame();
      return;
    }
    if (row.dialogues.length === 0) {
      console.error("shootingGame dialogueInfo 未配置");
      return;
    }
    // The dialogue whose end starts play. The delays below open dialogues and don't start anything
    // themselves.
    this.startDialogue = dialogue;
    for (const [delay = 0, id = 0] of row.dialogues) {
      if (delay > 0 && id > 0) timer.after(delay, this, () => WindowManager.instance.open(STORY, id));
      else console.error("shootingGame time  dialogueId 配置错误");
    }
  }

  private dialogueOver(id: number): void {
    // Other dialogues may end meanwhile; while 0 is stored none is awaited, and none starts the
    // game.
    if (this.startDialogue > 0 && id === this.startDialogue) this.startGame();
  }

  private startGame(): void {
    const row = this.getLvCfg();
    const detail = ShootingGameCfg.instance.getLvDetailCfg(this.level);
    // A second start of the same level is turned away, and a missing row leaves isStarted unset.
    if (this.isStarted || !row || !detail) return;
    this.isStarted = true;
    this.startDialogue = 0;
    const scene = ShootingGameScene.getInstance();
    scene.panel?.prepare(row.duration);
    // setLvInfo starts the level's clock, so it is handed over as the last step, to run once
    // pictures and gun are there; loading then costs no playing time.
    whenDrawn(
      this,
      scene.picturesOf(detail),
      () => scene.hasGun,
      () => scene.setLvInfo(row, detail),
    );
  }

  /** The same level once more. */
  replay(): void {
    // Has to come before initScene, since it throws away the gun that initScene makes anew.
    // isStarted must fall back to false as well, or startGame would turn back.
    ShootingGameScene.getInstance().dispose();
    this.isStarted = false;
    this.score = 0;
    this.initScene();
  }

  exitGame(): void {
    if (!this.isOpen) return;
    // Cleared before the way back is asked for, so the clear that comes with leaving the scene
    // finds the level closed and returns.
    this.clear();
    void DungeonCtrl.instance.reqEnterScene(0);
  }

  /** Also when the player comes away in another way. */
  clear(): void {
    if (!this.isOpen) return;
    this.isOpen = this.isStarted = false;
    this.startDialogue = 0;
    // Drops dialogues that still wait for their delay, which would otherwise open after the player
    // has left.
    timer.clearOwner(this);
    this.setListeners(false);
    RoleComponent.letAct();
    WindowManager.instance.close(PANEL);
    ShootingGameScene.getInstance().dispose();
    GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.setNeedSync(true);
    this.showNews(true);
    bareScreen(false);
  }
}
