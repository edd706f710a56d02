/*
 * Keeps what the server has told about the events of merged servers and derives from it the
 * states, red points and texts that the panels show. Each update method takes one reply, stores
 * it, sets a red point where there is one and raises its event last, so listeners read finished
 * values. Limits and targets come from the config tables at the time of the question. Before a
 * reply has come, lookups fall back to 0, null or notYet.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { BagModel } from "../bag/BagModel";
import { getColorById, getNameByItemId } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { type ChallengeRow, FamilyChallengeCfg, TASK } from "../config/familyTables";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { Challenge, GuildPlace, Hunt, MemberPlace } from "./messages";

/**
 * The server tells the time left, which goes stale, so it is kept as a fixed moment instead: 600
 * left at server time 5000 ends at 5600.
 */
const endOf = (left: number): number => left + GlobalData.serverTime;

/** How the events of merged servers stand; payments have a model of their own. */
export class MergeModel {
  static get instance(): MergeModel {
    return ModulesUtil.getInstance(MergeModel);
  }

  // ---- packs and wheel

  giftEnd = 0;
  private giftsBought: ReadonlyMap<number, number> = new Map();
  turnEnd = 0;
  wish = 0;

  updateGifts([left, bought]: readonly [number, readonly (readonly [number, number])[]]): void {
    this.giftEnd = endOf(left);
    this.giftsBought = new Map(bought);
    // Has to follow the new giftsBought, which boughtOf reads. A free pack with a limit of 3
    // lights the red point while 2 are bought and no longer at 3.
    const isFree = DataCfg.rows("merge_gift").some(({ id, price, limit }) => price === 0 && this.boughtOf(id) < limit);
    RedPointCtrl.instance.setRPProperty("mergeGiftRP", isFree);
    GlobalData.dispatcher.event("MERGE_GIFT_INFO_REPLY");
  }

  boughtOf = (packId: number): number => this.giftsBought.get(packId) ?? 0;

  updateTurn([left, wish]: readonly [number, number]): void {
    this.turnEnd = endOf(left);
    this.wish = wish;
    GlobalData.dispatcher.event("MERGE_TURN_INFO_REPLY");
  }

  // ---- the hunt

  speciaAward = 0;
  bigAward: number[] = [];
  xunBaoLucky = 0;
  xunBaoEndTime = 0;
  private won: ReadonlyMap<number, number> = new Map();
  private log: readonly (readonly [name: string, itemId: number])[] | null = null;
  private rebates: ReadonlyMap<number, number> = new Map();

  updateHunt([left, special, big, luck, won]: Hunt): void {
    this.xunBaoEndTime = endOf(left);
    this.speciaAward = special;
    this.bigAward = [...big];
    this.xunBaoLucky = luck;
    this.won = new Map(won);
    // Needs won to be stored already, since isUsedUp counts from it. Used up prizes are gone from
    // bigAward before the panels hear of the reply.
    this.checkClearBigReward();
    this.checkRP();
    GlobalData.dispatcher.event("MERGE_XUN_BAO_INFO_REPLY");
  }

  /** The key of the hunt, and how many a draw costs. */
  get key(): readonly [itemId: number, count: number] {
    // Without a config row the count is 1, not 0, because MergeXunBaoPanel divides the keys held
    // by it.
    const [itemId = 0, count = 1] = DataCfg.getCfgById("merge_xunbao_oper", 1)?.condition ?? [];
    return [itemId, count];
  }

  checkRP(): void {
    const [itemId, count] = this.key;
    // With no time left the end equals the server time, and the strict comparison keeps the red
    // point off however many keys are held.
    const canDraw = this.xunBaoEndTime > GlobalData.serverTime && BagModel.instance.getItemCountById(itemId) >= count;
    RedPointCtrl.instance.setRPProperty("mergeXunBaoRP", canDraw);
  }

  getMergeXBaoItem = (itemId: number) =>
    DataCfg.rows("merge_xunbao")
      .flatMap(({ bigAward }) => bigAward)
      .find(([id]) => id === itemId);

  gettedXunBaoBigAwardCount = (itemId: number): number => this.won.get(itemId) ?? 0;

  isUsedUp(itemId: number): boolean {
    // Entry 2 of a big award is how often it can be won; 0 or a missing entry means without limit.
    // With a limit of 2 the second win uses it up.
    const limit = this.getMergeXBaoItem(itemId)?.[2] ?? 0;
    return limit > 0 && this.gettedXunBaoBigAwardCount(itemId) >= limit;
  }

  /** What can't be won any more has to be chosen anew. */
  checkClearBigReward(): void {
    this.bigAward = this.bigAward.filter((id) => !this.isUsedUp(id));
  }

  updateLog([wins]: readonly [readonly (readonly [string, number])[]]): void {
    this.log = wins;
    GlobalData.dispatcher.event("MERGE_XUNBAO_LOG_REPLY");
  }

  get xunbaoLog(): readonly string[] | null {
    // Stays null until a log has come, which differs from an empty log.
    return (
      this.log?.map(([name, itemId]) => {
        const item = `<span style='color:${getColorById(itemId)}'>${getNameByItemId(itemId)}</span>`;
        // The line is markup while the name is plain text: escaping keeps a < in a name from being
        // read as a tag.
        return `鸿运当头，<span style='color:#ffd592'>${escapeHtml(name)}</span>寻宝获得了${item}`;
      }) ?? null
    );
  }

  updateRebate([rows]: readonly [readonly (readonly [number, number])[]]): void {
    this.rebates = new Map(rows);
    RedPointCtrl.instance.setRPProperty("mergeRebateRP", [...this.rebates.values()].includes(ClaimState.ready));
    GlobalData.dispatcher.event("MERGE_REBATE_INFO_REPLY");
  }

  /**
   * A row that the server did not mention counts as notYet.
   */
  rebateState = (rowId: number): ClaimState => (this.rebates.get(rowId) ?? ClaimState.notYet) as ClaimState;

  // ---- the challenge of the guilds

  familyChallengeInfo: Challenge | null = null;
  challengeEnd = 0;
  guildPlaces: readonly GuildPlace[] = [];
  personRank: readonly MemberPlace[] = [];

  get familyChallengeScore(): number {
    return this.familyChallengeInfo?.[2] ?? 0;
  }

  updateChallenge(told: Challenge): void {
    // Stored first, since the red point below is worked out from it.
    this.familyChallengeInfo = told;
    this.challengeEnd = endOf(told[0]);
    RedPointCtrl.instance.setRPProperty("mergeChallengeRP", this.mergeChallengeRedData.length > 0);
    GlobalData.dispatcher.event("MERGE_FAMILY_INFO_REPLY");
  }

  /** The milestones and tasks that wait to be claimed. */
  get mergeChallengeRedData(): readonly number[] {
    const { cfgs } = FamilyChallengeCfg.instance;
    return cfgs.filter((row) => this.challengeState(row) === ClaimState.ready).map(({ id }) => id);
  }

  getFamilyChallengeTaskNum = (id: number): number =>
    this.familyChallengeInfo?.[4].find(([taskId]) => taskId === id)?.[1] ?? 0;

  /**
   * A task is measured by its own count against target, a milestone by the guild score against
   * specialReward. A score of 150 and a milestone at 200 yield [150, 200].
   */
  challengeProgress = ({
    id,
    kind,
    target,
    specialReward,
  }: ChallengeRow): readonly [reached: number, needed: number] =>
    kind === TASK ? [this.getFamilyChallengeTaskNum(id), target] : [this.familyChallengeScore, specialReward];

  challengeState(row: ChallengeRow): ClaimState {
    // Claimed is tested first because a claimed row still meets its target. Entry 1 of the reply
    // must hold as well: without it even 10 of 10 stays notYet.
    if (this.familyChallengeInfo?.[3].includes(row.id)) return ClaimState.claimed;
    const [reached, needed] = this.challengeProgress(row);
    return this.familyChallengeInfo?.[1] && reached >= needed ? ClaimState.ready : ClaimState.notYet;
  }

  updateGuildPlaces([places]: readonly [readonly GuildPlace[]]): void {
    this.guildPlaces = places;
    // The same event as for member places, so it doesn't say which list has changed; listeners
    // read the model anew.
    GlobalData.dispatcher.event("MERGE_PERSON_RANK_REPLY");
  }

  updateMemberPlaces([places]: readonly [readonly MemberPlace[]]): void {
    this.personRank = places;
    GlobalData.dispatcher.event("MERGE_PERSON_RANK_REPLY");
  }

  /**
   * Takes the first entry without comparing ranks and so relies on the order in which the server
   * sends them.
   */
  getPersonTopRank = (): MemberPlace | null => this.personRank[0] ?? null;

  get ownPlace(): MemberPlace | null {
    return this.personRank.find(([id]) => id === PlayerModel.instance.actorId) ?? null;
  }
}
