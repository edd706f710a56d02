/*
 * Joins the tomb to the server: it subscribes to the replies, stores what they bring in
 * VaultLogsModel or AdventureModel and tells the views by dispatcher events. setup also registers
 * red points and a currency, fills vaultlogsFacts for other modules, and then asks for the first
 * data. Requests are sent without waiting; their results come through the handlers subscribed in
 * setup. A flag carries the start of a new chapter from the update of the levels to the next entry
 * into a common scene, where the tomb is opened.
 */
import { GlobalData } from "../../base/GlobalData";
import { MapUtils } from "../../game/map/MapUtils";
import { SceneGroupCtrl } from "../../game/scene/SceneGroupCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { AdventureCtrl } from "../adventure/AdventureCtrl";
import { AdventureModel } from "../adventure/AdventureModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { SceneCopyLanyuanChuangguanCfg } from "../config/SceneCopyLanyuanChuangguanCfg";
import { WindowManager } from "../core/WindowManager";
import { MissionModel } from "../mission/MissionModel";
import { codeDispose, noticeError } from "../notice/noticeError";
import { passcheckFacts } from "../passcheck/facts";
import { registerCurrency } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as assists from "./assists";
import { vaultlogsFacts } from "./facts";
import * as messages from "./messages";
import { VaultLogsModel } from "./VaultLogsModel";

const TOMB_PANEL = 1280;
/**
 * Windows closed by ensceneResHandler when a scene that isn't a common one is entered.
 */
const OF_THE_FIELD = [TOMB_PANEL, 1281, 901112, 901115];
const [TOMB, SHOP] = [46, 149];
const POINTS = 92740001;
/** The first chapter ends in the middle of learning the game: nobody is led away there. */
const QUIET_LEVEL = 11;

/** Hears what the server says of adventures and of the levels of the tomb. */
export class VaultlogsCtrl extends AdventureCtrl {
  static override get instance(): VaultlogsCtrl {
    return BaseCtrl.single(VaultlogsCtrl);
  }

  /** A new chapter has begun: the tomb opens as soon as the player is back on the field. */
  private _fromTB = false;

  override setup(): void {
    this._fromTB = false;
    // For replies from which just the result code is used; further fields, such as a task id, are
    // ignored.
    const tellCode = ([code]: readonly [code: number, ...rest: number[]]): void => noticeError(code);
    Channel.instance
      .subscribe(messages.info, this, this.getAdventureInfoReply)
      .subscribe(messages.infoChanged, this, this.updateAdventureInfo)
      .subscribe(messages.staminaBought, this, tellCode)
      .subscribe(messages.challenged, this, tellCode)
      .subscribe(messages.eventClaimed, this, tellCode)
      .subscribe(messages.anecdoteClaimed, this, tellCode)
      .subscribe(messages.hints, this, this.getAdventureHintReply)
      .subscribe(messages.eventChanged, this, this.updateAdventureEvent)
      .subscribe(messages.exchanged, this, tellCode)
      .subscribe(messages.awardClaimed, this, this.ReqGetAdventureModuleAwardReply)
      .subscribe(messages.anecdoteFinished, this, tellCode)
      .subscribe(messages.anecdoteStarted, this, tellCode)
      .subscribe(assists.helpCalled, this, tellCode)
      .subscribe(assists.someoneHelped, this, ([code]) => codeDispose(code, "助战成功"))
      .subscribe(assists.helpersThanked, this, ([code]) => codeDispose(code, "点赞成功"))
      .subscribe(assists.helpersChanged, this, this.seekHelpInfoRely);
    GlobalData.dispatcher.on("GANE_ENTER_SCENE_RES", this, this.ensceneResHandler);
    GlobalData.dispatcher.on("SCENE_ENTER", this, this.backOnField);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => VaultLogsModel.instance.checkRedPoints());
    GlobalData.dispatcher.on("MISSION_UPDATE_AWARD_LV", this, () => VaultLogsModel.instance.checkAwardRP());
    const points = RedPointCtrl.instance;
    points.registerFuncIDPropertys(TOMB, [
      "adventureRP",
      "vaultlogsYsRP",
      "vaultlogsMapRP",
      "vaultlogsAwardRP",
      "vaultlogsFinalRP",
    ]);
    points.registerFuncIDProperty(SHOP, "adventureShopRP");
    registerCurrency(POINTS, () => VaultLogsModel.instance.point);
    // Replaces the defaults in facts.ts, so that code such as the bubble in feature.ts can ask
    // without importing this controller or the model. Each function reads the model when called,
    // so the answers follow later updates. Before setup the defaults hold: level 1 and no news.
    Object.assign(vaultlogsFacts, {
      currentLayer: () => VaultLogsModel.instance.currentLayer,
      helpOthers: (...help) => this.helpOthers(...help),
      hasNewEvent: () => VaultLogsModel.instance.hasNewEvent,
      hasNewAnecdote: () => VaultLogsModel.instance.hasNewYishi,
      pass: () => {
        const [isShown, text, isReward] = VaultLogsModel.instance.getDaoDouMainTipInfo();
        return isShown ? { text, isReward, isSeen: passcheckFacts.isSeen() } : null;
      },
    } satisfies Partial<typeof vaultlogsFacts>);
    // The requests come last, when the handlers for their replies are already subscribed.
    this.getAdventureInfo();
    this.getAdventureHint();
    Channel.instance.publish(assists.askHelpers);
  }

  // ---- what the server says

  private getAdventureInfoReply(info: Replied<typeof messages.info>): void {
    this.save(info);
    GlobalData.dispatcher.event("VAULTLOGS_EVENT_GET");
  }

  private updateAdventureInfo(info: Replied<typeof messages.infoChanged>): void {
    const model = VaultLogsModel.instance;
    // Must be read before save, which overwrites the level in the model.
    const before = model.currentLayer;
    this.save(info);
    const { currentLayer: level } = model;
    // A level of 0 before means that nothing was known yet, so the first data doesn't pass for
    // progress.
    const isNewLevel = before > 0 && before !== level;
    const [first] = SceneCopyLanyuanChuangguanCfg.instance.getCfgsbyChapter(model.currentChapter);
    // Going from 20 to 21, where 21 is the first level of its chapter, sets the flag; going from
    // 21 to 22 doesn't. It is set before the event, and stays until backOnField uses it.
    if (isNewLevel && level !== QUIET_LEVEL && first?.level === level) this._fromTB = true;
    GlobalData.dispatcher.event("VAULTLOGS_EVENT_UPDATE", isNewLevel);
  }

  private save(info: messages.TombInfo): void {
    VaultLogsModel.instance.saveInfo(info);
    // Told after the model has been saved, so that whoever reacts finds the new points.
    AdventureModel.instance.pointsChanged();
  }

  private updateAdventureEvent(change: Replied<typeof messages.eventChanged>): void {
    VaultLogsModel.instance.updateAdventureEvent(change);
  }

  private getAdventureHintReply([ids]: Replied<typeof messages.hints>): void {
    AdventureModel.instance.hintList = ids;
  }

  private ReqGetAdventureModuleAwardReply([code, id, kind]: Replied<typeof messages.awardClaimed>): void {
    noticeError(code);
    // A refused claim is passed to noticeError and leaves the award as it was. The kind tells
    // chapter awards from final ones, whose ids are kept in separate lists.
    if (code === 0) VaultLogsModel.instance.updateAwardState([code, id, kind]);
  }

  /** What was open on the field would lie over a fight. */
  private ensceneResHandler(): void {
    if (!SceneUtil.isCommonScene) for (const id of OF_THE_FIELD) WindowManager.instance.close(id);
  }

  /** The news of a chapter's end may come after the way back has begun. Who plays automatically isn't held up. */
  private backOnField(): void {
    // Leaving here keeps the flag, so the next SCENE_ENTER tries again.
    if (!this._fromTB || !SceneUtil.isCommonScene || SceneModel.instance.isInMission) return;
    // Cleared before the check for automatic play: whoever plays automatically then isn't shown
    // the tomb later for the same chapter.
    this._fromTB = false;
    if (!MissionModel.instance.auto) WindowManager.instance.open(TOMB_PANEL);
  }

  private seekHelpInfoRely(info: Replied<typeof assists.helpersChanged>): void {
    // Stored before the event, because VaultLogsPanel reads the helpers from the model when it
    // hears of it.
    VaultLogsModel.instance.helpersInfo = info;
    GlobalData.dispatcher.event("VaultLogsHelperInfoUpdate");
  }

  // ---- requests

  seachForHelp(): void {
    Channel.instance.publish(assists.callForHelp);
  }

  /** Thanks those who have lent a hand today. */
  assistOthers(): void {
    Channel.instance.publish(assists.thankHelpers);
  }

  helpOthers(kind: number, roleId: number, level: number, name: string): void {
    Channel.instance.publish(assists.helpSomeone, [kind, roleId, level, name]);
  }

  /** Walks to another map of the same land. */
  moveTo(mapId: number): void {
    const { currentID } = MapUtils;
    if (mapId === currentID) return;
    const { instance: scenes } = SceneCfg;
    // A map whose group is 0 gets no path, which ends in the logged error below.
    const path = scenes.belongGroup(mapId) === 0 ? [] : scenes.findGroupPath(currentID, mapId);
    if (path.length === 0) console.error("[配置报错]大地图寻路", currentID, " -> ", mapId);
    else SceneGroupCtrl.instance.moveGroupPath(path.length > 1 ? path.slice(1) : path);
  }

  /**
   * The kind is CHAPTER_AWARD or FINAL_AWARD from messages.ts. The model changes only when
   * awardClaimed comes back with code 0.
   */
  getAdventureAwardInfo(award: readonly [id: number, kind: number]): void {
    Channel.instance.publish(messages.claimAward, award);
  }

  getAdventureStrangeTaskAward([taskId]: readonly [taskId: number]): void {
    Channel.instance.publish(messages.claimAnecdote, [taskId]);
  }

  reqStraightStartTaskTimer(taskId: number): void {
    Channel.instance.publish(messages.startAnecdote, [taskId]);
  }

  reqStraightFinishTaskState(taskId: number): void {
    Channel.instance.publish(messages.finishAnecdote, [taskId]);
  }
}
