/*
 * Carries the arena's traffic between the server and ArenaModel. Replies and unasked changes are
 * written into the model, whose setters tell the views; the public methods mostly publish a
 * request and return nothing, so a caller learns the outcome through those events. Setup
 * subscribes first and then asks for the standing and the duels. A judged duel is the exception to
 * this pattern, as it also opens a result window.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { LOST, WON } from "../result/resultWindows";
import { ArenaModel } from "./ArenaModel";
import * as messages from "./messages";
import { ARENA_MAP } from "./places";

const ARENA = 165;
const LEVEL = 1;

export class ArenaCtrl extends BaseCtrl {
  static get instance(): ArenaCtrl {
    return BaseCtrl.single(ArenaCtrl);
  }

  /**
   * The subscriptions come before the requests, so that a handler is in place for each answer.
   */
  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.arena, this, this.getArenaReply);
    channel.subscribe(messages.leaders, this, this.getArenaRankReply);
    channel.subscribe(messages.duels, this, this.updateArenaChallengeRecord);
    channel.subscribe(messages.duelsChanged, this, this.updateArenaChallengeRecord);
    channel.subscribe(messages.timesChanged, this, this.updateArenaTime);
    channel.subscribe(messages.opponentsChanged, this, this.updateArenaObjs);
    // This reply and the next bring just a code to report; new opponents and times arrive in
    // messages of their own.
    channel.subscribe(messages.othersFound, this, ([code]) => noticeError(code));
    channel.subscribe(messages.coolDownEnded, this, ([code]) => noticeError(code));
    // The handler is asynchronous and void drops its promise, so the channel does not wait for the
    // result window.
    channel.subscribe(messages.duelJudged, this, (judgement) => void this.arenaJudgeAward(judgement));
    this.getArena();
    this.getArenaChallengeRecord();
    FuncOpenCtrl.instance.registeFuncReq(ARENA, messages.askArena);
    ArenaModel.instance.registTime();
  }

  getArena(): void {
    Channel.instance.publish(messages.askArena);
  }

  getArenaRank(): void {
    Channel.instance.publish(messages.askLeaders);
  }

  getArenaChallengeRecord(): void {
    Channel.instance.publish(messages.askDuels);
  }

  /** Asks for other opponents. */
  flushArena(): void {
    Channel.instance.publish(messages.askOthers);
  }

  resetEnterCD(): void {
    Channel.instance.publish(messages.endCoolDown, [ARENA_MAP, LEVEL]);
  }

  /**
   * ArenaModel.selectIndex must already point at this opponent: setPvpInfo takes the second
   * fighter from there and not from objId. It runs before the request, so the two ids are noted by
   * the time the scene is asked for.
   */
  challengeArena(objId: number): void {
    ArenaModel.instance.setPvpInfo();
    void DungeonCtrl.instance.reqEnterScene(ARENA_MAP, LEVEL, [objId]);
  }

  /**
   * Each assignment raises its own event. Listeners to the times run while the old opponents are
   * still in the model.
   */
  private getArenaReply([times, opponents]: readonly [messages.Times, readonly messages.Opponent[]]): void {
    ArenaModel.instance.arenaTimes = times;
    ArenaModel.instance.objs = opponents;
  }

  /**
   * Both setters raise ARENA_RANKS_UPDATE, so listeners run twice; the leader is up to date from
   * the second run on.
   */
  private getArenaRankReply([ranks, first]: readonly [readonly messages.Leader[], messages.Opponent]): void {
    ArenaModel.instance.ranks = ranks;
    ArenaModel.instance.arenaObj = first;
  }

  /**
   * Serves the full answer and later changes alike. A null body or a missing list leaves the
   * records as they are, whereas an empty list replaces them.
   */
  private updateArenaChallengeRecord(body: readonly [readonly messages.Duel[]] | null): void {
    if (body?.[0]) ArenaModel.instance.records = body[0];
  }

  private updateArenaTime([times]: readonly [messages.Times]): void {
    ArenaModel.instance.arenaTimes = times;
  }

  private updateArenaObjs([opponents]: readonly [readonly messages.Opponent[]]): void {
    ArenaModel.instance.objs = opponents;
  }

  /** The server has settled a duel. What its result shows is loaded with the first one. */
  private async arenaJudgeAward(judgement: messages.Judgement): Promise<void> {
    const model = ArenaModel.instance;
    // Stored before anything else, since getResultAwards further down reads rank and bonus from
    // the model.
    model.arenaJudgeAward = judgement;
    const [hasWon] = judgement;
    const { JiuMenArenaWinComponent } = await import("./JiuMenArenaWinComponent");
    const ranks = JiuMenArenaWinComponent.create();
    ranks.show();
    const rewards = model.getResultAwards(hasWon).map(([id, count]) => [id, count] as const);
    if (hasWon) WindowManager.instance.open(WON, [CommonResultUtil.getJiumenLeitaiWin(rewards, ranks)]);
    else WindowManager.instance.open(LOST, [CommonResultUtil.getJiumenLeitaiFail(rewards, ranks)]);
  }
}
