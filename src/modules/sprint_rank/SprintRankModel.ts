/*
 * Keeps what the server tells of the sprints and works out where the player stands and how far the
 * next place is. updateInfo brings the running type and its clock, getInfo the places; both store
 * first, then fire SPRINT_RANK_UPDATE and set the states of the tabs. getTipsInfo doesn't just
 * read: it notes which place its tip is about, and the next getInfo compares that place's old and
 * new power to decide on a warning. Questions about the player's own place depend on curType,
 * which either message can change.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { onceOnField } from "../../game/scene/onceOnField";
import { TraceUtils } from "../../utils/TraceUtils";
import { BackModel } from "../back/BackModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { pownerNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { POSITIONS } from "../config/CompanionCfg";
import { type SprintGrade, SprintRankCfg } from "../config/SprintRankCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MagicWeaponModel } from "../magicweapon/MagicWeaponModel";
import { NO_RANKING, type Ranking } from "../main/Ranking";
import { PartnerModel } from "../partner/PartnerModel";
import { PlayerModel } from "../player/PlayerModel";
import { RideModel } from "../ride/RideModel";
import { SkyeyeModel } from "../skyeye/SkyeyeModel";
import { soaringRankFacts } from "../soaring_rank/facts";
import { TattooModel } from "../tattoo/TattooModel";
import { PsychicModel } from "../tongling/PsychicModel";
import type { EndedSprint, RankNode, RankTuple, SprintState } from "./messages";
import { SprintRankTaskModel } from "./SprintRankTaskModel";
import { rankedLines } from "./types";

const [ENTRY, SOARING, ENDED] = [125, 164, 397];
const CLOSING_RATIO = 56007;
const LAST_PLACE = 20;
const PICTURE = 2;
/** The tabs of the types 1 to 6. */
const TABS = [132, 133, 134, 135, 136, 137];
const [PASSED, TO_COME] = [1, 3];

/**
 * To overtake takes one more than to draw level: a difference of 1000 gives 1001, one of 0 gives
 * 1. A negative one stays as it is, and the tips take it as nothing left to gain.
 */
const gapTo = (difference: number): number => (difference >= 0 ? difference + 1 : difference);

/** The rankings by power of a server's first weeks: each line of growth has its days. */
export class SprintRankModel {
  static get instance(): SprintRankModel {
    return ModulesUtil.getInstance(SprintRankModel);
  }

  readonly rankName = rankedLines.map((line) => line?.name ?? "");
  openState = 0;
  /** 0 while none runs. */
  curType = 0;
  firstName = "";
  /** The latest ranking of each type. */
  readonly rankList = new Map<number, RankTuple>();
  /** The one that has ended last. */
  ended: EndedSprint | null = null;
  private ownEnd = 0;
  /**
   * While it is 0, no change of power can raise a warning.
   */
  private watchedPlace = 0;

  /** The ranking by points takes over the place and the clock of the sprints. */
  get restTm(): number {
    const soaring = soaringRankFacts.ranking();
    return FuncOpenModel.instance.getFuncStateById(SOARING) !== 0 && soaring.type !== 0 ? soaring.end : this.ownEnd;
  }

  // ---- what the server tells

  updateInfo([openState, type, left, firstName]: SprintState): void {
    Object.assign(this, { openState, curType: type, firstName });
    // The message tells the time left, so it is turned into a moment on the server's clock. This
    // comes before the event, whose listeners may read restTm.
    this.ownEnd = left + GlobalData.serverTime;
    GlobalData.dispatcher.event("SPRINT_RANK_UPDATE");
    this.setSprintType(type);
  }

  getInfo([openState, type, ranks]: readonly [number, number, readonly RankTuple[] | null]): void {
    Object.assign(this, { openState, curType: type });
    // Has to come after curType is set and before the loop stores the new lists, because the old
    // power is looked up there.
    const isThreatened = ranks?.some((tuple) => tuple[0] === type && this.hasRivalMoved(tuple)) ?? false;
    for (const tuple of ranks ?? []) this.rankList.set(tuple[0], tuple);
    if (isThreatened) GlobalData.dispatcher.event("SOARING_RANK_CHANG");
    GlobalData.dispatcher.event("SPRINT_RANK_UPDATE");
    this.setSprintType(type);
  }

  /** Whoever was placed hears once how it has ended. */
  GetSprintRankBeforeReply(ended: EndedSprint): void {
    const [type, , , nodes] = ended;
    // A ranking without places is dropped here, so an earlier one stays in ended.
    if (!nodes || nodes.length === 0) return;
    this.ended = ended;
    if (!DeviceInfoManager.isIOSShenhe()) onceOnField(() => WindowManager.instance.open(ENDED, [type]));
  }

  /** The place that the latest tip spoke of has a new power, close enough to matter. */
  private hasRivalMoved([type, , , nodes]: RankTuple): boolean {
    const place = this.watchedPlace;
    if (place === 0) return false;
    const before = this.getInfoByRank(type, place);
    if (!before) {
      TraceUtils.log(`名次：  ${place}没人  刷新`);
      return false;
    }
    const now = nodes.find((node) => node[0] === place);
    // A power of 0 or a place that is now empty counts as no move. Neither does a new holder with
    // the very same power, as ids aren't compared.
    if (!before[2] || !now?.[2] || before[2] === now[2]) return false;
    const [first, second] = [1, 2].map((rank) => this.getInfoByRank(type, rank)?.[2] ?? 0) as [number, number];
    if (this.myOne() && this.isTwo()) {
      // The lead as a share of the first's power: 100000 against 95000 gives 0.05, which is within
      // a ratio of 0.1. Without the config row the limit is 0.
      return (first - second) / first <= (BlendCfg.instance.getIntParam(CLOSING_RATIO)?.[0] ?? 0);
    }
    return this.MyTwo();
  }

  /** Past types can be looked at, the others are still to come. */
  private setSprintType(type: number): void {
    const functions = FuncOpenModel.instance;
    if (!functions.getFuncNeedShow(ENTRY)) return;
    // With type 3 running, tabs 1 and 2 are passed and 3 to 6 get TO_COME, the running one among
    // them. Type 7 makes all six passed.
    for (const [i, funcId] of TABS.entries()) functions.setActionOpen(funcId, i + 1 < type ? PASSED : TO_COME);
  }

  // ---- who stands where

  getInfoById(type: number, playerId: number): RankNode | null {
    return this.rankList.get(type)?.[3].find((node) => node[3] === playerId) ?? null;
  }

  getInfoByRank(type: number, place: number): RankNode | null {
    return this.rankList.get(type)?.[3].find((node) => node[0] === place) ?? null;
  }

  private get own(): RankNode | null {
    return this.getInfoById(this.curType, PlayerModel.instance.actorId);
  }

  myOne(): boolean {
    return this.own?.[0] === 1;
  }

  MyTwo(): boolean {
    return this.own?.[0] === 2;
  }

  isTwo(): boolean {
    return this.getInfoByRank(this.curType, 2) !== null;
  }

  /** How far the player has come in what a type ranks. */
  getRankLv(type: number): number {
    switch (type) {
      case 1:
        return Math.max(...POSITIONS.map((at) => PartnerModel.instance.getGroupDataByGroup(at)?.groupLevel ?? 0));
      case 2:
        return RideModel.instance.getRankLv();
      case 3:
        return MagicWeaponModel.instance.getRankLv();
      case 4:
        return BackModel.instance.getRankLv();
      case 5:
        return SkyeyeModel.instance.getRankLv();
      case 6:
        return TattooModel.instance.getRankLv();
      case 7:
        return PsychicModel.instance.getRankLv();
      default:
        return 0;
    }
  }

  getOpenDayByType(type: number): number {
    return SprintRankCfg.instance.getCfgsByGrade(type, 0)?.openDay ?? 0;
  }

  // ---- how far the next place is

  /** Null when nothing is missing. Whoever stands at the place of the tip is watched from then on. */
  getTipsInfo(): readonly [first: string, second: string] | null {
    const { own, curType } = this;
    if (curType === 0) return null;
    // The first has nobody to overtake, so the tip turns round and tells the lead over the second.
    if (own?.[0] === 1) return this.leadOf(own);
    const cfg = SprintRankCfg.instance;
    // A lower grade is a better one. Ranked players aim at the grade above theirs, not at the
    // place right before them: with grades for places 1, 2-3 and 4-50, place 5 is in grade 2, so
    // grade 1 is the target and its last place, 3, the one to beat.
    const grade = own ? (cfg.getGradeByRank(curType, own[0]) ?? 0) - 1 : cfg.getGradeByRank(curType, LAST_PLACE);
    const place = own ? (cfg.getMaxMingCiByGrade(curType, grade ?? -1) ?? 0) : LAST_PLACE;
    const target = cfg.getCfgsByGrade(curType, grade ?? -1);
    // Players outside the list have no power there, so it is taken from the task of the type, or 0
    // while no task is known.
    const gap = own
      ? this.gapOfRanked(own, place, target)
      : this.gapOfOthers(SprintRankTaskModel.instance.taskList.get(curType)?.[5] ?? 0, target);
    // Set before the early return, so the place is watched even when no tip comes out.
    this.watchedPlace = place;
    const colour = own ? "#aee555" : "#2be45e";
    const marked = (value: string | number): string => `<span style='color:${colour}'>${value}</span>`;
    if (gap <= 0) return null;
    return [`您还差${marked(pownerNumToString(gap))}战力超过第${marked(place)}名`, target?.tip ?? ""];
  }

  private leadOf([, , power]: RankNode): readonly [string, string] | null {
    const second = this.getInfoByRank(this.curType, 2);
    const gap = second ? gapTo(power - second[2]) : power;
    this.watchedPlace = 2;
    if (gap <= 0) return null;
    return [`第2名还差<span style='color:#aee555'>${pownerNumToString(gap)}</span>战力将超过你`, ""];
  }

  private gapOfRanked([, , power]: RankNode, place: number, target: SprintGrade | undefined): number {
    // 0 stands for no better grade found and ends in no tip.
    if (place === 0) return 0;
    const holder = this.getInfoByRank(this.curType, place);
    if (holder) return gapTo(holder[2] - power);
    // A free place asks for no more than the floor: 85000 against 81000 leaves 4000, without the
    // extra one.
    return target ? target.floor - power : 0;
  }

  private gapOfOthers(power: number, target: SprintGrade | undefined): number {
    if (!target) return 0;
    const last = this.getInfoByRank(this.curType, LAST_PLACE);
    // Below the floor, or with place 20 free, the floor is the goal. From there on it is the
    // holder of place 20, who has to be beaten by one.
    return power < target.floor || !last ? target.floor - power : gapTo(last[2] - power);
  }

  // ---- for the main screen

  ranking(): Ranking {
    const best = SprintRankCfg.instance.getCfgsByGrade(this.curType, 0);
    if (!best) return NO_RANKING;
    return {
      type: this.curType,
      isRunning: this.openState === 1,
      end: this.restTm,
      firstName: this.firstName,
      namePicture: `right_top/${rankedLines[this.curType]?.picture}.png`,
      prize: {
        rewards: best.rewards,
        exteriorId: best.exteriorId,
        isPicture: best.entryKind === PICTURE,
        floats: best.entryFloats === 1,
      },
      firstModel: null,
      pushItems: best.pushItems,
      isFirst: this.myOne(),
      hasSecond: this.isTwo(),
      // A call, not a value, as getTipsInfo also sets the watched place: building a Ranking leaves
      // that untouched.
      gap: () => this.getTipsInfo(),
    };
  }
}
