/*
 * Keeps what the server told last of each month pass and derives from it the standing of tasks,
 * the rewards in a range of levels and the red points. Data enters through take, which picks the
 * pass by its id; the tasks are then replaced, the pass's event is sent and the points are set, in
 * that order. Level and task rows come from DataCfg, and the stored month decides which level rows
 * are listed. Weekly rewards are judged against the start of the current week in Beijing time.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { BeijingDate } from "../../utils/BeijingDate";
import { summed } from "../../utils/summed";
import { formatItemData, getItemQualityById } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { collectionSkinCfg } from "../config/collectionSkinCfg";
import { DataCfg } from "../config/DataCfg";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { AwardState, type LevelStates, type PassData, type PassLevel, type PassTask } from "./messages";
import { isWeeklyReward, type Pass, passes, passOf } from "./passes";

type LevelRow = RowOf<"pass_level">;

/** What the server has told of one pass last. */
interface Kept {
  /**
   * Null until data with an entry for this pass arrives.
   */
  level: PassLevel | null;
  readonly tasks: Map<number, PassTask>;
  /**
   * Progress by task id, filled for the marriage pass alone.
   */
  readonly coupleTasks: Map<number, number>;
}

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Weeks begin on Mondays at this hour. */
const WEEK_BEGINS = 5;

/** The month passes: levels with awards, and tasks that lead up them. */
export class PassTokenModel {
  static get instance(): PassTokenModel {
    return ModulesUtil.getInstance(PassTokenModel);
  }

  private readonly kept = new Map<number, Kept>();
  private taskRows: ReadonlyMap<string, RowOf<"pass_task">> | null = null;

  constructor() {
    // The points of the cycles hang below this one.
    for (const { prefix } of Object.values(passes)) RedPointCtrl.instance.setRPProperty(`${prefix}TaskRP`, false);
  }

  /**
   * Creates an empty entry on first use, so reading before any server data gives null and empty
   * maps instead of failing. The maps handed out are the live ones, which later updates clear and
   * refill.
   */
  private of({ id }: Pick<Pass, "id">): Kept {
    let kept = this.kept.get(id);
    if (!kept) this.kept.set(id, (kept = { level: null, tasks: new Map(), coupleTasks: new Map() }));
    return kept;
  }

  levelDataOf(passId: number): PassLevel | null {
    return this.of({ id: passId }).level;
  }

  taskDataOf(passId: number, taskId: number): PassTask | undefined {
    return this.of({ id: passId }).tasks.get(taskId);
  }

  get soaringTokenLevelData(): PassLevel | null {
    return this.of(passes.soaring).level;
  }

  get soaringTokenTaskData(): ReadonlyMap<number, PassTask> {
    return this.of(passes.soaring).tasks;
  }

  getSoaringTokenTaskDataByTaskID(taskId: number): PassTask | undefined {
    return this.soaringTokenTaskData.get(taskId);
  }

  get marriageTokenLevelData(): PassLevel | null {
    return this.of(passes.marriage).level;
  }

  get marriageTokenTaskData(): ReadonlyMap<number, PassTask> {
    return this.of(passes.marriage).tasks;
  }

  getMarriageTokenTaskDataByTaskID(taskId: number): PassTask | undefined {
    return this.marriageTokenTaskData.get(taskId);
  }

  get marriageCoupleTokenTaskData(): ReadonlyMap<number, number> {
    return this.of(passes.marriage).coupleTasks;
  }

  getMarriageCoupleTokenTaskDataByTaskID(taskId: number): number | undefined {
    return this.marriageCoupleTokenTaskData.get(taskId);
  }

  getPassTaskCfgByTaskID(passId: number, taskId: number): RowOf<"pass_task"> | undefined {
    // Built on the first lookup and then kept. The key joins both ids, so task 7 of pass 2 is
    // found under 2&7 and cannot be mixed up with task 7 of another pass.
    this.taskRows ??= new Map(DataCfg.rows("pass_task").map((row) => [`${row.passId}&${row.taskId}`, row]));
    return this.taskRows.get(`${passId}&${taskId}`);
  }

  getPassLevelCfg(passId: number, level: number): LevelRow | null {
    return DataCfg.rows("pass_level").find((row) => row.passId === passId && row.level === level) ?? null;
  }

  /** How far the player is with a task, and whether the weekly reward waits. */
  standingOf(row: RowOf<"pass_task">): readonly [state: number, progress: number] {
    const { passId, taskId } = row;
    if (isWeeklyReward(row)) {
      const level = this.levelDataOf(passId);
      // Index 3 tells whether the pass is activated. Without that, or without level data, the
      // weekly reward is not yet due.
      if (!level?.[3]) return [AwardState.notYet, 0];
      return [passOf(passId)?.hasWeeklyReward(level, thisMonday()) ? AwardState.claimable : AwardState.claimed, 1];
    }
    // A task the server has not told of counts as not yet done, with progress 0.
    const [, , state = AwardState.notYet, own = 0] = this.taskDataOf(passId, taskId) ?? [];
    // A couple value replaces the player's own progress even when it is 0: couple 0 and own 5 give
    // 0.
    return [state, this.of({ id: passId }).coupleTasks.get(taskId) ?? own];
  }

  /** The levels of the month that runs now. */
  levelRowsOf(passId: number): readonly LevelRow[] {
    // Index 9 is the month. Without level data it is undefined, so no row matches and the list is
    // empty.
    const month = this.levelDataOf(passId)?.[9];
    return DataCfg.rows("pass_level").filter((row) => row.passId === passId && row.month === month);
  }

  /** All awards between two levels, by items; without a highest level up to the end. */
  getTokenLevelRewards(min: number, max: number, passId: number, includesMin = true): [ItemRecord[], ItemRecord[]] {
    // A max of 0 sets no upper bound. From 3 to 5 the levels 3, 4 and 5 count, or just 4 and 5
    // when includesMin is false.
    const rows = this.levelRowsOf(passId).filter(
      ({ level }) => (includesMin ? level >= min : level > min) && (max === 0 || level <= max),
    );
    // Of each row only the first award in a column counts, and an empty column adds nothing. The
    // first list holds the normal awards and the second the extra ones, whether or not the pass is
    // activated.
    return [
      inOrder(rows.flatMap(({ award }) => award.slice(0, 1))),
      inOrder(rows.flatMap(({ extraAward }) => extraAward.slice(0, 1))),
    ];
  }

  // ---- what the server tells

  UpdateSoaringMonthPassData(data: PassData): void {
    this.update(passes.soaring, data);
  }

  UpdateMarriageMonthPassData(data: PassData): void {
    // The couple values are replaced before update runs, because update sends the event and a
    // listener asking standingOf would otherwise get the old ones.
    const { coupleTasks } = this.of(passes.marriage);
    coupleTasks.clear();
    for (const [taskId, value] of data[3]) coupleTasks.set(taskId, value);
    this.update(passes.marriage, data);
  }

  private update(pass: Pass, data: PassData): void {
    const kept = this.of(pass);
    const [levels, tasks] = data;
    // Data without an entry for this pass leaves the former level in place, whereas the tasks
    // below are replaced as a whole.
    kept.level = levels.find(([id]) => id === pass.id) ?? kept.level;
    kept.tasks.clear();
    for (const task of tasks) if (task[0] === pass.id) kept.tasks.set(task[1], task);
    // Sent after storing, so listeners find the new state in the model; the red points are set
    // only afterwards.
    GlobalData.dispatcher.event(pass.update, [data]);
    this.checkRP(pass);
  }

  // ---- red points

  checkSoaringRP(): void {
    this.checkRP(passes.soaring);
  }

  checkMarriageRP(): void {
    this.checkRP(passes.marriage);
  }

  private checkRP(pass: Pass): void {
    const { level, tasks } = this.of(pass);
    // The numbers of the task point's children to light; several tasks may share one.
    const lit = new Set<number>();
    for (const [, taskId, state] of tasks.values()) {
      // A claimable task without a configured row lights nothing.
      const row = state === AwardState.claimable ? this.getPassTaskCfgByTaskID(pass.id, taskId) : undefined;
      if (row) lit.add(pass.taskPoint(row.cycle, level?.[3] ?? false));
    }
    // The weekly reward lights child 3 even when no task does.
    if (level && pass.hasWeeklyReward(level, thisMonday())) lit.add(3);
    const points = RedPointCtrl.instance;
    points.setRPProperty(`${pass.prefix}RewardRP`, level !== null && this.hasAward(level));
    // All three children are written, so one lit earlier goes out again: with only 3 in the set, 1
    // and 2 become false and 3 true.
    for (const child of [1, 2, 3]) points.setRPProperty(`${pass.prefix}TaskRP$${child}`, lit.has(child));
  }

  private hasAward([passId, , , isActivated, normal, extra]: PassLevel): boolean {
    // A level waits only if its state is claimable and its row has something in that column.
    const waits = (states: LevelStates, column: "award" | "extraAward"): boolean =>
      states.some(
        ([level, state]) =>
          state === AwardState.claimable && (this.getPassLevelCfg(passId, level)?.[column].length ?? 0) > 0,
      );
    // Claimable extra awards do not count until the pass is activated.
    return waits(normal, "award") || (isActivated && waits(extra, "extraAward"));
  }

  /** The pass of an id has a place of its own for what the server tells. */
  take(passId: number, data: PassData): void {
    const pass = passOf(passId);
    // Marriage data takes its own path because it also carries the couple values; an unknown id
    // changes nothing.
    if (pass === passes.marriage) this.UpdateMarriageMonthPassData(data);
    else if (pass === passes.soaring) this.UpdateSoaringMonthPassData(data);
  }
}

function thisMonday(): number {
  // Going back five hours first keeps the early hours of Monday in the week before: Monday 04:00
  // becomes Sunday 23:00.
  const now = new BeijingDate(GlobalData.serverTime - WEEK_BEGINS * HOUR);
  // Rounding down to whole days gives midnight, then the weekday number less one is taken off, so
  // a 3 steps back two days.
  const midnight = Math.floor(now.getTime() / DAY) * DAY - (now.getWeek() - 1) * DAY;
  // Removing the zone offset turns Beijing time back into a timestamp comparable with the
  // server's, and the five hours return to reach the hour at which the week begins.
  return midnight - BeijingDate.Zone_offset + WEEK_BEGINS * HOUR;
}

const isCollectible = (itemId: number): boolean => collectionSkinCfg.instance.haveItem(itemId);

/** Equal things together; collectibles first, then by quality. */
function inOrder(awards: readonly (readonly [itemId: number, count: number])[]): ItemRecord[] {
  // JavaScript's sort is stable, so the ascending ids of the first pass still order things that
  // tie in the second. There quality decides only between two collectibles or two ordinary items.
  const sorted = summed(awards)
    .sort(([a], [b]) => a - b)
    .sort(
      ([a], [b]) =>
        Number(isCollectible(b)) - Number(isCollectible(a)) || getItemQualityById(b) - getItemQualityById(a),
    );
  return formatItemData(sorted);
}
