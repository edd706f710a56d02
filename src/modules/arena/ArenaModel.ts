/*
 * Holds the arena's state as the server last sent it and announces changes. Setters bring the data
 * into the order the views rely on, then raise an event without a payload, so listeners read the
 * values back from here. The chosen opponent is kept as a place in the sorted list, and the
 * rewards of a duel are worked out from the stored judgement and the configuration.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { ArenaCfg } from "../config/ArenaCfg";
import { DailyTaskModel, type TimesOfDay } from "../dailyTask/DailyTaskModel";
import { DungeonModel } from "../dungeon/DungeonModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Duel, Judgement, Leader, Opponent, Times } from "./messages";

const ARENA = 165;
/** How many are offered; the player himself stands behind them. */
const OFFERED = 5;

/** What the server has last said of the arena. */
export class ArenaModel {
  static get instance(): ArenaModel {
    return ModulesUtil.getInstance(ArenaModel);
  }

  arenaJudgeAward: Judgement | null = null;
  /** The opponent whom the player has tapped last. */
  selectIndex = 0;
  private _times: Times | null = null;
  private _objs: readonly Opponent[] | null = null;
  private _ranks: readonly Leader[] | null = null;
  private _arenaObj: Opponent | null = null;
  private _records: readonly Duel[] = [];

  get arenaTimes(): Times | null {
    return this._times;
  }

  set arenaTimes(value: Times | null) {
    this._times = value;
    // Entry 2 holds the attempts left. The red point is lit while it is above zero and goes out
    // for null.
    RedPointCtrl.instance.setRPProperty("arenaRP", (value?.[2] ?? 0) > 0);
    GlobalData.dispatcher.event("ARENA_TIMES_UPDATE");
  }

  /** The opponents by their ranks. */
  get objs(): readonly Opponent[] | null {
    return this._objs;
  }

  /**
   * The sixth row is the player's own and must stay at index 5, where ownRow looks for it. It is
   * taken out by identity, the others are sorted by rank, and it is put back at the end: ranks 40,
   * 12, 33, 25, 18 and own 50 become 12, 18, 25, 33, 40, 50. Without a sixth row the list is just
   * sorted.
   */
  set objs(value: readonly Opponent[] | null) {
    const own = value?.[OFFERED];
    const others = (value ?? []).filter((row) => row !== own).sort((a, b) => a[4] - b[4]);
    this._objs = value && (own ? [...others, own] : others);
    GlobalData.dispatcher.event("ARENA_OBJS_UPDATE");
  }

  /** The player as his opponents see him. */
  get ownRow(): Opponent | null {
    return this._objs?.[OFFERED] ?? null;
  }

  get ranks(): readonly Leader[] | null {
    return this._ranks;
  }

  set ranks(value: readonly Leader[] | null) {
    this._ranks = value;
    GlobalData.dispatcher.event("ARENA_RANKS_UPDATE");
  }

  /** The first of the ranking. */
  get arenaObj(): Opponent | null {
    return this._arenaObj;
  }

  set arenaObj(value: Opponent | null) {
    this._arenaObj = value;
    GlobalData.dispatcher.event("ARENA_RANKS_UPDATE");
  }

  /** The latest duel first; the server sends it last. */
  get records(): readonly Duel[] {
    return this._records;
  }

  set records(value: readonly Duel[]) {
    // Copied first, because reverse works in place and would turn round the caller's array.
    this._records = [...value].reverse();
    GlobalData.dispatcher.event("ARENA_RECORDS_UPDATE");
  }

  registTime(): void {
    DailyTaskModel.instance.regist(ARENA, this, this.getTimeInfo);
  }

  getTimeInfo(): TimesOfDay {
    // The message has the total before what is left; the result has them the other way round. Both
    // are 0 until the times have come.
    const [, total = 0, left = 0] = this._times ?? [];
    return [left, total];
  }

  /** What the last duel has brought. */
  getResultAwards(isWin: boolean): (readonly [itemId: number, count: number])[] {
    // Without a judgement rank and bonus fall back to 0. A rank that has no configuration row
    // yields no rewards.
    const [, , rank = 0, , , bonus = 0] = this.arenaJudgeAward ?? [];
    const row = ArenaCfg.instance.getCfgByRank(rank);
    if (!row) return [];
    const rewards = isWin ? row.win : row.lose;
    // The bonus is added as one more pair after the configured ones, whether won or lost; both
    // branches return a new array, so the configuration stays untouched.
    return bonus === 0 ? [...rewards] : [...rewards, [row.bonusItem, bonus]];
  }

  /**
   * selectIndex must be set beforehand and counts in the sorted list. If there is no row at that
   * place, the ids in DungeonModel stay as they were.
   */
  setPvpInfo(): void {
    const opponent = this._objs?.[this.selectIndex];
    if (opponent) DungeonModel.instance.setPvpRoleId(PlayerModel.instance.actorId, opponent[5][0]);
  }
}
