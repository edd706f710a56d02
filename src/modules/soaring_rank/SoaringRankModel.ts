/*
 * Holds the state of the ranking by points and works out from it the red point, the tips and the
 * data for the main screen. Messages overwrite the state and then raise an event, so whatever
 * needs the old values has to compare before storing. getTipsInfo and compare are tied together:
 * the first notes which place matters to the player, the second watches that place when a new list
 * comes in. Lists are kept twice, by place and by player id.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { onceOnField } from "../../game/scene/onceOnField";
import { TraceUtils } from "../../utils/TraceUtils";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { SoaringRankCfg } from "../config/SoaringRankCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { NO_RANKING, type Ranking } from "../main/Ranking";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { rankedLines } from "../sprint_rank/types";
import { ClaimState } from "../widgets/Claimable";
import type { EndedSoaring, ScoreTask, SoaringNode } from "./messages";

const [SOARING, ENDED] = [164, 396];
const CLOSING_RATIO = 56007;
const LAST_PLACE = 50;
const PICTURE = 2;
const RUNNING = 0;

/**
 * To pass somebody takes one point more than the difference: 30 behind gives 31, level gives 1. A
 * negative difference stays as it is and counts as nothing lacking.
 */
const gapTo = (difference: number): number => (difference >= 0 ? difference + 1 : difference);
/**
 * Nodes are read by position: place, name, points, player id, grade.
 */
const byRank = (nodes: readonly SoaringNode[]) => new Map(nodes.map((node) => [node[0], node]));
const byPlayer = (nodes: readonly SoaringNode[]) => new Map(nodes.map((node) => [node[3], node]));

/** The ranking by points that follows the sprints: who spends the item of the running type rises in it. */
export class SoaringRankModel {
  static get instance(): SoaringRankModel {
    return ModulesUtil.getInstance(SoaringRankModel);
  }

  openState = 0;
  /** 0 while none runs. */
  curType = 0;
  /**
   * A moment on the server's clock, not a duration.
   */
  restTm = 0;
  firstName = "";
  /** 0 while it runs; it counts as over until the server says otherwise. */
  endFlag = 1;
  nodeList: ReadonlyMap<number, SoaringNode> = new Map();
  nodeListByObjId: ReadonlyMap<number, SoaringNode> = new Map();
  taskId = 1001;
  /**
   * Starts as claimed, so the red point stays dark until the server reports the task.
   */
  state: number = ClaimState.claimed;
  /** The player's points. */
  param = 0;
  historyType = 1;
  historyRankArr: ReadonlyMap<number, SoaringNode> = new Map();
  soaringRankHistoryList: readonly SoaringNode[] = [];
  myHistoryRankInfo: SoaringNode | null = null;
  /** The one that has ended last. */
  ended: EndedSoaring | null = null;
  /**
   * The place last used by getTipsInfo; 0 until a tip has been worked out, and then compare
   * watches no place.
   */
  private comparedPlace = 0;
  /**
   * Whether nodeList can serve as the state from before. It is false at first and after a change
   * of type, so lists of different lines aren't compared.
   */
  private hasRanking = false;
  /**
   * The share of the leader's points within which the second counts as close. If the setting is
   * absent it is 0, and then only a second who is level or ahead does.
   */
  private readonly closingRatio = BlendCfg.instance.getIntParam(CLOSING_RATIO)?.[1] ?? 0;

  // ---- what the server tells

  getInfo([openState, type, left, firstName, nodes, endFlag]: readonly [
    ...state: readonly [number, number, number, string],
    nodes: readonly SoaringNode[] | null,
    endFlag: number,
  ]): void {
    this.keep([openState, type, left, firstName]);
    this.endFlag = endFlag;
    if (nodes) {
      // Has to run before the maps are replaced, since it reads the old ones. A message without
      // nodes leaves the list alone.
      if (this.hasRanking) this.compare(nodes);
      [this.nodeList, this.nodeListByObjId] = [byRank(nodes), byPlayer(nodes)];
    }
    GlobalData.dispatcher.event("SOARING_RANK_UPDATE");
    this.setRP();
    this.hasRanking = true;
  }

  updateInfo(state: readonly [number, number, number, string]): void {
    // Compared before getInfo2 overwrites curType; afterwards the change could no longer be seen.
    if (state[1] !== this.curType) {
      // What comes next is the ranking of another line.
      this.hasRanking = false;
      GlobalData.dispatcher.event("SOARING_RANK_HUODONG_CHANG");
    }
    this.getInfo2(state);
  }

  /**
   * Carries neither list nor endFlag; both stay as they were.
   */
  getInfo2(state: readonly [number, number, number, string]): void {
    this.keep(state);
    GlobalData.dispatcher.event("SOARING_RANK_ITEM_UPDATE");
    this.setRP();
  }

  private keep([openState, type, left, firstName]: readonly [number, number, number, string]): void {
    // The time left becomes an end: 5000 left at 20000 gives 25000.
    Object.assign(this, { openState, curType: type, firstName, restTm: left + GlobalData.serverTime });
  }

  getInfoIntegral([type, taskId, state, score, endFlag]: ScoreTask): void {
    Object.assign(this, { curType: type, taskId, state, param: score, endFlag });
    GlobalData.dispatcher.event("SOARING_RANK_LIONQU_UPDATE");
    this.setRP();
  }

  /**
   * Both comparisons come before getInfoIntegral, which overwrites type and points. A player in
   * first place isn't told about his own gain.
   */
  updateInfoIntegral(task: ScoreTask): void {
    if (task[0] !== this.curType) GlobalData.dispatcher.event("SOARING_RANK_HUODONG_CHANG");
    const hasMoved = !this.myOne() && task[3] !== this.param;
    this.getInfoIntegral(task);
    if (!hasMoved) return;
    // Called for its side effect: the place to watch may shift with the new points. The tip itself
    // is dropped.
    this.getTipsInfo();
    GlobalData.dispatcher.event("SOARING_RANK_CHANG", [true]);
  }

  /** Whoever was placed hears once how it has ended. */
  GetFeishengRankBeforeReply(ended: EndedSoaring): void {
    const [type, , , nodes] = ended;
    // Nobody placed means nothing to show, and the result kept before stays.
    if (!nodes || nodes.length === 0) return;
    // Stored before the window opens, because the dialog reads it back through endedRankings.
    this.ended = ended;
    if (!DeviceInfoManager.isIOSShenhe()) onceOnField(() => WindowManager.instance.open(ENDED, [type]));
  }

  GetFeishengRankHistory([, type, , , nodes]: readonly [number, number, number, string, readonly SoaringNode[]]): void {
    if (type === 0) TraceUtils.log("昨日排行比拼类型错误。当前为0，显示默认1");
    // Type 0 is replaced by 1, so the panel looks up the rewards of an actual type.
    this.historyType = type || 1;
    this.soaringRankHistoryList = nodes;
    this.historyRankArr = byRank(nodes);
    this.myHistoryRankInfo = byPlayer(nodes).get(PlayerModel.instance.actorId) ?? null;
    GlobalData.dispatcher.event("SOARING_RANK_UPDATE");
  }

  /** Tells whoever is threatened, or has been moved by others; goes by the ranking from before. */
  private compare(nodes: readonly SoaringNode[]): void {
    // All of this still describes the old list, as getInfo replaces the maps only afterwards.
    const [isFirst, isSecond, own] = [this.myOne(), this.MyTwo(), this.own];
    const best = this.nodeList.get(1)?.[2] ?? 0;
    for (const [rank, , score, id] of nodes) {
      // The player's own points changed, which doesn't matter to whoever was first.
      let hasChanged = own !== undefined && id === own[3] && score !== own[2] && !isFirst;
      let isDone = false;
      if (this.comparedPlace !== 0 && rank === this.comparedPlace) {
        const before = this.nodeList.get(rank);
        // The watched place was empty before; its being taken concerns the first and the second.
        if (!before) hasChanged ||= isFirst || isSecond;
        else if (before[2] !== 0 && before[2] !== score) {
          // With 1000 for the leader and 960 for the second before, the distance is 40 / 1000 =
          // 0.04, which is close at a ratio of 0.05. The points from before count, not the new
          // ones.
          isDone = isFirst && (best - before[2]) / best <= this.closingRatio;
          hasChanged ||= isDone || (!isFirst && isSecond);
        }
      }
      // Raised inside the loop, so the player's own row and the watched place can each cause it.
      // Once the leader has been warned the rest is skipped.
      if (hasChanged) GlobalData.dispatcher.event("SOARING_RANK_CHANG");
      if (isDone) return;
    }
  }

  // ---- who stands where

  private get own(): SoaringNode | undefined {
    // Undefined while the player isn't in the list.
    return this.nodeListByObjId.get(PlayerModel.instance.actorId);
  }

  myOne(): boolean {
    return this.own?.[0] === 1;
  }

  MyTwo(): boolean {
    return this.own?.[0] === 2;
  }

  isTwo(): boolean {
    return this.nodeList.has(2);
  }

  /**
   * Lit only if the task can be claimed, the ranking runs and the function is open. It is called
   * after each of these may have changed.
   */
  setRP(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(SOARING);
    const canClaim = this.state === ClaimState.ready && this.endFlag === RUNNING;
    RedPointCtrl.instance.setRPProperty("soaringRankRP", canClaim && isOpen);
  }

  // ---- how far the next place is

  /** Null when nothing is missing. The place of the tip is compared from then on. */
  getTipsInfo(): readonly [first: string, second: string] | null {
    const { own, curType, param } = this;
    const cfg = SoaringRankCfg.instance;
    const rowAt = (rank: number) => cfg.getCfgsByGrade(curType, cfg.getGradeByRank(rank) ?? -1);
    // The leader is told how far the second is from passing him: 500 against 470 gives 31. With
    // nobody second, the points that place requires are taken instead: 500 against 300 gives 200.
    if (own?.[0] === 1) {
      this.comparedPlace = 2;
      const second = this.nodeList.get(2);
      const gap = second ? gapTo(param - second[2]) : param - (rowAt(2)?.score ?? param);
      return gap > 0 ? [`第2名还差<span style='color:#aee555'>${gap}</span>积分将超过你`, ""] : null;
    }
    // Grade 0 is the best, so the next goal is the grade one lower than the player's own. Somebody
    // not placed aims at place 50.
    const place = own ? (cfg.getMaxMingCiByGrade(curType, own[4] - 1) ?? 0) : LAST_PLACE;
    const target = own ? cfg.getCfgsByGrade(curType, own[4] - 1) : rowAt(LAST_PLACE);
    const holder = this.nodeList.get(place);
    this.comparedPlace = place;
    // Somebody not placed first has to reach the required points, whoever holds the place.
    const isShort = !own && target !== undefined && param < target.score;
    const isKnown = place > 0 && (own !== undefined || target !== undefined);
    // If place 50 requires 100 and its holder has 130, a player with 80 lacks 100 - 80 = 20; with
    // 100 he is measured against the holder and lacks 31. Without a holder the required points
    // decide; without a known place the gap is 0 and there is no tip.
    const gap = !isKnown ? 0 : holder && !isShort ? gapTo(holder[2] - param) : (target?.score ?? param) - param;
    const marked = (value: number): string => `<span style='color:#168a17'>${value}</span>`;
    return gap > 0 ? [`您还差${marked(gap)}积分超过第${marked(place)}名`, target?.tip ?? ""] : null;
  }

  // ---- for the main screen

  ranking(): Ranking {
    // The row of grade 0 holds the first prize and the item that earns points. Without it there is
    // nothing to show.
    const best = SoaringRankCfg.instance.getCfgsByGrade(this.curType, 0);
    if (!best) return NO_RANKING;
    return {
      type: this.curType,
      isRunning: this.endFlag === RUNNING,
      end: this.restTm,
      firstName: this.firstName,
      namePicture: `right_top/${rankedLines[this.curType]?.picture}.png`,
      prize: {
        rewards: best.rewards,
        exteriorId: best.exteriorId,
        isPicture: best.entryKind === PICTURE,
        floats: best.floats === 1,
      },
      firstModel: null,
      pushItems: [best.scoreItem],
      isFirst: this.myOne(),
      hasSecond: this.isTwo(),
      // Worked out on each call, unlike the other values, which are fixed when ranking is called.
      // Calling it also sets the watched place.
      gap: () => this.getTipsInfo(),
    };
  }
}
