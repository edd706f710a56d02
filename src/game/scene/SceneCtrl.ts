import { AssetPoolBase } from "../../base/assets/AssetPoolBase";
import { RecoverQueue } from "../../base/assets/RecoverQueue";
import { ResourcePool } from "../../base/assets/ResourcePool";
import { HttpFileSystem } from "../../base/background/HttpFileSystem";
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { MaterialInitializer } from "../../base/materials/MaterialInitializer";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { pageGlobals, showProgress, tellHost } from "../../base/platform/pageGlobals";
import { Log } from "../../base/report/Log";
import { loader } from "../../engine/loader/LoaderManager";
import { Platform } from "../../engine/platform/Platform";
import { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { bossDungeonFacts } from "../../modules/bossDungeon/facts";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { ModulesUtil } from "../../modules/common/ModulesUtil";
import { ResMapCfg } from "../../modules/config/ResMapCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { WindowManager } from "../../modules/core/WindowManager";
import { Launcher } from "../../modules/login/Launcher";
import { clientReady, mapLoaded } from "../../modules/login/messages";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { SoundCtrl } from "../../modules/sound/SoundCtrl";
import { Channel } from "../../net/Channel";
import { TraceUtils } from "../../utils/TraceUtils";
import { targetChoosers } from "../ai/targetChoosers";
import type { Entity } from "../entity/Entity";
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { GameCenter, GUIDE_BOSS } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { IDLE } from "../roles/status";
import { createWorld } from "../world/createWorld";
import { ClientUnitModel } from "./ClientUnitModel";
import * as messages from "./messages";
import { type GameLevel, Prologue } from "./Prologue";
import { SceneModel } from "./SceneModel";
import { SceneRoleModel } from "./SceneRoleModel";
import { SceneUnits } from "./SceneUnits";
import { SceneUtil } from "./SceneUtil";
import { SwitchSceneCtrl } from "./SwitchSceneCtrl";
import { ZombieUnits } from "./ZombieUnits";

const FIELD = 0;
const GATE = 1;
const NINE_FLOORS = 14;
const NOTICE = 12;
/** Where the role goes for the boss that the player chose last. */
const BOSS_SCENES = [12, 44, 31, 48];
const BOSS_COMES = 74;
/** A window that has no business in a gate. */
const FIELD_ONLY = 1280;
const MONSTERS = 1;
const CLOSE_LOADING_MS = 2000;
/** Where new players of the zombie game begin. */
const FIRST_GAME_MAP = 2361;
const FIRST_GAME_MS = 100;
const FIRST_ATLASES = ["common", "common_sg", "bottom_tab", "font", "zhujiemian"].map(
  (name) => `res/atlas/${name}.atlas`,
);

/** What other features do around a scene; each adds itself. */
export interface SceneGuest {
  /** The server has let the player in; the map isn't there yet. */
  entering?(record: messages.EnterScene): void;
  /** The player only comes through on his way to another map, which is asked for now: this one needn't be loaded. */
  passesThrough?(mapId: number): boolean;
  /** The scene is loaded; its screens are built now. */
  enterScene?(mapId: number): void;
  leaveScene?(mapId: number): void;
  /** The player has crossed into another map of the same group. */
  crossed?(mapId: number): void;
  /** Somebody in view has died; his role is still there. */
  died?(record: messages.Dead): void;
  /** The own role has killed a monster of this kind, or finished gathering from such an NPC. */
  finished?(occ: number): void;
  /** The player whom the own role was after has left the view. */
  targetLeft?(): void;
  /** Things have dropped to the ground. */
  dropped?(items: readonly (readonly [id: number, count: number])[]): void;
}

/** Brings the player from scene to scene, as the server says. */
export class SceneCtrl extends BaseCtrl {
  static readonly guests: SceneGuest[] = [];

  static get instance(): SceneCtrl {
    return BaseCtrl.single(SceneCtrl);
  }

  leaveMapId = 0;
  isMapResComplete = false;
  isCommonScene = false;
  _sceneType = FIELD;
  private _first = true;
  private _tuple: messages.EnterScene | null = null;
  private _isFirstLoginComplete = false;
  private _isReconnect = false;
  private isPassing = false;
  private _world: Entity | null = null;
  readonly units = new SceneUnits();
  readonly zombies = new ZombieUnits();
  private readonly prologue = new Prologue();
  /** From the making of the role straight into a game: no doors until it is left. */
  private _isCreateRoleAndEnterMiniGame = false;

  override setup(): void {
    Channel.instance
      .subscribe(messages.leaveScene, this, this.leaveScene)
      .subscribe(messages.enterScene, this, this.enterScene)
      .subscribe(messages.mapChanged, this, this.updateChangeMap);
    this.units.subscribe();
    Launcher.instance.onNewConnection = () => {
      this._isReconnect = true;
    };
    GlobalData.dispatcher.on("LOGIN_SUCCESS", this, this.loggedIn);
    GlobalData.dispatcher.on("ENTER_ROLE", this, this.roleEntered);
    this._first = true;
    this.leaveMapId = 0;
    this._isCreateRoleAndEnterMiniGame = false;
  }

  override dispose(): void {
    this._world?.off("loadMapComplete", this, this.onLoadComplete);
  }

  /** A new player plays before he sees the world: who is there doesn't matter yet. */
  get playsFirst(): boolean {
    return this.prologue.game !== null;
  }

  get isFirst(): boolean {
    return this._first;
  }

  // ---- entering

  enterScene(record: messages.EnterScene): void {
    const [mapId] = record;
    SceneUtil.lastSceneId = SceneUtil.currSceneId;
    SceneModel.instance.setEnterSceneInfo(record);
    this._tuple = record;
    TraceUtils.log("enterScene", record);
    GlobalData.dispatcher.event("GANE_ENTER_SCENE_RES");
    const group = SceneCfg.instance.belongGroup(mapId);
    if (!this._first && group > 0 && group === MapUtils.currentGroupID) {
      this.enterGame(false);
      GlobalData.dispatcher.event("MOVE_MAP_REPLY");
      return;
    }
    showProgress(2, 4, 0, "正在进入场景......");
    if (!this._first) {
      this.enterGame();
      return;
    }
    this.prologue.choose();
    GameCenter.isInScene = true;
    this._first = false;
    PlatParams.recordStep(10250);
    this.loadFirst();
  }

  private enterGame(withProgress = true): void {
    if (!this._tuple) return;
    this.isMapResComplete = false;
    Log.cacheLaunchLog("enterGame");
    this._tuple = SceneModel.instance.updateMapIdIfMiniGame(this._tuple);
    GameCenter.instance.enterScene();
    for (const guest of SceneCtrl.guests) guest.entering?.(this._tuple);
    GameCenter.instance.damage.reset();
    const [mapId] = this._tuple;
    this._sceneType = SceneCfg.instance.getSceneType(mapId);
    this.isCommonScene = this._sceneType === FIELD;
    if (this.prologue.game) {
      this.enterFirstGame(this.prologue.game);
      return;
    }
    this.isPassing = SceneCtrl.guests.some((guest) => guest.passesThrough?.(mapId));
    if (!this.isPassing) this.loadMap(mapId, withProgress);
  }

  /** Where the player only wanted to come through he stays, when the way on is closed. */
  stay(): void {
    if (this.isPassing && this._tuple) this.loadMap(this._tuple[0], true);
    this.isPassing = false;
  }

  private loadMap(mapId: number, withProgress: boolean): void {
    if (withProgress) showProgress(3, 4, 0, "正在进入游戏......");
    this._world?.off("loadMapComplete", this, this.onLoadComplete);
    this._world?.once("loadMapComplete", this, this.onLoadComplete);
    this._world?.publish("enterScene", mapId);
    WindowManager.instance.close(NOTICE);
  }

  /** The player has never seen the world: it needn't be loaded before his first game is over. */
  private enterFirstGame(game: GameLevel): void {
    this._isCreateRoleAndEnterMiniGame = true;
    Channel.instance.publish(mapLoaded);
    Channel.instance.publish(clientReady);
    timer.after(FIRST_GAME_MS, Channel.instance, () =>
      Channel.instance.publish(messages.goTo, [FIRST_GAME_MAP, 1, game, [0, 0]]),
    );
  }

  /** The shaders and the pictures that every scene needs. */
  private loadFirst(): void {
    let left = 2;
    const done = (what: string): void => {
      Log.cacheLaunchLog(`enterScene ${what} done `);
      showProgress(2, 4, (2 - left) / 2, "正在进入场景......");
      if (--left === 0) this.onReadyComplete();
    };
    MaterialInitializer.setup(() => done("MaterialInitializer"));
    loader.load(FIRST_ATLASES.filter(HttpFileSystem.hasVersion), () => done("atlas"));
  }

  private onReadyComplete(): void {
    if (!Launcher.instance.preloadOver) {
      GlobalData.dispatcher.once("PRE_LOAD_OVER", this, this.onReadyComplete);
      return;
    }
    createWorld();
    if (DeviceInfoManager.isTTIOS) {
      Text.isReplaceCurrencyTT = true;
      Image.getResMap = ResMapCfg.getCfg;
    }
    this.onPreloadComplete();
  }

  private onPreloadComplete(): void {
    PlatParams.recordStep(10270);
    this._world = GameCenter.instance.world;
    GlobalData.dispatcher.on("RESIZE_UI", this, this.resized);
    this.resized();
    this.enterGame();
  }

  private onLoadComplete(): void {
    if (!this._tuple) return;
    if (this._isFirstLoginComplete) this.showQQShenhe();
    if (!Channel.instance.isConnect) {
      console.error("onLoadComplete channel not connect");
      GameCenter.reLoginReset();
      return;
    }
    const [mapId] = this._tuple;
    GameCenter.isLoadScene = true;
    const group = SceneCfg.instance.belongGroup(MapUtils.currentID);
    Channel.instance.publish(mapLoaded);
    if (this._isFirstLoginComplete || this._isReconnect) this.firstLoadComplete();
    else if (group === 0 && this.leaveMapId !== mapId) SwitchSceneCtrl.instance.tweenCloudLeave();
    const leftGroup = SceneCfg.instance.belongGroup(this.leaveMapId);
    const isCrossing = this.leaveMapId !== 0 && leftGroup === group && group !== 0;
    for (const guest of SceneCtrl.guests) {
      if (isCrossing) guest.crossed?.(mapId);
      else guest.enterScene?.(mapId);
    }
    if (!isCrossing && BOSS_SCENES.includes(this._sceneType)) attackLastBoss();
    SceneRoleModel.instance.enterScene();
    SoundCtrl.instance.playSceneBg(mapId);
    HttpFileSystem.useWxDownload = false;
    this.isMapResComplete = true;
    ClientUnitModel.instance.createClientUnit();
    RoleComponent.letAct();
    GlobalData.dispatcher.event("SCENE_ENTER", mapId);
  }

  /** The first map of a login, or of a connection that has come back. */
  private firstLoadComplete(): void {
    tellHost("firstEnterGameScene");
    PlatParams.playerEnter();
    PlatParams.recordStep(10280);
    SwitchSceneCtrl.instance.prepare();
    Channel.instance.publish(clientReady);
    GlobalData.dispatcher.event("PLAYER_CLIENT_READY");
    if (this._isReconnect) {
      ModulesUtil.reqestInit();
      TraceUtils.init();
      TraceUtils.log("onLoadComplete closeLoading");
      timer.after(CLOSE_LOADING_MS, this, this.onDelayEnterGame);
    }
    if (this._isFirstLoginComplete) this.onDelayEnterGame();
    this._isFirstLoginComplete = this._isReconnect = false;
  }

  /** Who judges the game for this host wants to read that it is fiction. */
  showQQShenhe(): void {
    if (!Platform.isQQ || !DeviceInfoManager.isSn_shenhe()) return;
    void import("./reviewNotice").then(({ showReviewNotice }) => showReviewNotice());
  }

  /** Play begins: the loading screen goes. */
  private onDelayEnterGame(): void {
    timer.clear(this, this.onDelayEnterGame);
    pageGlobals.initgame?.closeLoading();
    document.documentElement.dataset.inGame = "";
  }

  /** Asks for a new life: 1 pays for it on the spot. */
  reqRevive(kind = 0): void {
    Channel.instance.publish(messages.revive, [kind]);
  }

  // ---- leaving

  leaveScene([left, , next]: messages.LeaveScene): void {
    SoundCtrl.instance.stopAll();
    if (this._first) return;
    this.leaveMapId = left;
    const group = SceneCfg.instance.belongGroup(left);
    if (group > 0) ClientUnitModel.instance.removeNpcUnit(SceneCfg.instance.getGroupMapByID(left)?.npc ?? []);
    if (group > 0 && SceneCfg.instance.belongGroup(next) === group) return;
    this.clearScene();
    if (left !== next) freeMemory();
    // The door behind the player is closed already.
    if (this.isPassing) {
      this.isPassing = false;
      return;
    }
    const hasDoors = left === next ? this._sceneType === NINE_FLOORS : !this._isCreateRoleAndEnterMiniGame;
    if (hasDoors) SwitchSceneCtrl.instance.tweenCloudEnter();
    GlobalData.dispatcher.event("SCENE_LEAVE", left);
    if (left === FIRST_GAME_MAP) this._isCreateRoleAndEnterMiniGame = false;
    this.prologue.game = null;
  }

  /** Nothing of the scene stays. */
  private clearScene(): void {
    this._world?.publish("leaveScene");
    GameCenter.instance.leaveScene();
    SceneRoleModel.instance.leaveScene();
    for (const guest of SceneCtrl.guests) guest.leaveScene?.(this.leaveMapId);
    PlayerModel.instance.hunt(MONSTERS);
  }

  /** Into a gate and back: the map stays, the screens change. */
  private updateChangeMap([mapId]: readonly [mapId: number]): void {
    if (!this._tuple) return;
    GameCenter.instance.damage.reset();
    const from = SceneCfg.instance.getSceneType(this._tuple[0]);
    const to = SceneCfg.instance.getSceneType(mapId);
    if (from === FIELD && (to === GATE || to === FIELD)) {
      SceneModel.instance.isInMission = to === GATE;
      for (const guest of SceneCtrl.guests) guest.enterScene?.(mapId);
      GlobalData.dispatcher.event("SCENE_ENTER", mapId);
      if (to === GATE) this.intoGate();
      else this.backOnField();
    }
    RoleComponent.letAct();
  }

  /** Its boss makes an entrance: until then nobody sees him. */
  private intoGate(): void {
    WindowManager.instance.open(BOSS_COMES);
    WindowManager.instance.close(FIELD_ONLY);
    GameCenter.instance.hideUnitOccIds([GUIDE_BOSS]);
  }

  private backOnField(): void {
    GameCenter.instance.hideUnitOccIds([]);
    PlayerModel.instance.hunt(MONSTERS);
    const role = GameCenter.instance.getMyRole();
    role?.publish("reviveReply", 0);
    role?.property.set("status", IDLE);
  }

  /** A game begins with the own role: before it comes nobody can be put beside it. */
  private roleEntered(role: Role): void {
    if (role.isMaster() && SceneUtil.isMiniGameScene) GlobalData.dispatcher.event("minigane_eterscene");
  }

  private loggedIn(): void {
    this._isFirstLoginComplete = true;
    // Who was in view when the connection broke may have gone since: the server tells anew who is there.
    if (GameCenter.hasWorld()) this.clearScene();
  }

  private resized(): void {
    this._world?.publish("stageResize", CommonConfig.viewWidth, CommonConfig.viewHeight);
  }
}

/** The own role turns to the boss that was chosen last. */
export function attackLastBoss(): void {
  targetChoosers.get(SceneUtil.currScene)?.(bossDungeonFacts.selectLastBoss, true);
}

function freeMemory(): void {
  WindowManager.instance.gc();
  AssetPoolBase.gc(true);
  RecoverQueue.default.gc(true);
  ResourcePool.instance.gc(true);
}
