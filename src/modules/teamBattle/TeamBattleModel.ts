/*
 * Holds the state of team play: the members, the chosen target, invitations and join requests,
 * daily attempts, the record and the waves of a running fight. When a team list, an invitation,
 * attempts or waves come in, the values are stored first and a named event on
 * GlobalData.dispatcher follows, so that listeners read the new state. The red points are derived
 * from several of these fields together, which is why checkRedDot runs after such a change. Some
 * changes also open or close windows: a team that forms or fills up, a new matching state, a new
 * invitation.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DailyTaskModel, type TimesOfDay } from "../dailyTask/DailyTaskModel";
import { checkHasTicketBySceneId } from "../dungeon/DungeonUtil";
import { fivewalkFacts } from "../fivewalk/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MIRROR_MAP } from "../gutongjing/mirror";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { TeamAcientModel } from "../teamacient/TeamAcientModel";
import { TEAM_TOMB } from "../teamacient/teamTomb";
import * as messages from "./messages";
import { FIVE_ELEMENTS, WAVE_COPY } from "./targets";
import { CALL, MATCHING, MY_TEAM } from "./teamWindows";

type Member = messages.Member;
type TargetRow = RowOf<"team_target">;

/**
 * LIFETIME is the key of a BlendCfg entry and not a duration; the lifetime getter reads the
 * milliseconds from it. SPARE_MS is a real duration, added to that lifetime before the list is
 * checked.
 */
const [WAVES_FUNC, LIFETIME, SPARE_MS] = [43, 10712, 2000];
const LADDER = 203;
/** With two others a team is full. */
const MOST_OTHERS = 2;

/** What must be left, and open, for an invitation to a map to be worth showing. */
const calls: Readonly<Record<number, { readonly func: number; readonly left?: () => number }>> = {
  [WAVE_COPY]: { func: WAVES_FUNC, left: () => TeamBattleModel.Instance.remainTimes },
  [TEAM_TOMB]: { func: 222, left: () => TeamAcientModel.Instance.getTimeInfo()[0] },
  [MIRROR_MAP]: { func: 82000 },
  [FIVE_ELEMENTS]: { func: 92004, left: () => fivewalkFacts.times()?.[0] ?? 1 },
};
/** The same by the scene type of a target. */
const leftByType: Readonly<Record<number, () => number>> = {
  9: () => TeamBattleModel.Instance.remainTimes,
  33: () => TeamAcientModel.Instance.getTimeInfo()[0],
  62: () => fivewalkFacts.times()?.[0] ?? 0,
};

/** The player's team, what it wants to do, and who calls him to another one. */
export class TeamBattleModel {
  static get Instance(): TeamBattleModel {
    return ModulesUtil.getInstance(TeamBattleModel);
  }

  isHaveRoom = false;
  mineInfo: Member | null = null;
  bossInfo: Member | null = null;
  /**
   * Everybody but the player himself, so the leader is in here too when the player doesn't lead.
   */
  playerInfos: readonly Member[] = [];
  matchState: messages.MatchState | null = null;
  clientTargetSceneID = 0;
  /**
   * 0 fits a target row of whatever level, see the target getter.
   */
  clientTargetLevel = 1;
  /**
   * Holds a team once at most. The first field of a row is the server time at which it was
   * received here, which checkExpire relies on.
   */
  askList: readonly messages.Invitation[] = [];
  InviteList: readonly number[] = [];
  tempSelectTeam: messages.Invitation | null = null;
  autoJoin = false;
  autoAccept = false;
  waitingTeams: readonly messages.WaitingTeam[] = [];
  invitables: readonly messages.Invitable[] = [];
  /** How many more the team may invite. */
  invitationsLeft = 0;
  private joinRequests: readonly messages.Request[] = [];

  /** Both name what the player last joined, asked for or chose. */
  get currSceneId(): number {
    return this.clientTargetSceneID;
  }

  set currSceneId(mapId: number) {
    // Choosing the same map again raises no event. changeTarget counts on this.
    if (this.clientTargetSceneID === mapId) return;
    this.clientTargetSceneID = mapId;
    GlobalData.dispatcher.event("TEAM_TARGET_CHANGE_CLIENT");
  }

  // ---- the target

  getTeamTargetCfgBySceneID(mapId: number): TargetRow | null {
    return DataCfg.rows("team_target").find(({ sceneID }) => sceneID === mapId) ?? null;
  }

  private get target(): TargetRow | null {
    const level = this.clientTargetLevel;
    const isMeant = (row: TargetRow): boolean =>
      row.sceneID === this.clientTargetSceneID && (level === 0 || row.level === level);
    return DataCfg.rows("team_target").find(isMeant) ?? null;
  }

  get clientTargetName(): string {
    const { name = "无", title = "" } = this.target ?? {};
    return title ? `${name}-${title}` : name;
  }

  changeTarget(mapId: number, level: number): void {
    // Must be worked out before the fields are written. A new map raises the event through the
    // currSceneId setter, a new level on the same map raises it below, so a change of both still
    // gives one event and no change gives none.
    const isOther = this.clientTargetLevel !== level && this.clientTargetSceneID === mapId;
    this.clientTargetLevel = level;
    // The level is already stored here, because listeners called by this setter may read the
    // target, which depends on both.
    this.currSceneId = mapId;
    if (isOther) GlobalData.dispatcher.event("TEAM_TARGET_CHANGE_CLIENT");
  }

  // ---- who belongs to it

  get isLeader(): boolean {
    // Compares objects, not ids. It works because updateTeamMember takes both from the same rows;
    // a copy of the player's row in one of the two fields would make him no leader.
    return this.mineInfo !== null && this.bossInfo === this.mineInfo;
  }

  get isFull(): boolean {
    return this.playerInfos.length >= MOST_OTHERS;
  }

  /** The leader's seat is the first; who doesn't lead sits beside him. */
  get seats(): readonly Member[] {
    const { mineInfo, bossInfo, playerInfos, isLeader } = this;
    const own = mineInfo ? [mineInfo] : [];
    if (isLeader || !bossInfo) return [...own, ...playerInfos];
    // A leader other than the player is also among playerInfos and is left out there, or he would
    // sit twice. With A leading, the player B and another C, this gives A, B, C.
    return [bossInfo, ...own, ...playerInfos.filter((other) => other !== bossInfo)];
  }

  /** Nobody at all means that the player is in no team any more. */
  updateTeamMember(rows: readonly Member[]): void {
    const { actorId } = PlayerModel.instance;
    const others = rows.filter(([id]) => id !== actorId);
    // Compares with the old playerInfos and isHaveRoom, so it has to come before both are
    // overwritten. It is true when a team that the player was already in grows to three: from one
    // other to two, for example. Somebody leaving or a repeated list of three doesn't count.
    const isFilled = rows.length === MOST_OTHERS + 1 && others.length > this.playerInfos.length && this.isHaveRoom;
    this.mineInfo = rows.find(([id]) => id === actorId) ?? null;
    this.bossInfo = rows.find(([, , , , , , , , isLeader]) => isLeader) ?? null;
    this.playerInfos = others;
    // Whoever has come can be called again when he has gone.
    for (const [id] of others) this.delteInviteList(id);
    // Reads isHaveRoom before the next line replaces it: true just when the player goes from no
    // team to one.
    const isNew = !this.isHaveRoom && rows.length > 0;
    this.isHaveRoom = rows.length > 0;
    if (rows.length === 0) {
      // Requests were meant for the team that is gone. The field is written directly, without the
      // setter's event; the red points follow below.
      this.joinRequests = [];
      WindowManager.instance.close(MATCHING);
    }
    // Comes after isHaveRoom and joinRequests are set, since the point for join requests depends
    // on both.
    this.checkRedDot();
    GlobalData.dispatcher.event("TEAM_BATTLE_MATCH_UPDATE");
    GlobalData.dispatcher.event("TEAM_COPY_ROOM_UPDATE");
    if (isNew) this.entered();
    else if (isFilled) this.showTeam();
  }

  private entered(): void {
    // Joining stays silent while the LADDER window is open or outside a common scene: neither the
    // notice nor the team window appears.
    if (WindowManager.instance.isOpened(LADDER) || !SceneUtil.isCommonScene) return;
    SystemNoticeManager.instance.addNotice("加入队伍成功");
    this.showTeam();
  }

  /** Nothing stands before a fight. */
  showTeam(): void {
    if (SceneUtil.isCommonScene && !SceneModel.instance.isInMission) openIfBuilt(MY_TEAM);
  }

  get teamMemberNameList(): readonly string[] {
    return this.seats.map(([, name]) => name);
  }

  updataMatchState(state: messages.MatchState): void {
    this.matchState = state;
    // True for a member who follows another leader into the wave copy. He didn't start the fight
    // himself, so the team window is brought up for him.
    const isLed = this.currSceneId === WAVE_COPY && this.isHaveRoom && !this.isLeader;
    if (state === messages.STARTS && isLed) this.showTeam();
    if (state === messages.IDLE) WindowManager.instance.close(MATCHING);
    // Also as it starts: a whole team hasn't looked for anybody before.
    else if (this.getTeamTargetCfgBySceneID(this.currSceneId)) openIfBuilt(MATCHING);
    GlobalData.dispatcher.event("TEAM_BATTLE_MATCH_STATE_UPDATE");
  }

  /** Whether two of the team are a couple. */
  checkMarriageInTeam(): boolean {
    // Members without a marriage id count as 0 and are dropped, or two unmarried players would
    // pass for a couple.
    const ids = this.looks.map((look) => Number(look[messages.MARRIAGE_ID] ?? 0)).filter((id) => id !== 0);
    // A set drops duplicates, so it is smaller than the list when two members carry the same id:
    // 7, 7 gives a set of one against two ids.
    return new Set(ids).size < ids.length;
  }

  /** How many of the team are of one guild at most, and that guild's level. */
  checkGuildInTeam(): readonly [count: number, level: number] {
    const guilds = new Map<string, { count: number; readonly level: number }>();
    for (const look of this.looks) {
      // The id is turned into text so that it can serve as a map key whatever its type; members
      // without a guild are skipped.
      const id = `${look[messages.GUILD_ID] ?? ""}`;
      const guild = guilds.get(id);
      if (guild) guild.count++;
      else if (id) guilds.set(id, { count: 1, level: Number(look[messages.GUILD_LEVEL]) || 1 });
    }
    const [largest] = [...guilds.values()].sort((a, b) => b.count - a.count);
    // A guild counts from two members on. Guilds A, A, B give 2 and the level of A, taken from its
    // first member in seat order; three different guilds give 1 and 1.
    return largest && largest.count > 1 ? [largest.count, largest.level] : [1, 1];
  }

  private get looks(): readonly Member[9][] {
    return this.seats.map(([, , , , , , , , , look]) => look);
  }

  // ---- invitations and requests

  /** False when it isn't worth showing. */
  addAskList(record: messages.Invitation): boolean {
    const [, teamId, , name, mapId] = record;
    // Whoever already has a team, or has no attempts left or the function still closed for that
    // map, isn't bothered.
    if (this.isHaveRoom || !this.checkHasTime(mapId)) return false;
    // The first field is replaced by the server time of receipt, so that the age in checkExpire is
    // counted from now.
    const received: messages.Invitation = [
      GlobalData.serverTime,
      ...(record.slice(1) as [number, number, string, number, number, number, number]),
    ];
    const place = this.askList.findIndex(([, known]) => known === teamId);
    // A repeated call of a known team takes its old place with a fresh time, and a new team goes
    // to the front. Both build a new array instead of changing the old one.
    this.askList = place < 0 ? [received, ...this.askList] : this.askList.with(place, received);
    if (!this.autoAccept) openIfBuilt(CALL, `${callerHtml(name)}${formatHtmlStrByColor("#FFD592", "邀请你组队")}`);
    // The spare time makes the check run clearly after the lifetime has passed. With a lifetime of
    // 60000 and receipt at 100000, it runs at about 162000, when the oldest allowed time is
    // 102000, and the row goes.
    timer.after(this.lifetime + SPARE_MS, this, this.checkExpire);
    this.askListChanged();
    return true;
  }

  private get lifetime(): number {
    return BlendCfg.instance.getIntParam(LIFETIME)?.[0] ?? 0;
  }

  private checkExpire(): void {
    const oldest = GlobalData.serverTime - this.lifetime;
    // A lifetime of 0 or less, also when the entry is absent, means that invitations don't expire.
    const left = this.askList.filter(([time]) => this.lifetime <= 0 || time >= oldest);
    // Nothing has expired, so no event is raised and the lists aren't drawn again for nothing.
    if (left.length === this.askList.length) return;
    this.askList = left;
    this.askListChanged();
  }

  delAskList(record: messages.Invitation | null): void {
    // Removes by team id, not by object, because addAskList stores a copy of the record. With null
    // nothing matches and the list keeps its rows, though the event is still raised.
    this.askList = this.askList.filter(([, teamId]) => teamId !== record?.[1]);
    this.askListChanged();
  }

  clearAskList(): void {
    this.askList = [];
    this.askListChanged();
  }

  private askListChanged(): void {
    this.checkRedDot();
    GlobalData.dispatcher.event("TEAM_COPY_ASK_LIST_UPDATE");
  }

  delteInviteList(actorId: number): void {
    this.InviteList = this.InviteList.filter((id) => id !== actorId);
  }

  clearInviteList(): void {
    this.InviteList = [];
  }

  get requests(): readonly messages.Request[] {
    return this.joinRequests;
  }

  set requests(rows: readonly messages.Request[]) {
    this.joinRequests = rows;
    // Requests share the event and the red point check of the invitations.
    this.askListChanged();
  }

  getAutoJoin(): boolean {
    return this.autoJoin;
  }

  // ---- attempts

  remainTimes = 0;
  totalTimes = 0;
  /** The most waves that the player has passed. */
  myRecordLevel = 0;

  registTime(): void {
    // Hands over a function rather than numbers, so that whoever calls it gets the attempts as
    // they are then. The order is left, total, the reverse of what setTimes receives.
    DailyTaskModel.instance.regist(WAVES_FUNC, this, (): TimesOfDay => [this.remainTimes, this.totalTimes]);
  }

  setTimes([total, left, , best]: messages.WaveTimes): void {
    // The third value of the message is skipped. All fields are written before the event, as the
    // panel reads the three together.
    [this.totalTimes, this.remainTimes, this.myRecordLevel] = [total, left, best];
    GlobalData.dispatcher.event("TEAM_BATTLE_TIMES_UPDATE");
    this.checkRedDot();
  }

  checkHasTime(mapId: number): boolean {
    // A map without an entry in calls has neither a limit nor a function to check, and so passes.
    const { func, left } = calls[mapId] ?? {};
    if (left && left() <= 0) return false;
    return !func || FuncOpenModel.instance.getFuncIsOpen(func);
  }

  /** Whether the target can still be entered today. */
  get hasTime(): boolean {
    // A missing target row, or a scene type without an entry, counts as one attempt left and so as
    // enterable.
    return (leftByType[this.target?.sceneTypeEx ?? 0]?.() ?? 1) > 0;
  }

  /** Whether the player can open a room where he is. */
  checkCanEnterTeam(): boolean {
    // A refusal shows one notice as a side effect, so call this in answer to something the player
    // does and not just to draw a button.
    const say = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
    if (SceneModel.instance.isInMission) say("当前正在天关挑战中，请稍后再试");
    else if (!SceneUtil.isCommonScene) say("副本中不可切换到其他副本");
    else return true;
    return false;
  }

  checkRedDot(): void {
    const points = RedPointCtrl.instance;
    points.setRPProperty("teamInviteRP", this.askList.length > 0);
    points.setRPProperty("teamJoinRP", this.isHaveRoom && this.joinRequests.length > 0);
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(WAVES_FUNC);
    // A ticket for the wave copy lights the point even with no attempts left, but not while the
    // function is closed.
    points.setRPProperty("teamBattleRP", isOpen && (this.remainTimes > 0 || checkHasTicketBySceneId(WAVE_COPY)));
  }

  // ---- the record of all, and the fight

  maxRecord: readonly [id: number, occ: number, name: string] | null = null;
  maxRecordLevel = 0;
  /** His server and his name with a point between. */
  maxRecordName = "";

  setMaxRecord(holder: TeamBattleModel["maxRecord"], waves: number, name: string): void {
    [this.maxRecord, this.maxRecordLevel, this.maxRecordName] = [holder, waves, name];
    GlobalData.dispatcher.event("TEAM_BATTLE_MAX_RECORD");
  }

  currWave = 0;
  doneWave = 0;
  maxWare = 0;
  jumpWave = 0;
  /** Until then the lord's death skips waves; -1 for never. */
  targetTime = -1;

  get isMaxWave(): boolean {
    // maxWare is 0 until waveChanged has run; without the first test, 0 of 0 waves would count as
    // finished.
    return this.maxWare > 0 && this.doneWave >= this.maxWare;
  }

  waveChanged(...[now, done, last, skipsTo, deadline]: readonly [number, number, number, number, number]): void {
    [this.currWave, this.doneWave, this.maxWare] = [now, done, last];
    [this.jumpWave, this.targetTime] = [skipsTo, deadline];
    GlobalData.dispatcher.event("TEAM_BATTLE_LEVEL_UPDATE");
  }

  // ---- who is called otherwise now

  updateName(actorId: number, name: string): void {
    const renamed = (row: Member): Member => (row[0] === actorId ? withName(row, name) : row);
    this.rewrite(renamed);
    if (this.maxRecord?.[0] === actorId) this.maxRecord = [actorId, this.maxRecord[1], name];
    this.askList = this.askList.map((row) => (row[2] === actorId ? row.with(3, name) : row) as messages.Invitation);
  }

  updateOcc(actorId: number, occ: number): void {
    this.rewrite((row) => (row[0] === actorId ? withOcc(row, occ) : row));
    if (this.maxRecord?.[0] === actorId) this.maxRecord = [actorId, occ, this.maxRecord[2]];
    this.askList = this.askList.map((row) => (row[2] === actorId ? row.with(5, occ) : row) as messages.Invitation);
  }

  private rewrite(change: (row: Member) => Member): void {
    const leaderId = this.bossInfo?.[0];
    this.mineInfo = this.mineInfo && change(this.mineInfo);
    this.playerInfos = this.playerInfos.map(change);
    this.bossInfo = this.seats.find(([id]) => id === leaderId) ?? null;
    GlobalData.dispatcher.event("TEAM_COPY_ROOM_UPDATE");
  }
}

const callerHtml = (name: string): string => `<span style="color:#ffffff;font-size:28px">${escapeHtml(name)}</span>`;

const [OCC, NAME, CLOTHES] = [1, 5, 7];
/**
 * Copies both the row and its look before changing them, since rows are shared between fields and
 * handed out to readers. The keys of changes are positions within the look.
 */
const relook = (row: Member, changes: Readonly<Record<number, unknown>>): Member =>
  row.with(9, Object.assign([...row[9]], changes) as never) as unknown as Member;

/**
 * A name stands twice in a member, in the row and in its look, and both must agree.
 */
const withName = (row: Member, name: string): Member =>
  relook(row.with(1, name) as unknown as Member, { [NAME]: name });

/** The last digit of clothes tells for whom they are cut. */
function withOcc(row: Member, occ: number): Member {
  const clothes = Number(row[9][CLOTHES]);
  // Swaps the last digit for the new occ, which therefore has to be a single digit: clothes 3012
  // with occ 3 become 3012 - 2 + 3 = 3013.
  return relook(row.with(2, occ) as unknown as Member, { [OCC]: occ, [CLOTHES]: clothes - (clothes % 10) + occ });
}
