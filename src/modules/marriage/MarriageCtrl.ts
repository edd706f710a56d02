/*
 * Sends the player's marriage requests and turns the server's answers into model data, events,
 * notices and windows. A request method publishes one message and returns at once; the answer
 * comes later to a private handler subscribed in setup. Handlers that store data write to
 * MarriageModel before they raise an event, because listeners read the model. Where an answer
 * carries a code, 0 means success. The controller also hooks marriage data into other modules,
 * such as red points, item tips and wealth.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatChannel, Kind, virtualItem } from "../chat/messages";
import { BaseCtrl } from "../common/BaseCtrl";
import { ACTIVATED, STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { MarriageChildStarCfg } from "../config/MarriageChildStarCfg";
import { WindowManager } from "../core/WindowManager";
import { showStarUp } from "../growthDialogs/results";
import { registerTipModel } from "../item/tipModels";
import { MainCtrl } from "../main/MainCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerWealth } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { enterGrowth } from "../ride/growth";
import { CHILDREN } from "./child/MarriageChildren";
import { TRIAL_MAP } from "./contest/maps";
import { marriageFacts } from "./facts";
import { MarriageModel } from "./MarriageModel";
import * as messages from "./messages";
import { ringCtrl } from "./ring/ringCtrl";
import { RING_RANK, RING_SKINS } from "./ring/ringFace";

/**
 * Function id under which the general marriage red points are registered.
 */
const MARRIAGE = 400;
/**
 * Dialog that presents a child just gained.
 */
const NEW_LOOK = 252;
/**
 * Window ids: the news of a wedding, the search for opponents, and the list of rewards received.
 */
const [NOTICE, MATCH, REWARDS] = [2500, 2418, 1024];
/** The whole world hears that somebody looks for a partner. */
const LOOKING = 555;
/**
 * Keys under which the tips for child and ring items are registered.
 */
const [CHILD_ITEMS, RING_ITEMS] = [79, 81];

/**
 * Shape of an answer of which the handler needs the code alone.
 */
type Code = readonly [code: number];

/** Carries what couples, and those who want to be one, have to say to the server. */
export class MarriageCtrl extends BaseCtrl {
  static get instance(): MarriageCtrl {
    return BaseCtrl.single(MarriageCtrl);
  }

  /**
   * Subscribes before it asks for anything, so the first answers already find their handlers. A
   * new message needs its line here, or its handler is never called.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.marriageData, this, this.UpdateMarriageData)
      .subscribe(messages.pool, this, this.GetMarriageDataListReply)
      .subscribe(messages.selfPublished, this, this.MarriageSendUserToPoolReply)
      .subscribe(messages.proposed, this, this.ReqApplyMarriedReply)
      .subscribe(messages.proposalAnswered, this, this.ResponseApplyMarriageReply)
      .subscribe(messages.newCouple, this, this.MarriageCoupleInfoReply)
      .subscribe(messages.divorced, this, this.divorceReply)
      .subscribe(messages.dailyTaskClaimed, this, this.ReqMarriageTaskAwardReply)
      .subscribe(messages.lifetimeTaskClaimed, this, this.ReqMarriageAllTaskRewardReply)
      .subscribe(messages.childRaised, this, this.ReqAddChildStarReply)
      .subscribe(messages.childSentToWar, this, this.ReqSetMarriageChildIdReply)
      .subscribe(messages.ringBlessed, this, this.MarriageRingBlessReply)
      .subscribe(messages.ringSkinRaised, this, this.ReqMarriageRingStarReply)
      .subscribe(messages.ringSkinShown, this, this.MarriageRingChangeShowReply)
      .subscribe(messages.ringRefined, this, this.riseRideRefineReply)
      .subscribe(messages.contests, this, this.UpdateMarriageCopyDataReply)
      .subscribe(messages.sparringJoined, this, this.s2cJoinMarriageSparringReply)
      .subscribe(messages.searchStarted, this, this.s2cMarriageSparringStartMatchReply)
      .subscribe(messages.opponentsFound, this, this.s2cReqCopyMarriageSparringDataReply)
      .subscribe(messages.sparringDamage, this, this.s2cUpdateMarriageSparringDamage)
      .subscribe(messages.sparringBoxClaimed, this, this.s2cGetMarriageSparringAwardReply)
      .subscribe(messages.sparringRanks, this, this.MarriageRankListReply)
      .subscribe(messages.trialSwept, this, this.SweepMarriageTraitCopyReply);
    // Both bag events lead to the same check, since the red points depend on what the player owns.
    GlobalData.dispatcher.on("BAG_DATA_GOT", this, this.bagUpdateHandler);
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.bagUpdateHandler);
    enterGrowth(ringCtrl);
    this.answerOthers();
    // Asked last, once handlers and hooks are in place; the model is filled when the answers
    // arrive.
    this.ReqMarriageData();
    this.ReqMarriageCopyData();
  }

  /**
   * Ties names of red point properties to function ids. The ring skins get one fixed name plus one
   * for each group the model lists, and the children get group names alone.
   */
  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    const model = MarriageModel.instance;
    points.registerFuncIDPropertys(MARRIAGE, ["marriagebeList", "marriageItemList"]);
    points.registerFuncIDPropertys(RING_RANK, ["ringRankRP"]);
    points.registerFuncIDPropertys(RING_SKINS, ["ringSkinRP", ...model.getSkinGroupRpRingNameList()]);
    points.registerFuncIDPropertys(CHILDREN, model.getSkinGroupRpNameList());
  }

  /**
   * Hands functions, not values, to other modules: each call reads the model at that moment, so a
   * later wedding or divorce needs no new registration.
   */
  private answerOthers(): void {
    marriageFacts.spouseName = () => MarriageModel.instance.getLoveName();
    marriageFacts.sparringLights = () => MarriageModel.instance._MarriageQieCuoData.lightCount;
    // The arrow keeps this bound to the controller, which a bare method reference would lose.
    marriageFacts.sparAgain = () => this.sparAgain();
    // getShenJia and getShenjia differ by one capital letter and are two methods: the first is for
    // children, the second for the ring. Mixing them up would still compile.
    registerWealth("福娃", () => MarriageModel.instance.getShenJia());
    registerWealth("缘戒", () => MarriageModel.instance.getShenjia());
    registerTipModel(CHILD_ITEMS, (showId) => MarriageModel.instance.getChildItemTipInfo(showId));
    registerTipModel(RING_ITEMS, (showId) => MarriageModel.instance.getRingItemTipInfo(showId));
  }

  /**
   * Passes the check to callLater instead of running it inside the bag event.
   */
  private bagUpdateHandler(): void {
    timer.callLater(this, this.checkRP);
  }

  private checkRP(): void {
    MarriageModel.instance.checkRP();
  }

  ReqMarriageData(): void {
    Channel.instance.publish(messages.askMarriage);
  }

  /**
   * Replaces the stored data first, since the events carry none and the red dot of the login
   * reward is worked out anew from here.
   */
  private UpdateMarriageData(data: Replied<typeof messages.marriageData>): void {
    MarriageModel.instance.AllDate = data;
    // Its reward is for couples only.
    MainCtrl.instance.updateLoginRewardRp();
    GlobalData.dispatcher.event("MARRIAGE_TASK_UPDATE");
    GlobalData.dispatcher.event("MARRIAGE_RING_UPDATA");
  }

  // ---- finding each other

  GetMarriageDataList(): void {
    Channel.instance.publish(messages.askPool);
  }

  /**
   * The list received replaces the old one as a whole; nothing is merged.
   */
  private GetMarriageDataListReply([entries]: Replied<typeof messages.pool>): void {
    MarriageModel.instance.AllDateUselist_get = entries;
    GlobalData.dispatcher.event("MARRIAGE_USELIST_UPDATE");
  }

  /** Three tags say who the player is. */
  MarriageSendUserToPool(tags: readonly number[]): void {
    Channel.instance.publish(messages.publishSelf, [tags]);
  }

  /**
   * codeDispose gets the code in both cases, but a failure ends there. On success the pool is
   * asked for again, so that the list includes the player's new entry, and the world chat is told.
   */
  private MarriageSendUserToPoolReply([code]: Code): void {
    codeDispose(code, "发布成功");
    if (code !== 0) return;
    this.GetMarriageDataList();
    ChatCtrl.instance.sendChatMessage([ChatChannel.world, Kind.broadcast, LOOKING, "", virtualItem, [], []]);
  }

  ReqApplyMarried(actorId: number, isForced: boolean): void {
    Channel.instance.publish(messages.propose, [actorId, isForced]);
  }

  /**
   * With code 0 and no partner yet, the notice says the proposal was sent. With code 0 and a
   * partner, nothing is shown. Any other code is passed on, partner or not.
   */
  private ReqApplyMarriedReply([code]: Code): void {
    // Where a token took the place of the answer, the wedding has been told already.
    if (code !== 0 || !MarriageModel.instance.checkHasPartner()) codeDispose(code, "提亲已送出");
  }

  /**
   * The answer goes first and the actor second, while a proposal puts the actor first.
   */
  ResponseApplyMarriage(answer: number, actorId: number): void {
    Channel.instance.publish(messages.answerProposal, [answer, actorId]);
  }

  private ResponseApplyMarriageReply([code]: Code): void {
    noticeError(code);
  }

  /**
   * The couple joins the list before the window opens, so the window finds it there. If the window
   * is already open, the list just grows and no second one is opened.
   */
  private MarriageCoupleInfoReply(couple: Replied<typeof messages.newCouple>): void {
    MarriageModel.instance.marriageNoticeList.push(couple);
    if (!WindowManager.instance.isOpened(NOTICE)) WindowManager.instance.open(NOTICE);
  }

  divorce(partnerId: number): void {
    Channel.instance.publish(messages.divorce, [partnerId]);
  }

  private divorceReply([code]: Code): void {
    codeDispose(code, "从此相忘于江湖");
  }

  // ---- tasks

  ReqMarriageTaskAward(taskId: number): void {
    Channel.instance.publish(messages.claimDailyTask, [taskId]);
  }

  private ReqMarriageTaskAwardReply([code]: Replied<typeof messages.dailyTaskClaimed>): void {
    noticeError(code);
  }

  claimLifetimeTask(taskId: number): void {
    Channel.instance.publish(messages.claimLifetimeTask, [taskId]);
  }

  private ReqMarriageAllTaskRewardReply([code]: Replied<typeof messages.lifetimeTaskClaimed>): void {
    noticeError(code);
  }

  // ---- children

  /** Brings a child into the family, or gives it one more star. */
  ReqAddChildStar(childId: number): void {
    Channel.instance.publish(messages.raiseChild, [childId]);
  }

  /**
   * Star 1 means the child is new and gets its own presentation; a higher one, say 3, plays the
   * star effect and then shows the skill gained at star 3, if the model has one.
   */
  private ReqAddChildStarReply([code, childId, star]: Replied<typeof messages.childRaised>): void {
    // Every failure gives the same notice; the code itself is not shown.
    if (code !== 0) {
      SystemNoticeManager.instance.addNotice("升星失败", true);
      return;
    }
    // The banner comes first: dialogs would lie under it.
    if (star === 1) SuccessEffectCtrl.instance.play(ACTIVATED, () => this.presentChild(childId));
    else {
      // Looked up before the effect starts, so the dialog shows the skill that belongs to this
      // answer.
      const skill = MarriageModel.instance.skillGainedAt(childId, star);
      SuccessEffectCtrl.instance.play(STAR_GAINED, () => showStarUp({ star, skill, title: "技能升级" }));
    }
  }

  private presentChild(childId: number): void {
    // The look of a child is taken from its row for star 1. Without such a row the id falls back
    // to 0.
    const showId = MarriageChildStarCfg.instance.getCfgById(childId, 1)?.showId ?? 0;
    WindowManager.instance.openDialog(NEW_LOOK, MarriageModel.instance.getChildItemTipInfo(showId));
  }

  sendChildToWar(slot: number, childId: number): void {
    Channel.instance.publish(messages.sendChildToWar, [slot, childId]);
  }

  private ReqSetMarriageChildIdReply([code]: Code): void {
    noticeError(code);
  }

  // ---- the ring

  blessRing(way: number): void {
    Channel.instance.publish(messages.blessRing, [way]);
  }

  private MarriageRingBlessReply([code]: Code): void {
    noticeError(code);
  }

  /** Activates a look of the ring, or raises it. */
  raiseRingSkin(showId: number): void {
    // The answer holds just a code, so the look asked for is remembered here for
    // ReqMarriageRingStarReply.
    MarriageModel.instance._huanhuaActId = showId;
    Channel.instance.publish(messages.raiseRingSkin, [showId]);
  }

  /**
   * Tells a new look from a raised one by the second value of its skin info: 1 presents the look,
   * anything else, missing info included, plays the star effect. This works only if the model's
   * ring data is already up to date when the answer arrives.
   */
  private ReqMarriageRingStarReply([code]: Code): void {
    noticeError(code);
    const { ring, _huanhuaActId: showId } = MarriageModel.instance;
    if (code === 0) {
      if (ring.getSkinInfoById(showId)?.[1] === 1) ring.present(showId);
      else SuccessEffectCtrl.instance.play(STAR_GAINED);
    }
    // Raised after a failure as well, so views redraw from the model in either case.
    GlobalData.dispatcher.event("MARRIAGE_RING_UPDATA");
  }

  showRingSkin(showId: number): void {
    Channel.instance.publish(messages.showRingSkin, [showId]);
  }

  /**
   * The look shown is taken from the answer, not from the request, and stored on success alone.
   * The event follows either way.
   */
  private MarriageRingChangeShowReply([code, shown]: Replied<typeof messages.ringSkinShown>): void {
    noticeError(code);
    if (code === 0) MarriageModel.instance.fazhenId = shown;
    GlobalData.dispatcher.event("MARRIAGE_RING_UPDATA");
  }

  riseRideRefine(kind: number, showId: number): void {
    Channel.instance.publish(messages.refineRing, [kind, showId]);
  }

  private riseRideRefineReply([code]: Code): void {
    noticeError(code);
  }

  // ---- sparring

  ReqMarriageCopyData(): void {
    Channel.instance.publish(messages.askContests);
  }

  /**
   * Both parts, sparring and trials, are stored in one call before listeners hear of it.
   */
  private UpdateMarriageCopyDataReply([sparring, trials]: Replied<typeof messages.contests>): void {
    MarriageModel.instance.keepContests(sparring, trials);
    GlobalData.dispatcher.event("MARRIAGE_QIECUO_RES");
  }

  c2sJoinMarriageSparring(): void {
    Channel.instance.publish(messages.joinSparring);
  }

  /**
   * The event goes out whatever the code was and does not carry it, so a listener cannot take it
   * as proof of having joined.
   */
  private s2cJoinMarriageSparringReply([code]: Code): void {
    noticeError(code);
    GlobalData.dispatcher.event("MARRIAGE_ENTER_RES");
  }

  /** Looks for opponents. */
  ReqCopyMarriageSparringData(): void {
    Channel.instance.publish(messages.findOpponents);
  }

  /**
   * Puts the model into the waiting state before the window opens, so the window does not start
   * from the previous match, and then asks for opponents.
   */
  private sparAgain(): void {
    MarriageModel.instance.awaitMatch();
    WindowManager.instance.open(MATCH);
    this.ReqCopyMarriageSparringData();
  }

  /**
   * Success leads to the same waiting state and window as sparAgain, but sends no request for
   * opponents.
   */
  private s2cMarriageSparringStartMatchReply([code]: Code): void {
    if (code === 0) {
      MarriageModel.instance.awaitMatch();
      WindowManager.instance.open(MATCH);
      return;
    }
    // The code is also kept in the model, so it can be read after the notice.
    MarriageModel.instance._MarriageSparringStartMatchReply = code;
    noticeError(code);
  }

  /**
   * All three values are stored before the event, which carries nothing; raising it earlier would
   * let listeners read a mix of old and new.
   */
  private s2cReqCopyMarriageSparringDataReply([match, opponents, level]: Replied<
    typeof messages.opponentsFound
  >): void {
    const model = MarriageModel.instance;
    model._CopyMarriageSparringDataReplyResult = match;
    model._CopyMarriageSparringDataReplyEnemyInfo = opponents;
    model._CopyMarriageSparringDataReplyLevel = level;
    GlobalData.dispatcher.event("MARRIAGE_MATCH_RES");
  }

  /**
   * The damage travels with the event and is not stored, so whoever listens too late misses it.
   */
  private s2cUpdateMarriageSparringDamage([damage]: Replied<typeof messages.sparringDamage>): void {
    GlobalData.dispatcher.event("MARRIAGE_HURT_RES", damage);
  }

  c2sGetMarriageSparringAward(box: number): void {
    Channel.instance.publish(messages.claimSparringBox, [box]);
  }

  /**
   * The answer names the box but not its content, which is looked up in the model's award table.
   * If the table has no entry, no reward window opens, yet the refresh and the event still follow.
   */
  private s2cGetMarriageSparringAwardReply([code, box]: Replied<typeof messages.sparringBoxClaimed>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const award = MarriageModel.instance._marriageSparringAwardTable.get(box)?.award;
    // The window takes four values per reward, so a pair such as [7, 20] becomes [7, 20, 0, null].
    if (award) WindowManager.instance.open(REWARDS, [award.map(([id, count]) => [id, count, 0, null]), "奖励"]);
    // Asks for the contest data again, since the claim changed it. The event below goes out before
    // that answer arrives.
    this.ReqMarriageCopyData();
    GlobalData.dispatcher.event("MARRIAGE_LINGQU_BOX_RES");
  }

  askSparringRanks(): void {
    Channel.instance.publish(messages.askSparringRanks);
  }

  /**
   * Passes the ranks on inside one more array and keeps no copy in the model.
   */
  private MarriageRankListReply(ranks: Replied<typeof messages.sparringRanks>): void {
    GlobalData.dispatcher.event("MARRIAGE_RANK_UPDATE", [ranks]);
  }

  // ---- trials

  enterTrial(kind: number): void {
    const model = MarriageModel.instance;
    // Skips the first value of the record and takes life and level from the next two. A record [2,
    // 500, 7] gives life 500 and level 7; without a record both are 1. The defaults replace
    // undefined, not 0.
    const [, life = 1, level = 1] = model.Trait_getByid(kind) ?? [];
    // Written before the request, so map, kind, level and boss life are ready by the time the
    // server answers.
    Object.assign(model, { _mapId: TRIAL_MAP, _traitType: kind, _mapLevel: level, _bossHp: life });
    Channel.instance.publish(messages.enterTrial, [kind]);
  }

  sweepTrial(kind: number): void {
    Channel.instance.publish(messages.sweepTrial, [kind]);
  }

  /**
   * The rewards come with the answer here, so no table is needed; they are widened to four values
   * as for a sparring box.
   */
  private SweepMarriageTraitCopyReply([code, rewards]: Replied<typeof messages.trialSwept>): void {
    if (code !== 0) noticeError(code);
    else WindowManager.instance.open(REWARDS, [rewards.map(([id, count]) => [id, count, 0, null]), "奖励"]);
  }
}
