import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { indexBy } from "../../utils/collections/indexes";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RankTopCfg } from "../config/rankTables";
import { TextManager } from "../config/TextManager";
import { MainCtrl } from "../main/MainCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type * as messages from "./messages";
import type { GuildRank, RankChange, RankRow } from "./messages";
import { POWER_PARTS } from "./powerParts";

const NINE_DOORS = 4;
/** Cross-server milestones have no rewards. */
const BIG_GROUP = 2;
/** Rankings up to this one have a name of their own for notices. */
const NAMED_BELOW = 10;
const [RISEN, FALLEN] = [10001, 10002];
const SHOWS_CHANGES = 1;

type Rankings = Map<number, readonly RankRow[]>;

/** The rankings as they were last asked for. Server type 0 is the player's own server, 1 and 2 are groups of servers. */
export class PlayerRankingModel {
  static get instance(): PlayerRankingModel {
    return ModulesUtil.getInstance(PlayerRankingModel);
  }

  readonly _namesText: readonly (readonly string[])[] = [
    POWER_PARTS.map((part) => `${part}战力`),
    ["倒斗关数", "倒斗经验", "福利周卡", "AI秘书"],
  ];
  /** By rank type. */
  readonly _rankChangeMap = new Map<number, RankChange>();
  rankShowRely: Replied<typeof messages.rankLook> | null = null;
  rankUserRely: Replied<typeof messages.ownRecord> | null = null;
  powerAndExp: Replied<typeof messages.breakdown> | null = null;
  ownRank: Replied<typeof messages.ownRank> | null = null;
  /** By rank type, as the next two. */
  private readonly _rankServerCurrent: Rankings = new Map();
  private readonly _rankServerSmall: Rankings = new Map();
  private readonly _rankServerBig: Rankings = new Map();
  private readonly guilds = new Map<string, readonly GuildRank[]>();
  private readonly reached = new Map<number, Replied<typeof messages.milestones>>();

  // ---- rankings

  updateRank([rankType, serverType, rows]: Replied<typeof messages.rank>): void {
    this.storeOf(serverType)?.set(rankType, rows);
    GlobalData.dispatcher.event("RANK_UPDATE", rankType);
  }

  private storeOf(serverType: number): Rankings | undefined {
    return [this._rankServerCurrent, this._rankServerSmall, this._rankServerBig][serverType];
  }

  getRanksByType(rankType: number, serverType: number): readonly RankRow[] | undefined {
    return this.storeOf(serverType)?.get(rankType);
  }

  getRankFirstByType(rankType: number, serverType: number): RankRow | undefined {
    return this.getRanksByType(rankType, serverType)?.[0];
  }

  getRanksByTypeAndMingCi(rankType: number, place: number, serverType: number): RankRow | undefined {
    return this.getRanksByType(rankType, serverType)?.find((row) => row[4] === place);
  }

  /** Where the player stands in the ranking that was asked for last, and by what. Place 0: not ranked. */
  ownIn(rankType: number): readonly [place: number, value: number] {
    const [type, place, value] = this.ownRank ?? [0, 0, 0];
    return type === rankType ? [place, value] : [0, 0];
  }

  updateGuilds([rankType, serverType, rows]: Replied<typeof messages.guildRanks>): void {
    this.guilds.set(`${serverType}_${rankType}`, rows);
    GlobalData.dispatcher.event("CROSS_FAMILY_RANK_CHANGE");
  }

  getFamilyRankByType(rankType: number, serverType: number): readonly GuildRank[] {
    return this.guilds.get(`${serverType}_${rankType}`) ?? [];
  }

  /** Positions follow the order of the entries; who has no head can't be looked at. */
  getNinedoorRankReply([entries]: Replied<typeof messages.nineDoors>): void {
    const rows = entries.map(([, name, value, , head], i): RankRow => {
      const part = (place: number, otherwise: number): number => Number(head?.[place] ?? otherwise);
      return [part(0, 0), part(1, 1), name, 0, i + 1, value, 1, part(23, 0), part(24, 0), 0];
    });
    this.updateRank([NINE_DOORS, 0, rows]);
  }

  get _nineDoorRank(): readonly RankRow[] {
    return this.getRanksByType(NINE_DOORS, 0) ?? [];
  }

  // ---- changes of the ranking of these days

  UpdateRankReply([changes]: Replied<typeof messages.rankChanged>): void {
    const current = MainCtrl.instance.getCurrentRankType();
    const told = changes.filter(
      ([rankType]) =>
        rankType === current && rankType > 0 && DataCfg.getCfgById("rank_type", rankType)?.showChange === SHOWS_CHANGES,
    );
    for (const change of told) this._rankChangeMap.set(change[0], change);
    if (told.length > 0) GlobalData.dispatcher.event("RANk_CHANGE");
  }

  getRankChangeStr([rankType, before, now]: RankChange): string {
    const name =
      rankType < NAMED_BELOW
        ? TextManager.getString(Number(`${RISEN}${rankType}`))
        : DataCfg.getCfgById("rank_type", rankType)?.name;
    return TextManager.getFormatString(before === 0 || now <= before ? RISEN : FALLEN, name ?? "");
  }

  // ---- the player's own record

  /** Likes that are left today. */
  get getsignNum(): number {
    return this.rankUserRely?.[2] ?? 0;
  }

  getLikeNum(category: number): number {
    return this.rankUserRely?.[1].find(([known]) => known === category)?.[1] ?? 0;
  }

  addLike(category: number, left: number): void {
    if (!this.rankUserRely) return;
    const [taken, likes] = this.rankUserRely;
    const counts = indexBy(likes, ([known]) => known).set(category, [category, this.getLikeNum(category) + 1]);
    this.rankUserRely = [taken, [...counts.values()], left];
    GlobalData.dispatcher.event("RANK_LIKE_UPDATE");
  }

  /** Both lists come in the order of their names. */
  sortFunc(list: readonly number[], mode: 0 | 1): readonly number[] {
    return list.slice(0, this._namesText[mode]?.length);
  }

  // ---- milestones

  updateMilestones(reply: Replied<typeof messages.milestones>): void {
    this.reached.set(reply[0], reply);
  }

  rankTopRely(serverType: number): Replied<typeof messages.milestones> | null {
    return this.reached.get(serverType) ?? null;
  }

  /** Lights what waits, by ranking: a milestone that somebody has reached and whose reward the player hasn't taken. */
  checkDsRankRP(serverType: number, funcId: number): void {
    const record = this.rankUserRely;
    if (serverType === BIG_GROUP || !this.rankTopRely(0) || !record) return;
    const reached = new Set(this.rankTopRely(serverType)?.[1].map(([, , , id]) => id));
    for (const [rankType, rows] of RankTopCfg.instance.getCfgByServerType(serverType)) {
      const waiting = rows.find((row) => reached.has(row.id) && !record[0].includes(row.id) && row.funcId > 0);
      const name = `rankGod${serverType}_${rankType}` as const;
      RedPointCtrl.instance.setRPProperty(name, !!waiting);
      if ((waiting ?? rows.at(-1))?.isRank === 1) RedPointCtrl.instance.registerFuncIDProperty(funcId, name);
    }
  }
}
