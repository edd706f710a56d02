/*
 * Keeps the latest replies about the six paths and answers from them what the player may still do,
 * how the sects stand and whether the red point is lit. A reply replaces the one before it as a
 * whole, and only then is the event raised, so listeners read the new values. Before the first
 * reply the getters fall back to 0, false or something empty. redDotInit has to run first, as it
 * loads the button order and the daily limits.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Image } from "../../engine/ui/Image";
import type { Replied } from "../../net/message";
import { dropLine, fightLine } from "../bosscity/logLines";
import { CommonLogDialoguePanelInfo } from "../bosscity/logs";
import { BossMapsModel } from "../bossMaps/BossMapsModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCopySixKarmaCfg, type Unit } from "../config/SceneCopySixKarmaCfg";
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { getSceneLimitTimeInfo } from "../jiumentidu/sceneLimitTime";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { sixkarmaFacts } from "./facts";
import type { CopyInfo, lines, sixPaths } from "./messages";
import {
  CHEER_AREAS,
  CHEERED,
  GATHERED,
  HUB,
  LOCAL_MAP,
  MONSTER,
  NORTH_PALACE,
  P,
  SOUTH_PALACE,
  TIMED_MAPS,
  TIMED_SCENE,
} from "./places";

export const SIX_PATHS = 93200;
/**
 * The buttons have another order: redDotInit puts SOUTH before NORTH.
 */
export const [LOCAL, GATHER, NORTH, SOUTH, TIMED] = [93210, 93220, 93230, 93240, 93250] as const;
/**
 * TIMED has no entry, because it covers several maps; mapsOf treats it apart.
 */
const MAPS = new Map<number, number>([
  [LOCAL, LOCAL_MAP],
  [GATHER, HUB],
  [SOUTH, SOUTH_PALACE],
  [NORTH, NORTH_PALACE],
]);

const FATIGUE = 5;

/** [now, at most] */
export type Progress = readonly [current: number, maximum: number];
type Paths = Replied<typeof sixPaths>;
export type Lines = Replied<typeof lines>[1];

/**
 * The first number of a parameter, or 0 if the entry is absent or empty.
 */
const param = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** What the server has said of the six paths: what the player may still do there today, and how the sects stand. */
export class SixKarmaCopyModel extends BossMapsModel<Unit> {
  static get instance(): SixKarmaCopyModel {
    return ModulesUtil.getInstance(SixKarmaCopyModel);
  }

  readonly rpName = "sixKarmaRP";
  /** In the order of their buttons. */
  funcIdList: readonly number[] = [];
  private most = { might: 0, fatigue: 0, cheerRewards: 0, cheers: 0 };
  private _infoCopy: CopyInfo | null = null;
  private _infoKarma: Paths | null = null;
  private readonly lines = new Map<number, Lines>();
  readonly localFuncId = LOCAL;

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(SIX_PATHS, this.rpName);
    this.funcIdList = [LOCAL, GATHER, SOUTH, NORTH, TIMED];
    this.most = {
      might: param(P.might),
      fatigue: param(P.fatigue),
      cheerRewards: param(P.cheerRewards),
      cheers: param(P.cheers),
    };
  }

  // ---- what the server says

  updateCopyInfo(info: CopyInfo): void {
    this._infoCopy = info;
    GlobalData.dispatcher.event("SIXKARMA_COPYINFO");
  }

  GetSixKarmaDataReply(tuple: Paths): void {
    this._infoKarma = tuple;
    // Comes before the event, so that listeners find the local bosses already up to date.
    this.setLocals(tuple[0]);
    GlobalData.dispatcher.event("SIXKARMA_COPYINFO");
  }

  // ---- what the player may still do today

  getSoulProgressInfo(): Progress {
    // Part 1 of the reply holds four daily counters in a fixed order: might, fatigue, rewarded
    // cheers, cheers. Each getter pairs one with its limit from the configuration.
    return [this._infoCopy?.[1][0] ?? 0, this.most.might];
  }

  getBossProgressInfo(): Progress {
    return [this._infoCopy?.[1][1] ?? 0, this.most.fatigue];
  }

  getSoulRewardProgressInfo(): Progress {
    return [this._infoCopy?.[1][2] ?? 0, this.most.cheerRewards];
  }

  getSoulNumProgressInfo(): Progress {
    return [this._infoCopy?.[1][3] ?? 0, this.most.cheers];
  }

  getScore(kind: number): number {
    // Fatigue is the one kind of score kept here; any other kind gives 0.
    return kind === FATIGUE ? this.getBossProgressInfo()[0] : 0;
  }

  getActiveLevel(): number {
    return this._infoCopy?.[5] ?? 0;
  }

  /** More might is of no use: what is there pays for all cheers that still bring something. */
  checkIsEnegyFull(): boolean {
    const [might, most] = this.getSoulProgressInfo();
    // At a cost of 10 and with 3 rewarded cheers left, 30 might is enough even if the limit is
    // 100. With none left, any amount is enough.
    return might >= most || might / param(P.cheerCost) >= this.getSoulRewardProgressInfo()[0];
  }

  checkCanZhunhun(showTip = true): boolean {
    // A cheer needs both the might for one and a cheer left. If both are lacking, the notice names
    // the might.
    const isPoor = this.getSoulProgressInfo()[0] < param(P.cheerCost);
    if (!isPoor && this.getSoulNumProgressInfo()[0] > 0) return true;
    if (showTip) SystemNoticeManager.instance.addNotice(isPoor ? "威势值不足" : "助威奖励达到上限", true);
    return false;
  }

  /** Until when the player may not come back. */
  get cdTime(): number {
    // Kept in sixkarmaFacts, so those who know just the facts see the same moment.
    return sixkarmaFacts.cdTime;
  }

  set cdTime(time: number) {
    sixkarmaFacts.cdTime = time;
  }

  // ---- lines

  /** Who is on which line of a map that has several. */
  getLines(mapId: number): Lines {
    return this.lines.get(mapId) ?? [];
  }

  updateLines(mapId: number, list: Lines): void {
    this.lines.set(mapId, list);
    GlobalData.dispatcher.event("SIXKARMA_LINES", mapId);
  }

  // ---- the sects

  getGloveValue(areaId: number): number {
    // Sects count from 1 and the list from 0. Sect 0 or one beyond the list gives 0.
    return this._infoCopy?.[0][areaId - 1] ?? 0;
  }

  getGloveLevel(areaId: number): number {
    // Part 2 of the reply has a tuple for each sect: level, name of the top player, and whether a
    // reward waits.
    return this._infoCopy?.[2][areaId - 1]?.[0] ?? 0;
  }

  getGloveTopPlayerName(areaId: number): string {
    return this._infoCopy?.[2][areaId - 1]?.[1] ?? "";
  }

  hasBuffReward(areaId: number): boolean {
    return this._infoCopy?.[2][areaId - 1]?.[2] ?? false;
  }

  getGloveMaxAddLevel(): number {
    return this._infoCopy?.[3] ?? 0;
  }

  getGloveAddTimes(): number {
    return this._infoCopy?.[4] ?? 0;
  }

  /** The sect that the player's guild has chosen. */
  get guildSect(): number {
    return this._infoCopy?.[6] ?? 0;
  }

  /** The one that leads; of equals the first. */
  get strongest(): number {
    const mights = this._infoCopy?.[0] ?? [];
    // [5, 9, 9] gives 2. The extra 0 gives an empty list a maximum of 0, which is not found, and
    // -1 + 1 makes 0 for no sect.
    return mights.indexOf(Math.max(0, ...mights)) + 1;
  }

  isMaxGlove(areaId: number): boolean {
    // The second check is needed because strongest names sect 1 even when all of them stand at 0.
    return areaId === this.strongest && this.getGloveValue(areaId) > 0;
  }

  getGloveMaxName(): string {
    return this._infoCopy ? this.getGloveName(this.strongest || 1) : "";
  }

  getGloveName(areaId: number): string {
    return BlendCfg.instance.getStringParam(SceneCopySixKarmaCfg.instance.getNpcBlendIdByAreaId(areaId))?.[0] ?? "";
  }

  /** What a cheer for the sect brings. */
  getCheerRewards(areaId: number): (readonly [itemId: number, count: number])[] {
    const list = BlendCfg.instance.getIntParam(SceneCopySixKarmaCfg.instance.getNpcBlendIdByAreaId(areaId)) ?? [];
    // The parameter is a flat list of pairs: [101, 2, 205, 1] becomes [101, 2] and [205, 1]. An id
    // without a partner gets the count 0.
    return list.flatMap((id, i) => (i % 2 === 0 ? [[id, list[i + 1] ?? 0] as const] : []));
  }

  setGlolveSkin(image: Image, areaId: number): void {
    const isSect = SceneCopySixKarmaCfg.instance.getNpcAreaIdList().includes(areaId);
    image.skin = isSect ? `liuzhuanyangcheng/${SixKarmaCfg.instance.getEquipTabCircleBg(areaId)}` : "";
  }

  // ---- maps and units

  get table(): SceneCopySixKarmaCfg {
    return SceneCopySixKarmaCfg.instance;
  }

  mapsOf(funcId: number): readonly number[] {
    return funcId === TIMED ? TIMED_MAPS : [MAPS.get(funcId) ?? 0];
  }

  isCity4Opening(): boolean {
    const [start, end] = getSceneLimitTimeInfo(TIMED_SCENE);
    // The start belongs to the opening and the end does not: from 100 to 200 it is open at 100 and
    // closed at 200.
    return GlobalData.serverTime >= start && GlobalData.serverTime < end;
  }

  isClosed(funcId: number): boolean {
    return funcId === TIMED && !this.isCity4Opening();
  }

  hasTimes({ objType }: Unit): boolean {
    // Bosses need fatigue left, gathering pays until more might is of no use, and the rest need a
    // cheer that is possible now.
    if (objType === MONSTER) return this.getScore(FATIGUE) > 0;
    return objType === GATHERED ? !this.checkIsEnegyFull() : this.checkCanZhunhun(false);
  }

  /** Nobody follows those who take might: the role goes to that of the guild's sect, without one to that of the leaders. */
  override checkIsFollow(unit: Unit): boolean {
    // Sect 2 matches area CHEER_AREAS + 2. A guild sect of 0 means none chosen, and without a
    // leader sect 1 is taken.
    if (unit.objType === CHEERED) return unit.areaId === CHEER_AREAS + (this.guildSect || this.strongest || 1);
    return super.checkIsFollow(unit);
  }

  // ---- red points

  /** Those who take might call nobody. */
  protected override isCalling(unit: Unit): boolean {
    return unit.objType !== CHEERED && super.isCalling(unit);
  }

  updateRedDot(): void {
    // A waiting reward lights the point even if no path has anything to offer.
    const isLit = this.funcIdList.some((funcId) => this.checkFuncRed(funcId)) || this.isRewardWaiting;
    RedPointCtrl.instance.setRPProperty(this.rpName, isLit);
  }

  get isRewardWaiting(): boolean {
    return this._infoCopy?.[2].some(([boosts, , isWaiting]) => isWaiting && boosts > 0) ?? false;
  }

  // ---- what has happened

  getLogInfo(): CommonLogDialoguePanelInfo {
    return new CommonLogDialoguePanelInfo().addPage("战况记录", (this._infoKarma?.[3] ?? []).map(fightLine));
  }

  getDropInfo(): CommonLogDialoguePanelInfo {
    // Sorts a copy, because sort works in place and would reorder the stored reply. The highest
    // first field comes first.
    const drops = [...(this._infoKarma?.[2] ?? [])].sort(([a], [b]) => b - a);
    return new CommonLogDialoguePanelInfo().addPage("掉落记录", drops.map(dropLine));
  }
}
