import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { timer } from "../../engine/time/Timer";
import type { EnterScene } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { TraceUtils } from "../../utils/TraceUtils";
import { parkedActivations } from "../bag/activation";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { GuideCtrl } from "../guide/GuideCtrl";
import type { TipModel } from "../item/tipModels";
import { jiazuFacts } from "../jiazu/facts";
import { marriageFacts } from "../marriage/facts";
import { GUILD_LIST, GUILD_TIP, ONLINE_TIP, onlineTips, SPOUSE_TIP } from "../onlineTip/onlineTips";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { TaskModel } from "../task/TaskModel";
import { mainFacts } from "./facts";
import * as messages from "./messages";
import { rankFacts } from "./rankFacts";

const FIELD = 0;
const GATE = 1;
/** A scene that fills the screen by itself. */
const BARE = 32;
const [TOP, BOTTOM, LEFT_TOP, RIGHT_TOP, LEFT_BOTTOM] = [1, 2, 3, 5, 6];
const DRAWER = 414;
const APPEARANCE_TIP = 252;
const H5_REWARD = 28167;

const MARRIAGE = 400;
const GUILD = 457;
export const BROWSER_REWARD = 5501;
const PARTNER_APP_REWARD = 5502;
/** The web views of the partner's apps. */
const PARTNER_APP = /UJWandroidWebView|UJWiosWebView/;
/** The kind of web page that has a reward of its own. */
const REWARDING_PAGE = 3;

const FELLOWS: readonly number[] = [1, 2];
const SPOUSE = 3;
const GUILD_TIP_WITHIN_MS = 100_000;
const GUILD_TIP_AFTER_MS = 1500;

const redPointOf = (funcId: number) => `LoginRewardRp${funcId}` as const;

/** Opens what stands around the world wherever the player arrives. */
export class MainCtrl extends BaseCtrl {
  static get instance(): MainCtrl {
    return BaseCtrl.single(MainCtrl);
  }

  /** A function that opens when the player is next on the field; 0 for none. */
  strongOpneFuncId = 0;
  /** Days on which the player has paid. */
  payDays = 0;
  /** The map that the screens were last opened for; a gate has its own, though the field stays. */
  mapId = 0;
  private _startTime = 0;
  /** The guild tip comes once a login at most, and so does the reward of the web page. */
  private _hasShow = false;
  private h5_app = true;
  private noticePlayerOnlineCommonList: messages.OnlineNotice[] = [];
  private readonly claimable = new Set<number>();

  override setup(): void {
    this._startTime = timer.now;
    this.noticePlayerOnlineCommonList = [];
    Channel.instance
      .subscribe(messages.onlineNotice, this, this.noticePlayerOnline)
      .subscribe(messages.loginRewards, this, this.updateActionLoginReward)
      .subscribe(messages.maintenance, this, this.updateWeihuReply);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.updateLoginRewardRp);
    GlobalData.dispatcher.on("JIAZU_HURT_RES", this, this.checkShowJiazuOnlineTip);
    GlobalData.dispatcher.on("TASK_UPDATED", this, this.checkStory);
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    BottomTabCtrl.instance.field = {
      hasPendingFunction: () => this.strongOpneFuncId !== 0,
      hidesPanels: () => this.isTaskHideMainUI,
    };
    GuideCtrl.instance.openMenu = () => this.openMenu(true);
    this.strongOpneFuncId = this.mapId = 0;
    this.modelInfo = null;
    mainFacts.isTaskHideMainUI = this._hasShow = false;
    this.h5_app = true;
  }

  /** The first appearance that is shown when the player is next on the field. */
  get modelInfo(): TipModel | null {
    return parkedActivations[0] ?? null;
  }

  set modelInfo(value: TipModel | null) {
    parkedActivations.splice(0, parkedActivations.length, ...(value ? [value] : []));
  }

  /** While a story is told, nothing stands before the world; a story lasts as long as its task. */
  get isTaskHideMainUI(): boolean {
    return mainFacts.isTaskHideMainUI;
  }

  set isTaskHideMainUI(value: boolean) {
    const hides = value && TaskModel.instance.checkClientTask()[0];
    if (mainFacts.isTaskHideMainUI === hides) return;
    mainFacts.isTaskHideMainUI = hides;
    GlobalData.dispatcher.event("TASK_HIDEMAINUI");
  }

  private checkStory(): void {
    this.isTaskHideMainUI = mainFacts.isTaskHideMainUI;
  }

  entering([mapId]: EnterScene): void {
    this.mapId = mapId;
  }

  enterScene(mapId: number): void {
    const type = SceneCfg.instance.getSceneType(mapId);
    TraceUtils.log("MainCtrl enterScene", mapId, type);
    // Gates lie in the field: the panels that the player has left there stay as they are.
    const isInPlace = type === GATE || this.sceneType === GATE;
    if (!isInPlace) BottomTabCtrl.instance.enterScene(type === FIELD);
    this.mapId = mapId;
    const { strongOpneFuncId } = this;
    if (type === FIELD) {
      this.open([TOP, BOTTOM, LEFT_TOP, RIGHT_TOP, LEFT_BOTTOM]);
      if (strongOpneFuncId !== 0) WindowManager.instance.openByActionId(strongOpneFuncId);
      for (const model of parkedActivations) WindowManager.instance.open(APPEARANCE_TIP, model);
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
      // Who isn't married can't reach the reward for it.
      const isInReach = actionId !== MARRIAGE || marriageFacts.spouseName() !== "";
      points.setRPProperty(redPointOf(actionId), hasReward && isInReach);
    }
    GlobalData.dispatcher.event("ON_ACTIVITY_DAILYREWARD");
    this.onH5Award();
  }

  /** Who plays in a browser has a reward for it; in the partner's app it comes by itself. */
  private onH5Award(): void {
    const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
    if (Platform.isWeChat || Platform.isApp || !isOpen(BROWSER_REWARD)) return;
    if (PARTNER_APP.test(navigator.userAgent)) {
      const isDue = isOpen(PARTNER_APP_REWARD) && this.checkHasLoginReward(PARTNER_APP_REWARD);
      if (isDue) this.getActionLoginReward(PARTNER_APP_REWARD);
    } else if (this.h5_app && PlatParams.webKind === REWARDING_PAGE) {
      this.h5_app = false;
      WindowManager.instance.open(H5_REWARD);
    }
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

  // ---- who has come online

  private noticePlayerOnline(notice: messages.OnlineNotice): void {
    const [type, show] = notice;
    if (!show) return;
    if (type === SPOUSE) {
      if (!onlineTips.unReminder) WindowManager.instance.open(SPOUSE_TIP, notice);
    } else if (FELLOWS.includes(type) && show[0] !== PlayerModel.instance.actorId) {
      this.noticePlayerOnlineCommonList.push(notice);
      this.showOnlineTip();
    }
  }

  /** One after the other. */
  private showOnlineTip(): void {
    if (WindowManager.instance.isOpened(ONLINE_TIP)) return;
    const notice = this.noticePlayerOnlineCommonList.shift();
    // While it closes, the window still counts as open.
    const next = (): void => timer.callLater(this, this.showOnlineTip);
    if (notice) WindowManager.instance.open(ONLINE_TIP, [notice, next]);
  }

  /** Soon after the login, who has no guild hears of them. */
  private checkShowJiazuOnlineTip(): void {
    if (jiazuFacts.guildName() || this._hasShow || !FuncOpenModel.instance.getFuncIsOpen(GUILD)) return;
    if (timer.now - this._startTime >= GUILD_TIP_WITHIN_MS || !WindowManager.instance.canOpen(GUILD_LIST)) return;
    this._hasShow = true;
    timer.after(GUILD_TIP_AFTER_MS, this, this.showGuildTip);
  }

  private showGuildTip(): void {
    WindowManager.instance.open(GUILD_TIP);
  }

  /** The ranking that is run for now, -1 without one. */
  getCurrentRankType(): number {
    return rankFacts.running()?.type ?? -1;
  }
}
