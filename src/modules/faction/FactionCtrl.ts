import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { MessageId, Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { CLAN_CONTRIBUTION, registerCurrency } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FactionModel } from "./FactionModel";
import { factionFacts } from "./facts";
import * as messages from "./messages";

const CLAN = 158;
const INVITATION = 901843;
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
    this.nineDoorInfoReplyFlag = false;
    this.model.initRP();
    for (const id of CODES) this.hear(id, ([code]) => void (code === 0 || noticeError(code)));
    this.hear(messages.mainClanJoined, ([code]) => {
      if (code === 0) GlobalData.dispatcher.event("JIUMEN_JOIN_SUCCESSFUL");
      else noticeError(code);
    });
    this.hear(messages.applicants, ([list]) => {
      this.model.requestJoinList = list;
    });
    this.hear(messages.clans, ([clans, appliedTo]) => {
      this.model.requestList = appliedTo;
      this.model.factionList = clans;
    });
    this.hear(messages.invitation, (clan) => WindowManager.instance.open(INVITATION, clan));
    this.hear(messages.ownClan, (own) => this.ownClanArrived(own));
    this.hear(messages.clan, (info) => {
      this.model.ninedoorIninfo = info;
      this.nineDoorInfoReplyFlag = true;
      this.model.checkTiduRP();
      GlobalData.dispatcher.event("FACTION_INFO");
    });
    this.hear(messages.members, (lists) => {
      this.model.ninedoorMemberInfo = lists;
    });
    registerCurrency(CLAN_CONTRIBUTION, () => this.model.contribution);
    RedPointCtrl.instance.registerFuncIDPropertys(CLAN, ["factionApplyJoinRP"]);
    // Until the clans open, nobody is kept from anything for want of one.
    factionFacts.hasNineDoor = () => this.model.hasNineDoor || !FuncOpenModel.instance.getFuncIsOpen(CLAN);
    factionFacts.join = (clanId) => this.joinFaction([clanId, APPLY]);
  }

  private hear<M extends MessageId>(id: M, take: (body: Replied<M>) => void): void {
    Channel.instance.subscribe(id, this, take as never);
  }

  private ownClanArrived([post, contribution, level, coolDown, examine, limit, skills]: Replied<
    typeof messages.ownClan
  >): void {
    const { model } = this;
    Object.assign(model, { post, contribution, lv: level, cd: coolDown, examine, limit, getShowSkillIds: skills });
    model.checkSkillRP();
    GlobalData.dispatcher.event("FACTION_INFO");
  }

  // ---- joining

  getFactionList(): void {
    Channel.instance.publish(messages.askClans);
  }

  joinFaction([clanId, flag]: readonly [clanId: number, flag: number]): void {
    Channel.instance.publish(messages.joinClan, [clanId, flag]);
  }

  ninedoorJoin(): void {
    Channel.instance.publish(messages.joinMainClan);
  }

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
}
