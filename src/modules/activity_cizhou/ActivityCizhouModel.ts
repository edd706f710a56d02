/*
 * Keeps what the server has told of the first payment, the rankings and those that have ended, and
 * derives from it what windows, controllers and the main screen show. Replies replace what was
 * stored and, for rankings, raise events; readers then ask for the current values. The leader is
 * never stored but found anew in the rows, so it can't disagree with them. Lookups that find
 * nothing answer with an empty value, such as 0, "" or null.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { updateCdTxt } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { fillText } from "../config/TextManager";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { NO_RANKING, type Ranking } from "../main/Ranking";
import { CITY_RANKS } from "../main/rankFacts";
import { PlayerModel } from "../player/PlayerModel";
import type { RankLook, RankRow } from "../rankingList/messages";
import type { Dress } from "../widgets/dress";
import type { crossRank, EndedRank, FirstDayPay } from "./messages";

/** The ranking that stands on the main screen; the template of its edition is what it ranks. */
export const FAMILY_RANK = 86110;

type CrossRank = Replied<typeof crossRank>;

/** What the activities of a festival share: rankings over all servers, and the texts of their edition. */
export class ActivityCizhouModel {
  static get instance(): ActivityCizhouModel {
    return ModulesUtil.getInstance(ActivityCizhouModel);
  }

  evreyDayCharge: FirstDayPay | null = null;
  /**
   * By rank type; a new reply replaces the whole former one.
   */
  private readonly ranks = new Map<number, CrossRank>();
  private ended: readonly EndedRank[] = [];
  /** Those that a newer list has dropped. */
  private readonly history = new Map<number, EndedRank>();
  /**
   * Kept together with its owner, so that a look is recognised as outdated once someone else
   * leads.
   */
  private firstLook: readonly [look: RankLook, actorId: number] | null = null;

  updateCdTxt(text: Text, end: number): void {
    updateCdTxt(text, end);
  }

  // ---- texts of the edition

  /** "#0#" in a text is the first value's place. */
  getActivityFormatStr(funcId: number, index: number, ...values: readonly (string | number)[]): string {
    const templateId = ActivityOpenModel.instance.getTemplateId(funcId);
    const texts = DataCfg.getCfgByKeys("operation_text", funcId, templateId)?.texts;
    // The index counts from 1: index 1 reads texts[0]. A missing row or text becomes an empty
    // string.
    return fillText(texts?.[index - 1] ?? "", values);
  }

  getActivitySpecialDesc(funcId: number, index: number): string {
    return this.getActivityFormatStr(funcId, index);
  }

  // ---- rankings over all servers

  GetCrossActivityRankReply(reply: CrossRank): void {
    // Stored before the events, because their listeners read the ranking from here.
    this.ranks.set(reply[0][0], reply);
    GlobalData.dispatcher.event("ActivityCizhouEveryDayChargeInfoUpdata");
    GlobalData.dispatcher.event("RANK_UPDATE", reply[0][0]);
  }

  GetCrossActivityRank(rankType: number): CrossRank | undefined {
    return this.ranks.get(rankType);
  }

  rowsOf(rankType: number): readonly RankRow[] {
    return this.ranks.get(rankType)?.[0][1] ?? [];
  }

  getActivityRankRuler(rankType: number): number {
    return DataCfg.getCfgById("rank_type", rankType)?.ruleId ?? 0;
  }

  getActivityRankGameId(rankType: number): number {
    return DataCfg.getCfgById("rank_type", rankType)?.gameFuncId ?? 0;
  }

  // ---- rankings that have ended

  GetActivityEndRankIdReply(ended: readonly EndedRank[]): void {
    // Moves into the history what the new list no longer names, and takes out what it names again.
    // With 5 and 6 stored and 6 and 7 arriving, 5 goes to the history and 6 and 7 are current.
    // This keeps a type from standing in both, and the old list must be read before it is
    // replaced.
    const named = new Set(ended.map(([rankType]) => rankType));
    for (const rank of this.ended) if (!named.has(rank[0])) this.history.set(rank[0], rank);
    for (const rankType of named) this.history.delete(rankType);
    this.ended = ended;
  }

  getEndedRank(rankType: number): EndedRank | undefined {
    return this.history.get(rankType) ?? this.ended.find(([type]) => type === rankType);
  }

  GetActivityEndRankTimeByType(rankType: number): number {
    // 0 stands for a type that isn't in the current list, and callers take it as no end.
    return this.ended.find(([type]) => type === rankType)?.[1] ?? 0;
  }

  getHistoryEndRankTimeByType(rankType: number): number {
    return this.history.get(rankType)?.[1] ?? 0;
  }

  // ---- the one on the main screen

  get familyRankType(): number {
    return ActivityOpenModel.instance.getTemplateId(FAMILY_RANK);
  }

  private get first(): RankRow | undefined {
    // Place is the fifth value of a row. The search goes by it and doesn't rely on the order of
    // the rows.
    return this.rowsOf(this.familyRankType).find(([, , , , place]) => place === 1);
  }

  getFirstName(): string {
    return this.first?.[2] ?? "";
  }

  getRankNamePic(): string {
    return DataCfg.getCfgById("rank_type", this.familyRankType)?.namePicture ?? "";
  }

  /** The leader whose look isn't known yet. */
  get unseenFirst(): number {
    const id = this.first?.[0] ?? 0;
    // If 42 leads and the look of 41 is stored, this gives 42; once the look of 42 is stored, it
    // gives 0.
    return this.firstLook?.[1] === id ? 0 : id;
  }

  setLook(look: RankLook, actorId: number): void {
    // Looks asked for elsewhere arrive here too, and a late one may belong to a former leader.
    // Neither may replace what is stored.
    if (actorId !== this.first?.[0]) return;
    this.firstLook = [look, actorId];
    GlobalData.dispatcher.event("CITY_RANK_UPDATE");
  }

  /** What the leader wears; null until it is known. */
  getRankModelInfo(): Dress | null {
    const [look, actorId] = this.firstLook ?? [];
    if (!look || actorId !== this.first?.[0]) return null;
    // Read by position: 1 to 3 are clothes, weapon and wing, 7 is occ, 11 and 12 are dragon and
    // tattoo.
    const [, clothes, weapon, wing, , , , occ, , , , dragon, tattoo] = look;
    return { occ, clothes, weapon, wing, tattoo, dragon };
  }

  ranking(): Ranking {
    const row = ActivityOpenModel.instance.getActivityInfo(CITY_RANKS);
    // Without an activity row there is no end to give, so the empty ranking is returned whole.
    if (!row) return NO_RANKING;
    const { first } = this;
    return {
      ...NO_RANKING,
      type: this.familyRankType,
      isRunning: ActivityOpenModel.instance.getFuncIsOpen(CITY_RANKS),
      end: row[4],
      firstName: this.getFirstName(),
      namePicture: this.getRankNamePic(),
      firstModel: this.getRankModelInfo(),
      isFirst: first?.[0] === PlayerModel.instance.actorId,
      hasSecond: this.rowsOf(this.familyRankType).some(([, , , , place]) => place === 2),
    };
  }
}
