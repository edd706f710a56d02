/*
 * Sends the requests about rankings and puts the replies into PlayerRankingModel. Callers get no
 * result back: for several replies a dispatcher event tells the views to read the model. Requests
 * made through `ask` are remembered and sent again when the server's day changes, while those
 * published directly go out once. `setup` has to run first, as it subscribes to the replies.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Body } from "../../net/codec";
import type { MessageId, Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { MainCtrl } from "../main/MainCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { PlayerRankingModel } from "./PlayerRankingModel";

export const RANKINGS = 901756;
const SERVER_TYPES = [0, 1];

/** Asks for rankings, wherever somebody shows one. */
export class PlayerRankingCtrl extends BaseCtrl {
  static get instance(): PlayerRankingCtrl {
    return BaseCtrl.single(PlayerRankingCtrl);
  }

  /** What has been asked for since the login, the latest last. */
  private readonly asked = new Map<string, () => void>();

  override setup(): void {
    // Looks the model up when a reply arrives, not while subscribing.
    const model = (): PlayerRankingModel => PlayerRankingModel.instance;
    Channel.instance
      .subscribe(messages.rank, this, (reply) => model().updateRank(reply))
      .subscribe(messages.rankLook, this, this.lookArrived)
      .subscribe(messages.ownRecord, this, this.recordArrived)
      .subscribe(messages.liked, this, this.liked)
      .subscribe(messages.breakdown, this, this.breakdownArrived)
      .subscribe(messages.ownRank, this, this.ownRankArrived)
      .subscribe(messages.milestones, this, this.milestonesReached)
      .subscribe(messages.milestonesClaimed, this, this.milestonesClaimed)
      .subscribe(messages.rankChanged, this, (reply) => model().UpdateRankReply(reply))
      .subscribe(messages.nineDoors, this, (reply) => model().getNinedoorRankReply(reply))
      .subscribe(messages.guildRanks, this, (reply) => model().updateGuilds(reply));
    // The small k is part of the event's name; a listener under another spelling would not be
    // called.
    GlobalData.dispatcher.on("RANk_CHANGE", this, this.noticeChange);
    GlobalData.dispatcher.on("SERVER_DAY_CHANGE", this, this.askAgain);
    // Asked for at once, so that the milestones are checked without any page being opened.
    this.RankUserReq();
  }

  /** Asks for a ranking, and again whenever a day begins: its page may be open when the places of a week begin anew. */
  ask<T extends Body>(id: MessageId<T>, ...content: T extends null ? [] : [body: T]): void {
    const send = (): void => Channel.instance.publish(id, ...content);
    // The body becomes part of the key, [3, 1] as "3,1", so each pair of rank type and server type
    // is remembered on its own.
    const ranking = `${id} ${content}`;
    // Setting a key that a Map already has keeps its old position; deleting it first moves it to
    // the end. A ranking asked for twice is still sent only once when the day changes.
    this.asked.delete(ranking);
    this.asked.set(ranking, send);
    send();
  }

  private askAgain(): void {
    // The stored functions only publish. Going through `ask` here would delete and add entries
    // during the loop, and the loop would meet them again without end.
    for (const send of this.asked.values()) send();
  }

  getRank(rankType: number, serverType: number): void {
    this.ask(messages.askRank, [rankType, serverType]);
  }

  /** Asks for both: with the ranking the player's own place in it is there, also below all that are listed. */
  getRankWithOwn(rankType: number, serverType: number): void {
    // Both requests are remembered separately, so a new day repeats both.
    this.askOwnRank(rankType, serverType);
    this.getRank(rankType, serverType);
  }

  getActorRankShow(serverType: number, actorId: number): void {
    // Published directly: a look at one player isn't repeated when the day changes.
    Channel.instance.publish(messages.askRankLook, [serverType, actorId]);
  }

  RankUserReq(): void {
    Channel.instance.publish(messages.askOwnRecord);
  }

  like(category: number, actorId: number): void {
    Channel.instance.publish(messages.like, [category, actorId]);
  }

  askBreakdown(): void {
    Channel.instance.publish(messages.askBreakdown);
  }

  askOwnRank(rankType: number, serverType: number): void {
    this.ask(messages.askOwnRank, [rankType, serverType]);
  }

  /** Takes all that waits in one ranking. */
  claimMilestones(serverType: number, rankType: number): void {
    Channel.instance.publish(messages.claimMilestones, [serverType, rankType]);
  }

  private noticeChange(): void {
    const model = PlayerRankingModel.instance;
    // Only a change in the ranking that is current now is announced; without one there, no notice
    // appears.
    const change = model._rankChangeMap.get(MainCtrl.instance.getCurrentRankType());
    if (change) SystemNoticeManager.instance.addNotice(model.getRankChangeStr(change));
  }

  private lookArrived(reply: Replied<typeof messages.rankLook>): void {
    // Stored before the event, because listeners are told without the reply and have to read it
    // from the model.
    PlayerRankingModel.instance.rankShowRely = reply;
    GlobalData.dispatcher.event("GET_ACTOR_RANK_SHOW_REPLY");
  }

  private recordArrived(reply: Replied<typeof messages.ownRecord>): void {
    PlayerRankingModel.instance.rankUserRely = reply;
    // Comes before the event, so that the milestones have been checked against the new record when
    // the views hear of it.
    this.checkMilestones();
    GlobalData.dispatcher.event("RANk_USER_RES");
  }

  private liked([code, category, left]: Replied<typeof messages.liked>): void {
    // Any code but 0 is an error and leaves the counted likes as they were.
    if (code !== 0) noticeError(code);
    else PlayerRankingModel.instance.addLike(category, left);
  }

  private breakdownArrived(reply: Replied<typeof messages.breakdown>): void {
    PlayerRankingModel.instance.powerAndExp = reply;
    GlobalData.dispatcher.event("RANK_POWER_EXP");
  }

  private ownRankArrived(reply: Replied<typeof messages.ownRank>): void {
    PlayerRankingModel.instance.ownRank = reply;
    GlobalData.dispatcher.event("GET_ACTOR_RANK_DATA_REPLY");
  }

  private milestonesReached(reply: Replied<typeof messages.milestones>): void {
    PlayerRankingModel.instance.updateMilestones(reply);
    // Checked after the model has taken the reply, as the check works on what it holds.
    this.checkMilestones();
  }

  private milestonesClaimed([code]: Replied<typeof messages.milestonesClaimed>): void {
    if (code !== 0) noticeError(code);
    else this.RankUserReq();
  }

  private checkMilestones(): void {
    // Goes through both server types each time, whichever of them the reply was about.
    for (const serverType of SERVER_TYPES) PlayerRankingModel.instance.checkDsRankRP(serverType, RANKINGS);
  }
}
