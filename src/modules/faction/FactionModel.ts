import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { FactionBossAwardCfg } from "../config/FactionCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import {
  type Applicant,
  BoxState,
  type boxCounters,
  type ClanBase,
  type copyTime,
  type inspirations,
  type ListedClan,
  type Member,
  NO_CLAN,
  Post,
  type TreasureBox,
  type wheel,
  type wins,
} from "./messages";
import { HELP_A_DAY, WHEEL_COST } from "./rules";

/** Whether the player can join a clan. */
export const JoinState = { tooWeak: 0, applied: 1, free: 2 } as const;
export type JoinState = (typeof JoinState)[keyof typeof JoinState];

/** What waits for the player comes before what waits for time or others. */
const BOX_ORDER = [BoxState.ready, BoxState.found, BoxState.dug, BoxState.helped] as const;

const RED_POINTS = [
  "factionApplyJoinRP",
  "factionHurtAwardRP",
  "factionPostApplyRP",
  "factionSkillRP",
  "factionDialRP",
  "helpBaozangListRP",
  "mineBaozangListRP",
] as const;

const light = (name: RedPoint, isLit: boolean): void => RedPointCtrl.instance.setRPProperty(name, isLit);

/** The nine-door clan, as the server has told it last. */
export class FactionModel {
  static get instance(): FactionModel {
    return ModulesUtil.getInstance(FactionModel);
  }

  /** Whether approval is needed, the least power of who applies, and when the clan may recruit again. */
  examine = false;
  limit = 0;
  cd = 0;
  post: number = NO_CLAN;
  contribution = 0;
  lv = 0;
  /** The clan's skills, each at its present level. */
  getShowSkillIds: readonly number[] = [];
  /** The clan, and its governor. */
  ninedoorIninfo: readonly [base: ClanBase | null, governor: Member | null] | null = null;
  /** The player has worshipped the governor since the members were told. */
  hasWorshipped = false;
  /** The cells of the wheel that the last draws have won; they count from 1. */
  turnResult: readonly number[] = [];
  /** What others have won, the newest last. */
  turnList: Replied<typeof wins>[0] = [];
  copyInfo: Replied<typeof copyTime> | null = null;
  copyData: Replied<typeof inspirations> | null = null;
  /** What the player has dealt to the clan's boss today; his claims are to be set after it and the level. */
  hurt = 0;
  private _hurtAwardList: readonly number[] | null = null;
  private _dialInfo: Replied<typeof wheel> | null = null;
  private _boxInfo: Replied<typeof boxCounters> | null = null;
  private _mineBoxList: readonly TreasureBox[] | null = null;
  private _boxHelpList: readonly TreasureBox[] | null = null;
  /** Whose call for help the player has followed. */
  calledBy = 0;
  /** The box of who has called the player; it stands above all others. */
  tempBox: TreasureBox | null = null;
  private _factionList: readonly ListedClan[] = [];
  private readonly joinStates = new Map<number, JoinState>();
  private requested: ReadonlySet<number> = new Set();
  private _requestJoinList: readonly Applicant[] | null = null;
  private _members: readonly [offices: Member[], online: readonly Member[], away: readonly Member[]] | null = null;

  get hasNineDoor(): boolean {
    return this.post !== NO_CLAN;
  }

  initRP(): void {
    for (const name of RED_POINTS) light(name, false);
  }

  /** The player belongs to it no more. */
  forgetClan(): void {
    this.ninedoorIninfo = null;
    this._members = null;
    this.initRP();
    this.checkTiduRP();
  }

  // ---- joining

  get factionList(): readonly ListedClan[] {
    return this._factionList;
  }

  set factionList(clans: readonly ListedClan[]) {
    this._factionList = clans;
    this.joinStates.clear();
    for (const [id, , , , , leastPower] of clans) {
      const isTooWeak = PlayerModel.instance.fight < leastPower;
      const state = isTooWeak ? JoinState.tooWeak : this.requested.has(id) ? JoinState.applied : JoinState.free;
      this.joinStates.set(id, state);
    }
    GlobalData.dispatcher.event("FACTION_LIST");
  }

  /** The clans that have not answered the player yet. */
  set requestList(clanIds: readonly number[]) {
    this.requested = new Set(clanIds);
    GlobalData.dispatcher.event("FACTION_REQUEST_LIST_UPDATE");
  }

  getRequestJoinState(clanId: number): JoinState | undefined {
    return this.joinStates.get(clanId);
  }

  getStateByUuid(clanId: number): boolean {
    return this.requested.has(clanId);
  }

  /** Null until the server has told them. */
  get requestJoinList(): readonly Applicant[] | null {
    return this._requestJoinList;
  }

  set requestJoinList(applicants: readonly Applicant[]) {
    this._requestJoinList = applicants;
    light("factionApplyJoinRP", applicants.length > 0);
    GlobalData.dispatcher.event("FACTION_JOIN_LIST");
  }

  // ---- members and offices

  get ninedoorMemberInfo(): readonly [offices: Member[], online: readonly Member[], away: readonly Member[]] | null {
    return this._members;
  }

  set ninedoorMemberInfo([offices, online, away]: readonly (readonly Member[])[]) {
    this._members = [[...(offices ?? [])], online ?? [], away ?? []];
    this.hasWorshipped = false;
    this.checkTiduRP();
    GlobalData.dispatcher.event("JIUMEN_MEMBER_UPDATE");
  }

  isNineDoorLeader(): boolean {
    return this.post === Post.leader;
  }

  getNineDoorFuCaptainInfo(): Member | null {
    return this._members?.[0].find((member) => member[4] === Post.viceLeader) ?? null;
  }

  /** As those who are online have it; 0 for all others. */
  getNineDoorPosition(actorId: number): number {
    return this._members?.[1].find(([id]) => id === actorId)?.[4] ?? 0;
  }

  getNineDoorPositionName(actorId: number): string {
    const [offices = [], online = []] = this._members ?? [];
    const member = [...online, ...offices].find(([id]) => id === actorId);
    const row = member ? DataCfg.rows("ninedoor_position").find(({ posId }) => posId === member[4]) : null;
    return row?.posDesc ?? "";
  }

  checkCanWorShip(): boolean {
    if (this.hasWorshipped || !this._members) return false;
    const [offices, online] = this._members;
    const isOwn = ([id]: Member): boolean => id === PlayerModel.instance.actorId;
    return (offices.find(isOwn) ?? online.find(isOwn))?.[11] ?? false;
  }

  /** Without a governor there is nobody to worship. */
  checkTiduRP(): void {
    const governor = this.ninedoorIninfo?.[1];
    light("factionTiduRP", !!governor && governor[0] > 0 && this.checkCanWorShip());
  }

  // ---- skills

  /** One point for the dearest of the next steps: who can pay that one can pay them all. */
  checkSkillRP(): void {
    const costs = this.getShowSkillIds.flatMap((id) => {
      const next = DataCfg.getCfgById("faction_skill", id + 1);
      return next ? [DataCfg.getCfgById("faction_skill", id)?.cost[1] ?? 0] : [];
    });
    light("factionSkillRP", this.hasNineDoor && costs.length > 0 && this.contribution >= Math.max(...costs));
  }

  // ---- the wheel of welfare

  get dialInfo(): Replied<typeof wheel> | null {
    return this._dialInfo;
  }

  set dialInfo(info: Replied<typeof wheel>) {
    this._dialInfo = info;
    this.checkDialRP();
    GlobalData.dispatcher.event("FACTION_WEAL_UPDATE");
  }

  checkDialRP(): void {
    if (!this._dialInfo) return;
    const [, , awards, freeDraws] = this._dialInfo;
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(WHEEL_COST) ?? [];
    const isWorthIt = getPropCountById(itemId) >= count || freeDraws > 0 || awards > 0;
    light("factionDialRP", this.hasNineDoor && isWorthIt);
  }

  // ---- the clan's boss

  /** The places of the rewards that have been claimed today; null until the server has told them. */
  get hurtAwardList(): readonly number[] | null {
    return this._hurtAwardList;
  }

  set hurtAwardList(claimed: readonly number[]) {
    this._hurtAwardList = claimed;
    const row = FactionBossAwardCfg.instance.getCfgBylv(this.lv);
    if (row) {
      const isDue = row.thresholds.some((threshold, i) => !claimed.includes(i) && this.hurt >= threshold);
      light("factionHurtAwardRP", isDue);
    }
    GlobalData.dispatcher.event("FACTION_HURT_INFO");
  }

  // ---- treasure boxes

  readonly sortByState = (a: TreasureBox, b: TreasureBox): number =>
    BOX_ORDER.indexOf(a[3]) - BOX_ORDER.indexOf(b[3]) || b[2] - a[2];

  get boxInfo(): Replied<typeof boxCounters> | null {
    return this._boxInfo;
  }

  set boxInfo(counters: Replied<typeof boxCounters>) {
    this._boxInfo = counters;
    this.checkHelpRP();
    GlobalData.dispatcher.event("BAOZANG_INFO_UPDATE");
  }

  get mineBoxList(): readonly TreasureBox[] | null {
    return this._mineBoxList;
  }

  set mineBoxList(boxes: readonly TreasureBox[]) {
    this._mineBoxList = boxes;
    const waits = ([, , , state, , , , , , , hasAsked, cost]: TreasureBox): boolean =>
      state === BoxState.ready ||
      (state === BoxState.found && cost.length === 0) ||
      (state === BoxState.dug && !hasAsked);
    light("mineBaozangListRP", boxes.some(waits));
    GlobalData.dispatcher.event("BAOZANG_LIST_UPDATE");
  }

  get boxHelpList(): readonly TreasureBox[] | null {
    return this._boxHelpList;
  }

  set boxHelpList(boxes: readonly TreasureBox[]) {
    this.tempBox = boxes.find(([, ownerId]) => ownerId === this.calledBy) ?? null;
    this._boxHelpList = boxes.filter((box) => box !== this.tempBox);
    this.checkHelpRP();
    GlobalData.dispatcher.event("BAOZANG_HELP_LIST_UPDATE");
  }

  /** How often the player can still help today; null before the server has told. */
  get helpLeft(): number | null {
    const used = this._boxInfo?.[3];
    return used === undefined ? null : (BlendCfg.instance.getIntParam(HELP_A_DAY)?.[0] ?? 0) - used;
  }

  private checkHelpRP(): void {
    const isOther = ([, ownerId]: TreasureBox): boolean => ownerId !== PlayerModel.instance.actorId;
    const isNeeded = this.tempBox !== null || (this._boxHelpList ?? []).some(isOther);
    light("helpBaozangListRP", (this.helpLeft ?? 0) > 0 && isNeeded);
  }
}
