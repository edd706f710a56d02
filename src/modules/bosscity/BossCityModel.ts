/*
 * Holds what the server reports of the ancient cities and answers from it whether a unit still
 * pays, when the last city opens, how guilds rank and which red points are lit. Replies arrive
 * through the Get…Reply and Sync… methods, which store their tuple and then fire an event on the
 * global dispatcher, so listeners read the new state through the getters. Two replies write the
 * same counters of remaining wins. A city reply can also plan a further request for the moment of
 * the next revival, and countAnew gives that chain a fresh budget.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BossMapsModel } from "../bossMaps/BossMapsModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { NpcCfg } from "../config/NpcCfg";
import { type CityUnit, SceneCopyJingJueCfg } from "../config/SceneCopyJingJueCfg";
import { jiazuFacts } from "../jiazu/facts";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { bossCityFacts } from "./facts";
import { type GuildSlot, guildSlots } from "./guildSlots";
import { dropLine, fightLine } from "./logLines";
import { CommonLogDialoguePanelInfo } from "./logs";
import * as messages from "./messages";
import { openingAt, openingsOf } from "./openings";
import { BOSS, CRYSTALS, cities, LOCAL_CITY, LOCAL_MAP, OTHER_WORLD, P } from "./places";

const DAY = 86_400_000;
const REFRESH_MS = 600_000;
const RED_DOT_MS = 1500;
const MOST_REQUESTS = 5;
const RED_POINTS = ["bossCityRP1", "bossCityRP2", "bossCityRP3", "bossCityRP4"] as const;

/**
 * A missing parameter becomes an empty list, so the fallback at the place of use applies instead
 * of an exception.
 */
const param = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];
type Energy = readonly [gathered: number, needed: number];

/** What the server has said of the ancient cities. */
export class BossCityModel extends BossMapsModel<CityUnit> {
  static get instance(): BossCityModel {
    return ModulesUtil.getInstance(BossCityModel);
  }

  private data: messages.CityData | null = null;
  private limits: messages.Limits | null = null;
  /**
   * Indexed by type minus one, as in getScore. Both the limits reply and SyncAncientCityData
   * replace it, so whichever comes last counts.
   */
  private left: messages.Left = [0, 0, 0];
  private guilds: readonly messages.GuildPoints[] = [];
  private scenePoint = 0;
  readonly funcIdList = cities.map(({ funcId }) => funcId);
  readonly localFuncId = LOCAL_CITY;
  /**
   * Counts the requests made by askAgain since countAnew; at MOST_REQUESTS no further one is
   * planned.
   */
  private requests = 0;

  /** Until when the player rests before he may come back. */
  get cdTime(): number {
    return bossCityFacts.cdTime;
  }

  set cdTime(time: number) {
    bossCityFacts.cdTime = time;
  }

  // ---- what the server says

  GetAncientCityDataReply(tuple: messages.CityData): void {
    this.data = tuple;
    // Runs before the event, so that listeners find the base class already supplied with the new
    // units.
    this.setLocals(tuple[0]);
    GlobalData.dispatcher.event("AncientCityDataUpdate");
    timer.after(RED_DOT_MS, this, this.updateRedDot);
    // With no units Math.min gives Infinity, which the finite check below turns away. If the
    // smallest time is 5 seconds ahead, the cities are asked for again in 5 seconds; if it has
    // already passed, nothing is planned.
    const earliest = Math.min(...tuple[0].map(([, revives]) => revives));
    const wait = earliest - GlobalData.serverTime;
    if (!Number.isFinite(wait) || wait <= 0 || this.requests >= MOST_REQUESTS) return;
    timer.after(wait, this, this.askAgain);
  }

  private askAgain(): void {
    this.requests++;
    Channel.instance.publish(messages.askCity);
  }

  /** Somebody looks at the cities: what comes back is asked for again. */
  countAnew(): void {
    this.requests = 0;
  }

  GetAncientCityLimitInfoReply(limits: messages.Limits): void {
    this.limits = limits;
    this.left = limits[3];
    GlobalData.dispatcher.event("GetAncientCityLimitInfoUpdate");
  }

  GetFamilyAncientCityPointRankReply([rows]: readonly [readonly messages.GuildPoints[]]): void {
    this.guilds = rows;
    GlobalData.dispatcher.event("AncientCityCityPointUpdate");
  }

  SyncFamilyAncientCityPoint([points]: readonly [number]): void {
    this.scenePoint = points;
    GlobalData.dispatcher.event("AncientCityCityPointUpdate");
  }

  SyncAncientCityData([left]: readonly [messages.Left]): void {
    this.left = left;
    GlobalData.dispatcher.event("AncientCityDataUpdate");
  }

  // ---- what can still be won

  /** 1 kills, 2 crystals, 3 those of the dragon. */
  getScore(type: number): number {
    // Types count from 1, the array from 0; an unknown type yields 0, which callers read as used
    // up.
    return this.left[type - 1] ?? 0;
  }

  getTotal(type: number): number {
    return param(P.allowances)[type - 1] ?? 0;
  }

  getRemainedCollectTimeByNpcId(npcId: number): number {
    // Everything that isn't in the CRYSTALS function, an unknown NPC included, draws on the third
    // counter.
    return this.getScore(NpcCfg.instance.getCfgById(npcId)?.funcId === CRYSTALS ? 2 : 3);
  }

  hasTimes({ occ, mapId, objType }: CityUnit): boolean {
    // The local map has no daily limit, so its units pass before any counter is looked at.
    if (mapId === LOCAL_MAP) return true;
    return objType === BOSS ? this.getScore(1) > 0 : this.getRemainedCollectTimeByNpcId(occ) > 0;
  }

  checkHasTimeByOccId(occ: number): boolean {
    const unit = this.table.getCfgByOccId(occ);
    return unit !== null && this.hasTimes(unit);
  }

  // ---- cities and units

  get table(): SceneCopyJingJueCfg {
    return SceneCopyJingJueCfg.instance;
  }

  mapsOf(funcId: number): readonly number[] {
    return cities.flatMap((city) => (city.funcId === funcId ? [city.mapId] : []));
  }

  isClosed(funcId: number): boolean {
    return funcId === OTHER_WORLD && !this.isCity4Opening()[0];
  }

  // ---- the last city

  isCity4Opening(): readonly [isOpen: boolean, hasCrystals: boolean] {
    // The two values are independent: the crystal flag comes from the last limits reply and may be
    // set while no opening runs.
    return [openingAt(GlobalData.serverTime) !== null, this.limits?.[4] === 1];
  }

  /** What has been gathered for the next opening and for its crystals, and what they take. */
  get energies(): readonly [opening: Energy, crystals: Energy] {
    const [energy = 0, used = 0, gathered = 0] = this.limits ?? [];
    // What was used is subtracted for openings but not for crystals. The fallback of 1 keeps the
    // needed amount above zero when the parameter is missing.
    return [
      [energy - used, param(P.openEnergy)[0] ?? 1],
      [gathered, param(P.gatherEnergy)[0] ?? 1],
    ];
  }

  /** For how many openings, and for how many with crystals, there is energy. */
  getScene4OpenCount(): readonly [openings: number, crystals: number] {
    if (!this.limits) return [0, 0];
    const [energy, used, gathered] = this.limits;
    const [forOpening = 1, forCrystals = 1] = [param(P.openEnergy)[0], param(P.gatherEnergy)[0]];
    // Partial energy doesn't count: with 250 energy, 40 used and 100 needed, 210 / 100 gives 2
    // openings.
    return [Math.floor((energy - used) / forOpening), Math.floor(gathered / forCrystals)];
  }

  /** When it opens next or, when asked for that, when the opening that runs ends. */
  getScene4NextOpenTime(checkGoing: boolean): number {
    const now = GlobalData.serverTime;
    // Relies on the openings being in ascending order, since the first start after now is
    // returned. With openings 12–13 and 20–21 at 12:30, the result is 13:00 if checkGoing is set
    // and 20:00 otherwise.
    for (const [start, end] of openingsOf(now)) {
      if (checkGoing && start < now && now < end) return end;
      if (start > now) return start;
    }
    // Nothing more starts today, so the first opening of the following day is taken; 0 means there
    // is none.
    return openingsOf(now + DAY)[0]?.[0] ?? 0;
  }

  getScene4RefreshTime(): number {
    const now = GlobalData.serverTime;
    const running = openingsOf(now).find(([start, end]) => start < now && now < end);
    // Ten minutes after the start of the running opening. The value stays the same until that
    // opening ends, even once it lies in the past; 0 means that none runs.
    return running ? running[0] + REFRESH_MS : 0;
  }

  // ---- guilds

  getJiazuRankInfo(): readonly messages.GuildPoints[] {
    return this.guilds;
  }

  getRankListData(startRank = 0): GuildSlot<messages.GuildPoints>[] {
    return guildSlots(this.guilds, ([, points]) => points).filter(([rank]) => rank >= startRank);
  }

  getMyFamilyRankInfo(): readonly [rank: number, guild: messages.GuildPoints | null] {
    const id = jiazuFacts.guildId();
    if (!id) return [-1, null];
    // A guild that holds no slot keeps rank -1 but can still be found among the rows, so its
    // points remain available beside that rank.
    const [rank = -1] = this.getRankListData().find(([, guild]) => guild?.[0] === id) ?? [];
    return [rank, this.guilds.find((guild) => guild[0] === id) ?? null];
  }

  getScenePoint(): number {
    return this.scenePoint;
  }

  updateScenePoint(): void {
    Channel.instance.publish(messages.askGuilds);
  }

  // ---- red points

  redDotInit(): void {
    for (const [i, name] of RED_POINTS.entries()) {
      // Names and cities are paired by position here and in updateRedDot, so both lists must keep
      // the same order.
      RedPointCtrl.instance.registerFuncIDProperty(cities[i]?.funcId ?? 0, name);
    }
  }

  /** Who has won all that there is today isn't called any more. */
  override checkFuncRed(funcId: number): boolean {
    // One counter above zero is enough, whichever city is asked about; the base class then decides
    // about the city itself.
    return this.left.some((count) => count > 0) && super.checkFuncRed(funcId);
  }

  updateRedDot(): void {
    for (const [i, name] of RED_POINTS.entries()) {
      RedPointCtrl.instance.setRPProperty(name, this.checkFuncRed(cities[i]?.funcId ?? 0));
    }
  }

  // ---- what has happened

  getLogPanelInfo(): CommonLogDialoguePanelInfo {
    const [, , drops, fights] = this.data ?? [[], 0, [], []];
    return new CommonLogDialoguePanelInfo()
      .addPage("我的掉落", [...drops].sort(([a], [b]) => b - a).map(dropLine))
      .addPage("战况记录", fights.map(fightLine));
  }
}
