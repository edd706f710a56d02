/*
 * Holds the state of the player's guild and the list of all guilds, and derives from it what the
 * windows show and which red points light. takeGuild and takeRecord bring in server tuples; the
 * getters compute from them at each read, so nothing derived can go stale. Rewards share one path:
 * a reached value and a list of claimed ids go through stateOf to a ClaimState. checkRPFamily
 * gathers these results into the red points, which redDotInit ties to function ids, so it must run
 * again after the state has changed.
 */
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { type DonationRow, FamilyDonatedConfig, FamilyLevelConfig, type FlagRow } from "../config/familyTables";
import { FamilyHuntCfg } from "../config/huntTables";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import { type EmblemPart, emblemPicture } from "./emblem";
import type { Applicant, Guild, Hunt, Member, OwnGuild, OwnRecord } from "./messages";
import { FOR_DONATIONS, FOR_LEVEL, GIFTS_TAKEN, HUNT } from "./params";

const SECTS_OF_GUILDS = 93210;
const [HALL, LIST, DONATION, HOUSE, TASKS, WORSHIP] = [470, 471, 85031, 85030, 85021, 85020];

/** The player's guild, and all others. */
export class JiazuModel {
  static get instance(): JiazuModel {
    return ModulesUtil.getInstance(JiazuModel);
  }

  /**
   * Red points go by these values, not by the field names: rp_jiazu_jointRP holds "jiazu_jointRP".
   * JiazuJuanxianPanel registers one of them as a literal, so a value cannot be changed here
   * alone.
   */
  readonly jiazu_shenpilistRP = "jiazu_shenpilistRP";
  readonly rp_jiazu_level = "rp_jiazu_level";
  readonly rp_jiazu_juanxian = "rp_jiazu_juanxian";
  readonly rp_jiazu_juanxian_reward = "rp_jiazu_juanxian_reward";
  readonly rp_gongfeng_task_reward = "rp_gongfeng_task_reward";
  readonly rp_gongfeng_week_reward = "rp_gongfeng_week_reward";
  readonly rp_jiazu_hunt_join = "rp_jiazu_hunt_join";
  readonly rp_jiazu_hunt_reward = "rp_jiazu_hunt_reward";
  readonly rp_jiazu_hunt_assist = "rp_jiazu_hunt_assist";
  readonly rp_jiazu_jointRP = "jiazu_jointRP";
  readonly rp_jiazu_six_karma = "jiazu_six_karma";

  /** The strongest first. */
  familylist: readonly Guild[] = [];
  /**
   * Null while the player has no guild or its data has not come; the getters below then fall back
   * to defaults.
   */
  selfFamilyInfo: Guild | null = null;
  selfFamilyMembers: readonly Member[] = [];
  selfFamilyApplys: readonly Applicant[] = [];
  /** What the player himself has in his guild; null until the server has told it. */
  familyUser: OwnRecord | null = null;
  hunInfo: Hunt | null = null;
  weilieScoreFamily = 0;
  /** The sect of the guild; 0 for none. */
  sixKarma = 0;
  /**
   * This and the next two are copies of guild fields that takeGuild overwrites. Requests for a
   * change send them back together.
   */
  setFightValue = 0;
  setAutoApplyValue = 0;
  setApplyLimitValue = 0;
  /** What is chosen on the creation screen. */
  readonly createItems = new Map<EmblemPart, number>();
  readonly createItemsData = new Map<EmblemPart, FlagRow>();
  readonly juanxianIdList: readonly number[] = [1, 2, 3, 4];
  /**
   * The score noted by recordCurrentWeilieScore; takeGuild leaves it alone, so that a difference
   * can be taken later.
   */
  private _lastScore = 0;

  /**
   * Replaces the whole guild state at once. A null guild also resets the four settings to 0, so
   * none of a former guild's values linger.
   */
  takeGuild([guild, members, applicants, hunt, points]: OwnGuild): void {
    this.selfFamilyInfo = guild;
    this.selfFamilyMembers = members;
    this.selfFamilyApplys = applicants;
    this.hunInfo = hunt;
    this.weilieScoreFamily = points;
    this.setFightValue = guild?.[10] ?? 0;
    this.setAutoApplyValue = guild?.[11] ?? 0;
    this.sixKarma = guild?.[12] ?? 0;
    this.setApplyLimitValue = guild?.[13] ?? 0;
  }

  takeRecord(record: OwnRecord): void {
    this.familyUser = record;
    // A record without a guild id means that the player is in none, so the guild's data is dropped
    // here and need not be cleared by the caller.
    if (!record[0]) this.takeGuild([null, [], [], null, 0]);
  }

  get myJiazuId(): string {
    // Empty both before the record has come and when there is no guild; check familyUser to tell
    // the two apart, as checkRPFamily does.
    return this.familyUser?.[0] ?? "";
  }

  get hasJiazu(): boolean {
    return this.myJiazuId !== "";
  }

  get hasAdd(): boolean {
    return this.hasJiazu;
  }

  getJiazuName(): string {
    return this.selfFamilyInfo?.[1] ?? "";
  }

  isSelfZuZhang(): boolean {
    return this.selfFamilyInfo?.[19] === PlayerModel.instance.actorId;
  }

  isZuZhang([[id]]: Member): boolean {
    // The id sits in the tuple that opens a member. An empty one is refused first, so it can't
    // match an equally empty leader id.
    return id !== "" && this.selfFamilyInfo?.[19] === id;
  }

  isSelf([[id]]: Member): boolean {
    return id === PlayerModel.instance.actorId;
  }

  get level(): number {
    return this.selfFamilyInfo?.[5] ?? 0;
  }

  get addMaxnum(): number {
    return this.getMaxPopulationByLevel(this.level);
  }

  getMaxPopulationByLevel(level: number): number {
    // An unknown level gives room for 0, not an error.
    return FamilyLevelConfig.instance.getConfigByLevel(level)?.population ?? 0;
  }

  getAllJzUUid(): string[] {
    return this.familylist.map(([id]) => id);
  }

  getJuanxianTime(id: number): number {
    // The record holds pairs of donation id and count; a donation that is not listed has been made
    // 0 times.
    return this.familyUser?.[1].find(([donation]) => donation === id)?.[1] ?? 0;
  }

  /** How often the player has donated today, whatever it was. */
  get donations(): number {
    // Counts are summed over all kinds: [[1, 3], [2, 2]] gives 5.
    return this.familyUser?.[1].reduce((sum, [, count]) => sum + count, 0) ?? 0;
  }

  /** The pictures of an emblem by its parts. */
  emblemOf(guild: Guild | null): Readonly<Record<EmblemPart, string>> {
    // Without a guild each part uses picture 1.
    return {
      qizhi: emblemPicture("qizhi", guild?.[2] ?? 1),
      huawen: emblemPicture("huawen", guild?.[3] ?? 1),
      xingshi: emblemPicture("xingshi", guild?.[4] ?? 1),
    };
  }

  // ---- what can be claimed

  getWeekTaskById(id: number): boolean {
    return this.familyUser?.[5].includes(id) ?? false;
  }

  /** The rewards of one kind with how far the player is. */
  rewardsOf(kind: typeof FOR_LEVEL | typeof FOR_DONATIONS) {
    const isLevel = kind === FOR_LEVEL;
    const reached = isLevel ? this.level : this.donations;
    // Claimed ids lie in field 9 of the record for levels and in field 8 for donations; swapping
    // them would mark the wrong rewards as claimed.
    const taken = this.familyUser?.[isLevel ? 9 : 8] ?? [];
    return DataCfg.rows("family_reward")
      .filter((row) => row.kind === kind)
      .map((row) => ({ row, reached, state: stateOf(taken.includes(row.id), reached >= row.need) }));
  }

  get weekRewards() {
    const merit = this.familyUser?.[2] ?? 0;
    // Weekly rewards compare field 2 of the record with expReq, and their claimed ids are those
    // that getWeekTaskById looks up.
    return DataCfg.rows("family_task_week").map((row) => ({
      row,
      reached: merit,
      state: stateOf(this.getWeekTaskById(row.id), merit >= row.expReq),
    }));
  }

  /** Whether a donation can be made now: its button lights. */
  canDonate({ id, limit, constItem: [item = 0] }: DonationRow): boolean {
    // A limit of 0 means no cap. With a limit of 3, the third donation makes this false. Of the
    // cost item it asks for more than none, not for the full price.
    return (limit === 0 || this.getJuanxianTime(id) < limit) && getPropCountById(item) > 0;
  }

  // ---- the hunt

  get huntLevel(): number {
    const { lowest, highest } = FamilyHuntCfg.instance;
    // Without a hunt the level starts from 1, and then it is kept within the configured range:
    // with a range of 1 to 50, 60 becomes 50.
    return Math.min(highest, Math.max(lowest, this.hunInfo?.[0] ?? 1));
  }

  /** What the damage of all hunters brings. */
  get hitRewards() {
    const reached = this.selfFamilyInfo?.[18] ?? 0;
    // The damage is the guild's, but the claimed ids come from the player's own record, so each
    // member claims for himself.
    const taken = this.familyUser?.[6] ?? [];
    return DataCfg.rows("jz_hunt_hit").map((row) => ({
      row,
      reached,
      state: stateOf(taken.includes(row.id), reached >= row.need),
    }));
  }

  private get hasScoreBox(): boolean {
    const needs = DataCfg.getCfgById("family_hunt_award", this.hunInfo?.[0] ?? 0)?.needScores ?? [];
    // Boxes are known by their position in needScores, not by an id. Before the record has come
    // none counts as taken, but checkRPFamily then keeps the point dark, as hasJiazu is false.
    return needs.some((need, i) => this.weilieScoreFamily >= need && !this.familyUser?.[16].includes(i));
  }

  private get canGiveHunt(): boolean {
    const hasGift = (this.familyUser?.[12] ?? 0) > 0;
    // Having a gift is not enough: some other member must still be below the number that can be
    // taken.
    return hasGift && this.selfFamilyMembers.some((member) => !this.isSelf(member) && member[5] < GIFTS_TAKEN);
  }

  recordCurrentWeilieScore(): void {
    // Call this before a run. The gain is the difference to this note, so 120 noted and 150
    // afterwards give 30; without a new note it would count from the older one.
    this._lastScore = this.weilieScoreFamily;
  }

  /** What the run that has just ended has brought. */
  getAddedWrilieScore(): number {
    return this.weilieScoreFamily - this._lastScore;
  }

  // ---- red points

  redDotInit(): void {
    const points = RedPointCtrl.instance;
    const donation = [this.rp_jiazu_juanxian, this.rp_jiazu_juanxian_reward] as const;
    const tasks = [this.rp_gongfeng_task_reward, this.rp_gongfeng_week_reward] as const;
    // One name may serve several ids: the applications and level points light both the hall and
    // the house.
    points.registerFuncIDPropertys(HALL, [this.jiazu_shenpilistRP, this.rp_jiazu_level, this.rp_jiazu_six_karma]);
    points.registerFuncIDPropertys(DONATION, donation);
    points.registerFuncIDPropertys(HOUSE, [this.jiazu_shenpilistRP, this.rp_jiazu_level, ...donation]);
    // Both ids get the same two names, so their points light together.
    points.registerFuncIDPropertys(TASKS, tasks);
    points.registerFuncIDPropertys(WORSHIP, tasks);
    points.registerFuncIDPropertys(HUNT, [
      this.rp_jiazu_hunt_join,
      this.rp_jiazu_hunt_reward,
      this.rp_jiazu_hunt_assist,
    ]);
    points.registerFuncIDPropertys(LIST, [this.rp_jiazu_jointRP]);
  }

  /**
   * Reads the model as it stands, so the new data must have been taken in before the call.
   */
  checkRPFamily(): void {
    const { hasJiazu } = this;
    const leads = hasJiazu && this.isSelfZuZhang();
    const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
    const isReady = ({ state }: { readonly state: ClaimState }): boolean => state === ClaimState.ready;
    // The computed keys are the red point names themselves, which lets the loop below set each one
    // without a second table.
    const lit = {
      [this.jiazu_shenpilistRP]: leads && this.selfFamilyApplys.length > 0,
      [this.rp_jiazu_level]: this.rewardsOf(FOR_LEVEL).some(isReady),
      [this.rp_jiazu_juanxian]: FamilyDonatedConfig.instance.table.some((row) => this.canDonate(row)),
      [this.rp_jiazu_juanxian_reward]: this.rewardsOf(FOR_DONATIONS).some(isReady),
      [this.rp_gongfeng_task_reward]: this.familyUser?.[7].some(([, state]) => state === ClaimState.ready) ?? false,
      [this.rp_gongfeng_week_reward]: this.weekRewards.some(isReady),
      [this.rp_jiazu_hunt_join]: isOpen(HUNT) && (this.familyUser?.[10] ?? 0) > 0,
      [this.rp_jiazu_hunt_reward]: isOpen(HUNT) && (this.hasScoreBox || this.hitRewards.some(isReady)),
      [this.rp_jiazu_hunt_assist]: isOpen(HUNT) && this.canGiveHunt,
      [this.rp_jiazu_six_karma]: leads && this.sixKarma <= 0 && isOpen(SECTS_OF_GUILDS),
    };
    for (const [name, value] of Object.entries(lit)) {
      // Joining with hasJiazu darkens all of these for a player without a guild, even donations he
      // could pay for.
      RedPointCtrl.instance.setRPProperty(name as keyof typeof lit, hasJiazu && value);
    }
    // The reverse case, kept out of the loop: it lights for a player without a guild, but not
    // before the record has come, or it would flash at the start.
    RedPointCtrl.instance.setRPProperty(this.rp_jiazu_jointRP, this.familyUser !== null && !hasJiazu);
  }
}

/**
 * Claimed wins over reached, so a reward already taken stays claimed even if the value later falls
 * below the need.
 */
const stateOf = (isTaken: boolean, isReached: boolean): ClaimState =>
  isTaken ? ClaimState.claimed : isReached ? ClaimState.ready : ClaimState.notYet;
