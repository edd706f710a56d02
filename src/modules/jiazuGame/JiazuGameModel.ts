import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { SceneModel } from "../../game/scene/SceneModel";
import { getSkillPureIdById } from "../common/itemIds";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { BroadcastCfg } from "../config/BroadcastCfg";
import { DataCfg } from "../config/DataCfg";
import { EffectCfg } from "../config/EffectCfg";
import { JiazuModel } from "../jiazu/JiazuModel";
import { ServerBroadcastManager } from "../notice/ServerBroadcastManager";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Capture, Guess, GuildRow, Kill, Pairing, ScoreRow, Snapshot } from "./messages";
import { AREAS, BASES, NO_LEAGUE, P } from "./params";
import { type ScheduleEntry, timeOfWeek, timesOf, weekSchedule } from "./schedule";

const NO_DATA = -1;
const SKILL_NEWS = 550;

const param = (id: number, place = 0): number => BlendCfg.instance.getIntParam(id)?.[place] ?? 0;

/** The league of guilds: its week, and the match that the player is in. */
export class JiazuGameModel {
  static get instance(): JiazuGameModel {
    return ModulesUtil.getInstance(JiazuGameModel);
  }

  // ---- the week

  _curNum = NO_DATA;
  _curData: readonly Pairing[] = [];
  _curVote: readonly Guess[] = [];
  readonly _historyData = new Map<number, readonly Pairing[]>();
  /** Logs that were asked for since a window of the league has opened. */
  readonly askedLogs = new Set<number>();
  _scoreRank: readonly ScoreRow[] = [];
  private schedule: readonly ScheduleEntry[] = [];

  get allTime(): readonly ScheduleEntry[] {
    if (this.schedule.length === 0) this.schedule = weekSchedule();
    return this.schedule;
  }

  getThisWeekTime(weekday = 0, hour = 0, minute = 0): number {
    return timeOfWeek(GlobalData.serverTime, weekday, hour, minute);
  }

  private get times() {
    return this.allTime.map((entry) => timesOf(entry, GlobalData.serverTime));
  }

  /** Whether the guilds of some match get ready now. */
  getState(): boolean {
    const now = GlobalData.serverTime;
    return this.times.some(({ opens, begins }) => now >= opens && now <= begins);
  }

  /** The time for guesses that runs or comes next; null when the week has none any more. */
  getGuess(): readonly [isOpen: boolean, index: number, from: number] | null {
    const now = GlobalData.serverTime;
    const { times } = this;
    const index = times.findIndex(({ begins }) => now <= begins);
    const next = times[index];
    return next ? [now >= next.guessesFrom, index, next.guessesFrom] : null;
  }

  getGameState() {
    const now = GlobalData.serverTime;
    if (this.times.some(({ opens, closes }) => now >= opens && now <= closes)) return [true, null, null] as const;
    return [false, this.allTime, this.times.map(({ opens, closes }) => [now, opens, closes] as const)] as const;
  }

  initData(
    data: readonly [] | readonly [number: number, pairings: readonly Pairing[], guesses: readonly Guess[]],
  ): void {
    const before = this._curNum;
    const [number = NO_DATA, pairings = [], guesses = []] = data;
    this._curNum = number;
    this._curData = pairings;
    this._curVote = guesses;
    // With the next match there is more to tell.
    if (number !== before) this.askedLogs.clear();
    const isOver = this._curNum === NO_DATA || this._curNum === NO_LEAGUE;
    if (isOver || (before !== 0 && before !== NO_DATA && this._curNum > before)) this._historyData.clear();
    GlobalData.dispatcher.event("JIAZU_GAME_ATKED");
    this.checkRp();
  }

  /** Whether something of the league waits for the player. */
  checkRp(): boolean {
    const { myJiazuId } = JiazuModel.instance;
    const fights = this._curData.some(([, teams]) => teams.some((team) => team?.[0] === myJiazuId));
    const isCalled = myJiazuId !== "" && this.getState() && fights;
    const guess = this.getGuess();
    const canGuess = guess?.[0] === true && guess[1] === this._curNum && this.guessesLeft > 0;
    RedPointCtrl.instance.setRPProperty("jiazuGameRp", isCalled);
    RedPointCtrl.instance.setRPProperty("jiazuGameGuessRp", canGuess);
    return isCalled || canGuess;
  }

  get guessesLeft(): number {
    return param(P.guesses) - this._curVote.reduce((sum, [, count]) => sum + count, 0);
  }

  hasVote(guildId: string): boolean {
    return this._curVote.some(([id, count]) => id === guildId && count > 0);
  }

  /** Who has supported one side can't support the other. */
  canVote(guildId: string): boolean {
    const pairing = this._curData.findLast(([, teams]) => teams.some((team) => team?.[0] === guildId));
    const opponent = pairing?.[1].find((team) => team && team[0] !== guildId);
    return !opponent || !this.hasVote(opponent[0]);
  }

  /** A guild with its server, as HTML. */
  getName(name: string, serverId: number): string {
    return `${escapeHtml(name)}<span style="color:#8795a3">[S${serverId}]</span>`;
  }

  // ---- the match

  _familyInfo: readonly GuildRow[] = [];
  _baseInfo: Snapshot[1] = [];
  _boxInfo: Snapshot[2] = [];
  _areaInfo: Snapshot[3] = [];
  _scoreInfo: Snapshot[4] = [];
  _myAreaId = NO_DATA;
  _isSelfOccupyArea = false;
  /** The stronghold where the player is. */
  _areaId = 0;
  _killData: Kill | null = null;
  _gatherData: Capture | null = null;
  _buff: readonly [] | readonly [type: number, end: number] = [];
  BuffId = 0;
  _lingqi = 0;
  isPatrol = false;
  skillIdBomb = 59020001;
  skillIdBombPure = 5902;
  _bombNeedNum = 3;
  readonly areaMapCfg = new Map<number, RowOf<"scene_family_battle">>();
  readonly areaMapPos = new Map<number, readonly number[]>();
  private carriers: readonly number[] = [];
  private terrain: readonly number[] | null = null;

  get areaId(): number {
    return this._areaId;
  }

  /** The player has come to the field of a match. */
  init(): void {
    this.skillIdBomb = param(P.bomb);
    this.skillIdBombPure = getSkillPureIdById(this.skillIdBomb);
    this._bombNeedNum = param(P.spirit);
    this.isPatrol = false;
    this._buff = [];
    this.BuffId = 0;
    const { currentSceneID, currentLevelID } = SceneModel.instance;
    this.areaMapCfg.clear();
    this.areaMapPos.clear();
    for (const row of DataCfg.rows("scene_family_battle")) {
      if (row.mapId !== currentSceneID || row.level !== currentLevelID) continue;
      this.areaMapCfg.set(row.areaId, row);
      this.areaMapPos.set(row.areaId, row.npcBase > 0 ? row.npcBasePos : row.npcBoxPos);
    }
  }

  updateAtk([guilds, holders, boxes, takers, scores]: Snapshot): void {
    this._familyInfo = guilds;
    this._baseInfo = holders;
    this._boxInfo = boxes;
    this._areaInfo = takers;
    this._scoreInfo = scores;
    this._myAreaId = this.ownGuild?.[0] ?? NO_DATA;
    this._isSelfOccupyArea = this.getisPlayerOccupyArea(PlayerModel.instance.actorId)[0];
    GlobalData.dispatcher.event("JIAZU_GAME_UPDATE_ATK");
  }

  private get ownGuild(): GuildRow | undefined {
    return this._familyInfo.find(([, id]) => id === JiazuModel.instance.myJiazuId);
  }

  get rage(): number {
    return this.ownGuild?.[5] ?? 0;
  }

  get guildSkills(): number {
    return Math.floor(this.rage / Math.max(1, param(P.rage)));
  }

  get bursts(): number {
    return Math.floor(this._lingqi / Math.max(1, this._bombNeedNum));
  }

  /** The guild has used a skill. */
  updateBuff([type]: readonly [type: number]): void {
    const id = P.buffs[type];
    if (id === undefined) return;
    this.BuffId = param(id);
    this._buff = [type, GlobalData.serverTime + (EffectCfg.instance.getCfgById(this.BuffId)?.time ?? 0)];
    const content = BroadcastCfg.instance.getCfgById(SKILL_NEWS + type)?.content;
    if (content) ServerBroadcastManager.instance.addBroadcast(content);
  }

  updateOwn([spirit, carriers]: readonly [spirit: number, carriers: readonly number[]]): void {
    this._lingqi = spirit;
    if (`${carriers}` === `${this.carriers}`) return;
    this.carriers = carriers;
    GlobalData.dispatcher.event("JIZU_GAME_BOMB_UPDATE");
  }

  hasBomb(roleId: number): boolean {
    return this.carriers.includes(roleId);
  }

  getAreaName(areaId: number): string {
    const row = this.areaMapCfg.get(areaId);
    return DataCfg.getCfgById("npc", row?.npcBase ?? 0)?.name ?? "";
  }

  getActionName(areaId: number): string {
    return this._boxInfo.includes(areaId) ? "开启" : "占领";
  }

  getAreaPos(areaId: number): readonly number[] | undefined {
    return this.areaMapPos.get(areaId);
  }

  /** What can be gathered there now: a box before the stronghold itself, and never an own one. */
  getScene(areaId: number): number {
    const row = this.areaMapCfg.get(areaId);
    if (!row) return 0;
    const npc = this._boxInfo.includes(areaId) ? row.npcBox : this.getAreaBelongInfo(areaId)[1] ? 0 : row.npcBase;
    return npc > 0 && GameCenter.instance.getRoleByOcc(npc) ? npc : 0;
  }

  getAreaBelongInfo(areaId: number): readonly [isOccupied: boolean, isOwn: boolean] {
    const own = JiazuModel.instance.myJiazuId;
    const holder = this._baseInfo.find(([area, id]) => area === areaId && id !== "");
    if (holder) return [true, holder[1] === own];
    const taker = this._areaInfo.find(([area]) => area === areaId);
    return [!!taker, !!taker && taker[1] === own && taker[2] !== PlayerModel.instance.actorId];
  }

  getisOccupyArea(areaId: number): readonly [isTaken: boolean, isOwn: boolean] {
    const taker = this._areaInfo.find(([area]) => area === areaId);
    return [!!taker, taker?.[1] === JiazuModel.instance.myJiazuId];
  }

  getisPlayerOccupyArea(roleId: number): readonly [isTaking: boolean, areaId: number] {
    const taker = this._areaInfo.find(([, , id]) => id === roleId);
    return [!!taker, taker?.[0] ?? 0];
  }

  /** The server of a guild in this match. */
  getCrossId(guildName: string): number {
    return this._familyInfo.find(([, , name]) => name === guildName)?.[3] ?? 0;
  }

  getNextLingli(): number {
    const need = Math.max(1, this._bombNeedNum);
    return need - (this._lingqi % need);
  }

  /** What the question after a defeat says. */
  getDesc(): readonly [string, string, string] {
    return [
      `当前帮会怒气值:${this.rage}`,
      `神助技能次数:${this.guildSkills}`,
      "每次复活可增加<span style='color:#ffd592'>1点</span>怒气值<br>每<span style='color:#ffd592'>30点</span>怒气值可使用一次神助技能",
    ];
  }

  /** Nobody leaves the camps while the guilds get ready, nor enters that of the others. */
  updateFilterArea(isPreparing: boolean): void {
    this.terrain ??= BlendCfg.instance.getIntParam(P.terrain) ?? [];
    const [both = 0, forSecond = 0, forFirst = 0] = this.terrain;
    const base = this._myAreaId;
    const closed = base === BASES[0] ? forFirst : base === BASES[1] ? forSecond : 0;
    MapUtils.setFilterAreaId(base <= 0 ? 0 : isPreparing ? both : closed);
  }

  readonly areaIdList = AREAS;
}
