import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type Applicant, type ClanBase, type ListedClan, type Member, NO_CLAN, Post } from "./messages";

/** Whether the player can join a clan. */
export const JoinState = { tooWeak: 0, applied: 1, free: 2 } as const;
export type JoinState = (typeof JoinState)[keyof typeof JoinState];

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
  /** The player has worshipped the governor today. */
  hasWorshipped = false;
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
    light("factionSkillRP", costs.length > 0 && this.contribution >= Math.max(...costs));
  }
}
