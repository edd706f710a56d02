/*
 * Connects the clan windows with the server. The request methods only publish a message and return
 * nothing; answers arrive in the handlers that setup registers, which store them in FactionModel,
 * and some then raise an event on the dispatcher for open windows to redraw. Setup therefore has
 * to run before any answer is expected. It also fills factionFacts with functions that other code
 * can call, and the handler for the player's own clan data notices when membership has ended.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { MessageId, Replied } from "../../net/message";
import { BagCtrl } from "../bag/BagCtrl";
import { tellIfLeft } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CLAN_CONTRIBUTION, registerCurrency } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FactionModel } from "./FactionModel";
import { factionFacts } from "./facts";
import * as messages from "./messages";
import { COPY_TIME } from "./rules";

const CLAN = 158;
const [WELCOME, INVITATION] = [901841, 901843];
/** Who belongs to no clan any more has nothing to see there; the list of applicants leads back to the members. */
const OWN_PAGES = [901840, 295, 269, 443, 901848, 901849, 901852];
/**
 * These are closed together with the pages when the player leaves, but they do not count when
 * deciding whether to show the welcome page.
 */
const OWN_DIALOGS = [901844, 272, 901845, 901846, 327, 267, 444, 901850, 901851];
const BOXES_TO_HELP = 901849;
/** 0 applies, 1 withdraws. */
const APPLY = 0;

/** Answers that say no more than whether it went well; what has changed comes by itself. */
const CODES = [
  messages.clanJoined,
  messages.examineSet,
  messages.recruited,
  messages.clanFounded,
  messages.applicantAnswered,
  messages.limitSet,
  messages.postSet,
  messages.dismissed,
  messages.noticeSet,
  messages.nameSet,
  messages.blessingClaimed,
  messages.skillRaised,
  messages.boxDug,
  messages.helpAsked,
  messages.boxHelped,
  messages.boxSpedUp,
  messages.boxesRefreshed,
  messages.copyTimeAdded,
  messages.inspired,
  messages.damageClaimed,
] as const;

/** Speaks with the server of the nine-door clan. */
export class FactionCtrl extends BaseCtrl {
  static get instance(): FactionCtrl {
    return BaseCtrl.single(FactionCtrl);
  }

  /** The clan has told of itself since the login. */
  nineDoorInfoReplyFlag = false;

  private get model(): FactionModel {
    return FactionModel.instance;
  }

  override setup(): void {
    // A repeated setup starts again from not having heard of the clan.
    this.nineDoorInfoReplyFlag = false;
    this.model.initRP();
    // Zero means success and passes silently; any other code goes to noticeError.
    for (const id of CODES) this.hear(id, ([code]) => void (code === 0 || noticeError(code)));
    // Kept out of CODES because success matters here too: the welcome page waits for this event to
    // move on to the clan.
    this.hear(messages.mainClanJoined, ([code]) => {
      if (code === 0) GlobalData.dispatcher.event("JIUMEN_JOIN_SUCCESSFUL");
      else noticeError(code);
    });
    this.hear(messages.applicants, ([list]) => {
      this.model.requestJoinList = list;
    });
    // One answer carries both the clans and those already applied to. The applications are stored
    // first, so whatever reacts to the new list finds matching states.
    this.hear(messages.clans, ([clans, appliedTo]) => {
      this.model.requestList = appliedTo;
      this.model.factionList = clans;
    });
    this.hear(messages.invitation, (clan) => WindowManager.instance.open(INVITATION, clan));
    this.hear(messages.ownClan, (own) => this.ownClanArrived(own));
    // The event comes last, so its listeners find the information stored, the flag set and the red
    // point checked.
    this.hear(messages.clan, (info) => {
      this.model.ninedoorIninfo = info;
      this.nineDoorInfoReplyFlag = true;
      this.model.checkTiduRP();
      GlobalData.dispatcher.event("FACTION_INFO");
    });
    this.hear(messages.members, (lists) => {
      this.model.ninedoorMemberInfo = lists;
    });
    this.hearServices();
    registerCurrency(CLAN_CONTRIBUTION, () => this.model.contribution);
    // The red points are passed by name, some ending in RP and some in Rp, so renaming one means
    // changing it here as well.
    RedPointCtrl.instance.registerFuncIDPropertys(CLAN, [
      "factionApplyJoinRP",
      "factionSkillRP",
      "factionDialRP",
      "factionHurtAwardRP",
      "mineBaozangListRP",
      "helpBaozangListRP",
      "jiumenDuobaoRp",
      "jiumenZhenyaoRp",
      "factionTiduRP",
    ]);
    // Until the clans open, nobody is kept from anything for want of one.
    factionFacts.hasNineDoor = () => this.model.hasNineDoor || !FuncOpenModel.instance.getFuncIsOpen(CLAN);
    // The caller is stored before the window opens, so that the list can already read who asked
    // while it is being shown.
    factionFacts.help = (ownerId) => {
      this.model.calledBy = ownerId;
      // An open list knows nothing yet of who calls now.
      if (WindowManager.instance.isOpened(BOXES_TO_HELP)) this.getAssistBoxList();
      WindowManager.instance.open(BOXES_TO_HELP);
    };
    // This way in can only apply; withdrawing goes through joinFaction with the flag 1.
    factionFacts.join = (clanId) => this.joinFaction([clanId, APPLY]);
  }

  /**
   * The type parameter ties the body that a handler takes to its message. The cast gives up that
   * check towards the channel, so handlers should be registered through here to keep it.
   */
  private hear<M extends MessageId>(id: M, take: (body: Replied<M>) => void): void {
    Channel.instance.subscribe(id, this, take as never);
  }

  private hearServices(): void {
    const { dispatcher } = GlobalData;
    this.hear(messages.wheel, (info) => {
      this.model.dialInfo = info;
    });
    this.hear(messages.wins, ([list]) => {
      this.model.turnList = list;
      dispatcher.event("FACTION_TURN_LIST");
    });
    // After an error the former result stays and no result event is raised, so nothing is shown as
    // won.
    this.hear(messages.wheelTurned, ([code, cells]) => {
      if (code !== 0) {
        noticeError(code);
        return;
      }
      this.model.turnResult = cells;
      dispatcher.event("FACTION_TURN_RESULT");
      tellIfLeft("FACTION_TURN_RESULT");
    });
    this.hear(messages.boxCounters, (counters) => {
      this.model.boxInfo = counters;
    });
    this.hear(messages.ownBoxes, ([boxes]) => {
      this.model.mineBoxList = boxes;
    });
    this.hear(messages.boxesToHelp, ([boxes]) => {
      this.model.boxHelpList = boxes;
    });
    this.hear(messages.boxOpened, ([code]) => void (code === 0 || noticeError(code)));
    this.hear(messages.copyTime, (info) => {
      this.model.copyInfo = info;
      dispatcher.event("FACTION_COPY_INFO");
    });
    this.hear(messages.inspirations, (data) => {
      this.model.copyData = data;
      dispatcher.event("FACTION_COPY_DATA");
    });
    // Damage and level are stored before the claimed awards, so whatever reacts to the awards sees
    // three values from the same message.
    this.hear(messages.damage, ([dealt, level, claimed]) => {
      Object.assign(this.model, { hurt: dealt, lv: level });
      this.model.hurtAwardList = claimed;
    });
    // What is owned decides whether the wheel can be turned.
    dispatcher.on("BAG_UPDATE", this, () => this.model.checkDialRP());
    // Without a configured item the id falls back to 0 and no use is registered. Otherwise using
    // that item from the bag sends addCopyTime with the chosen count.
    const [copyTime = 0] = BlendCfg.instance.getIntParam(COPY_TIME) ?? [];
    if (copyTime > 0) BagCtrl.instance.ownUses.set(copyTime, (itemId, count) => this.addCopyTime([itemId, count]));
  }

  /**
   * Compares membership before and after storing the new values. Only a change from belonging to
   * not belonging calls leave; a player who had no clan before is told nothing.
   */
  private ownClanArrived([post, contribution, level, coolDown, examine, limit, skills]: Replied<
    typeof messages.ownClan
  >): void {
    const { model } = this;
    // Has to be read before the assignment below, which overwrites the values of the former clan.
    const hasBelonged = model.hasNineDoor;
    Object.assign(model, { post, contribution, lv: level, cd: coolDown, examine, limit, getShowSkillIds: skills });
    if (hasBelonged && !model.hasNineDoor) this.leave();
    // The red points are checked after a possible leave, so they are judged by the cleaned model,
    // and the event follows when everything is settled.
    model.checkSkillRP();
    model.checkDialRP();
    GlobalData.dispatcher.event("FACTION_INFO");
  }

  /** Somebody has sent the player away. */
  private leave(): void {
    this.model.forgetClan();
    SystemNoticeManager.instance.addNotice("你已离开家族");
    const { instance: windows } = WindowManager;
    // Asked before closing, since afterwards none of the pages would be found open.
    const isThere = OWN_PAGES.some((id) => windows.isOpened(id));
    BottomTabCtrl.instance.closeForGood([...OWN_DIALOGS, ...OWN_PAGES]);
    // Only a player who was looking at a clan page is led to the welcome page; anybody elsewhere
    // in the game stays where he is.
    if (isThere) windows.open(WELCOME);
  }

  // ---- joining

  getFactionList(): void {
    Channel.instance.publish(messages.askClans);
  }

  /**
   * A flag of 0 applies and 1 withdraws. The arguments come as one tuple, so callers pass an
   * array.
   */
  joinFaction([clanId, flag]: readonly [clanId: number, flag: number]): void {
    Channel.instance.publish(messages.joinClan, [clanId, flag]);
  }

  ninedoorJoin(): void {
    Channel.instance.publish(messages.joinMainClan);
  }

  /**
   * The direct answer holds only a code. That the player now belongs to a clan is learnt from the
   * message with his own clan data.
   */
  createFaction(name: string): void {
    Channel.instance.publish(messages.foundClan, [name]);
  }

  getFactionJoinList(): void {
    Channel.instance.publish(messages.askApplicants);
  }

  answerApplicant(actorId: number, isWelcome: boolean): void {
    Channel.instance.publish(messages.answerApplicant, [actorId, isWelcome]);
  }

  setExamine([examine]: readonly [examine: boolean]): void {
    Channel.instance.publish(messages.setExamine, [examine]);
  }

  /**
   * Takes the full power, not the shortened number that is typed: 5 in the limit dialog arrives
   * here as 50000, and an empty field as 0.
   */
  setLimit(power: number): void {
    Channel.instance.publish(messages.setLimit, [power]);
  }

  broadcastRecruit(): void {
    Channel.instance.publish(messages.recruit);
  }

  selectPush([isMuted]: readonly [isMuted: boolean]): void {
    Channel.instance.publish(messages.muteInvitations, [isMuted]);
  }

  // ---- members and offices

  ninedoorReqBaseInfo(): void {
    Channel.instance.publish(messages.askClan);
  }

  ninedoorReqMemberInfo(): void {
    Channel.instance.publish(messages.askMembers);
  }

  /**
   * Handing over the leadership uses this too, with the leader's post. Nothing changes in the
   * model until the server sends new data.
   */
  SetPosition([actorId, post]: readonly [actorId: number, post: number]): void {
    Channel.instance.publish(messages.setPost, [actorId, post]);
  }

  kick([actorId]: readonly [actorId: number]): void {
    Channel.instance.publish(messages.dismiss, [actorId]);
  }

  setNotice(notice: string): void {
    Channel.instance.publish(messages.setNotice, [notice]);
  }

  setTitle(name: string): void {
    Channel.instance.publish(messages.setName, [name]);
  }

  // ---- the wheel of welfare, and skills

  getFactionTurn(): void {
    Channel.instance.publish(messages.askWheel);
  }

  getFactionTurnRecordNew(): void {
    Channel.instance.publish(messages.askWins);
  }

  /**
   * The cells that were won come back in the wheelTurned handler, which raises
   * FACTION_TURN_RESULT.
   */
  factionTurn(times: number): void {
    Channel.instance.publish(messages.turnWheel, [times]);
  }

  getBlessAward(): void {
    Channel.instance.publish(messages.claimBlessing);
  }

  raiseSkill(skillId: number): void {
    Channel.instance.publish(messages.raiseSkill, [skillId]);
  }

  // ---- treasure boxes

  getBoxInfo(): void {
    Channel.instance.publish(messages.askBoxCounters);
  }

  getBoxList(): void {
    Channel.instance.publish(messages.askOwnBoxes);
  }

  getAssistBoxList(): void {
    Channel.instance.publish(messages.askBoxesToHelp);
  }

  digBox(boxId: number): void {
    Channel.instance.publish(messages.digBox, [boxId]);
  }

  askForHelp(boxId: number): void {
    Channel.instance.publish(messages.askForHelp, [boxId]);
  }

  /**
   * Takes the owner as well as the box, unlike the requests for the player's own boxes, which send
   * the box id without an owner.
   */
  helpWithBox(ownerId: number, boxId: number): void {
    Channel.instance.publish(messages.helpWithBox, [ownerId, boxId]);
  }

  openBox(boxId: number): void {
    Channel.instance.publish(messages.openBox, [boxId]);
  }

  speedUpBox(boxId: number, itemId: number): void {
    Channel.instance.publish(messages.speedUpBox, [boxId, itemId]);
  }

  refreshBoxes(): void {
    Channel.instance.publish(messages.refreshBoxes);
  }

  // ---- the clan's boss

  getFactionCopyInfo(): void {
    Channel.instance.publish(messages.askCopy);
  }

  /**
   * Also called from the bag through the use registered in hearServices.
   */
  addCopyTime([itemId, count]: readonly [itemId: number, count: number]): void {
    Channel.instance.publish(messages.addCopyTime, [itemId, count]);
  }

  /**
   * The kind is 0 for copper and 1 for ingots. The price is not checked here; FactionInspireAlert
   * does that before calling.
   */
  factionReqInspire([kind]: readonly [kind: number]): void {
    Channel.instance.publish(messages.inspire, [kind]);
  }

  getHurtAwardList(): void {
    Channel.instance.publish(messages.askDamage);
  }

  getHurtAward(place: number): void {
    Channel.instance.publish(messages.claimDamage, [place]);
  }
}
