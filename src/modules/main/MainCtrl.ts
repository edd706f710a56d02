import { GlobalData } from "../../base/GlobalData";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { TraceUtils } from "../../utils/TraceUtils";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { GuideCtrl } from "../guide/GuideCtrl";
import { mainScreen } from "../preview/mainScreen";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";

const FIELD = 0;
const GATE = 1;
/** A scene that fills the screen by itself. */
const BARE = 32;
const [TOP, BOTTOM, LEFT_TOP, RIGHT_TOP, LEFT_BOTTOM] = [1, 2, 3, 5, 6];
const DRAWER = 414;
const APPEARANCE_TIP = 252;

const redPointOf = (funcId: number): string => `LoginRewardRp${funcId}`;

/** Opens what stands around the world wherever the player arrives. */
export class MainCtrl extends BaseCtrl {
  static get instance(): MainCtrl {
    return BaseCtrl.single(MainCtrl);
  }

  /** A function that opens when the player is next on the field; 0 for none. */
  strongOpneFuncId = 0;
  /** An appearance that is shown when the player is next on the field. */
  modelInfo: unknown = null;
  /** Days on which the player has paid. */
  payDays = 0;
  /** The map that the screens were last opened for; a gate has its own, though the field stays. */
  mapId = 0;
  private _isTaskHideMainUI = false;
  private readonly claimable = new Set<number>();

  override setup(): void {
    Channel.instance
      .subscribe(messages.loginRewards, this, this.updateActionLoginReward)
      .subscribe(messages.maintenance, this, this.updateWeihuReply);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.updateLoginRewardRp);
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    BottomTabCtrl.instance.field = {
      hasPendingFunction: () => this.strongOpneFuncId !== 0,
      hidesPanels: () => this.isTaskHideMainUI,
    };
    GuideCtrl.instance.openMenu = () => this.openMenu(true);
    mainScreen.isTaskHideMainUI = () => this.isTaskHideMainUI;
    this.strongOpneFuncId = this.mapId = 0;
    this.modelInfo = null;
    this._isTaskHideMainUI = false;
  }

  /** While a story is told, nothing stands before the world. */
  get isTaskHideMainUI(): boolean {
    return this._isTaskHideMainUI;
  }

  set isTaskHideMainUI(value: boolean) {
    if (this._isTaskHideMainUI === value) return;
    this._isTaskHideMainUI = value;
    GlobalData.dispatcher.event("TASK_HIDEMAINUI");
  }

  enterScene(mapId: number): void {
    const type = SceneCfg.instance.getSceneType(mapId);
    TraceUtils.log("MainCtrl enterScene", mapId, type);
    // Gates lie in the field: the panels that the player has left there stay as they are.
    const isInPlace = type === GATE || this.sceneType === GATE;
    if (!isInPlace) BottomTabCtrl.instance.enterScene(type === FIELD);
    this.mapId = mapId;
    const { strongOpneFuncId, modelInfo } = this;
    if (type === FIELD) {
      this.open([TOP, BOTTOM, LEFT_TOP, RIGHT_TOP, LEFT_BOTTOM]);
      if (strongOpneFuncId !== 0) WindowManager.instance.openByActionId(strongOpneFuncId);
      if (modelInfo) WindowManager.instance.open(APPEARANCE_TIP, modelInfo);
    } else if (type !== BARE) this.open([LEFT_TOP, BOTTOM, TOP, RIGHT_TOP, LEFT_BOTTOM]);
    this.strongOpneFuncId = 0;
    this.modelInfo = null;
  }

  private open(panels: readonly number[]): void {
    const windows = WindowManager.instance;
    for (const id of panels) {
      if (windows.getWindowConfigById(id)) windows.open(id, id === LEFT_TOP ? this.mapId : null);
    }
  }

  /** The scene type that the player sees: that of the gate while he fights in one. */
  get sceneType(): number {
    return SceneCfg.instance.getSceneType(this.mapId || SceneModel.instance.currentSceneID);
  }

  /** The drawer of functions that the bar at the bottom has no room for. */
  openMenu(open: boolean): void {
    if (!WindowManager.instance.getWindowConfigById(DRAWER)) return;
    if (open) WindowManager.instance.open(DRAWER);
    else WindowManager.instance.close(DRAWER);
  }

  // ---- rewards for logging in, one a day for each function

  checkHasLoginReward(actionId: number): boolean {
    return this.claimable.has(actionId);
  }

  getActionLoginReward(actionId: number): void {
    Channel.instance.publish(messages.claimLoginReward, [actionId]);
  }

  updateLoginRewardRp(): void {
    const points = RedPointCtrl.instance;
    for (const { actionId, isCommunity } of DataCfg.rows("action_login_reward")) {
      if (isCommunity >= 1 || !FuncOpenModel.instance.getFuncIsOpen(actionId)) continue;
      const hasReward = this.checkHasLoginReward(actionId);
      if (hasReward) points.registerFuncIDProperty(actionId, redPointOf(actionId));
      points.setRPProperty(redPointOf(actionId), hasReward);
    }
    GlobalData.dispatcher.event("ON_ACTIVITY_DAILYREWARD");
  }

  private updateActionLoginReward([states, payDays]: Replied<typeof messages.loginRewards>): void {
    this.payDays = payDays;
    this.claimable.clear();
    for (const [funcId, state] of states) if (state === messages.CLAIMABLE) this.claimable.add(funcId);
    this.updateLoginRewardRp();
  }

  private updateWeihuReply([, text]: Replied<typeof messages.maintenance>): void {
    alert("温馨提示", text);
  }
}
