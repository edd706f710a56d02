/*
 * Holds the last state, trials and wins the server sent for the god event, and derives red dots
 * and config rows from them. The controller calls the setters; they replace the old data whole,
 * update a dot where one depends on it, and then fire an event so pages read the new values.
 * Before the first message the getters fall back to zeros and empty lists.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { TaskInfo } from "../activity_common/messages";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Clue, GodState, Trials, Win } from "./messages";

const TRIES = 10;
/**
 * The first two are function ids for the red dots, the third the status of a finished task, the
 * fourth the kind of the player's own wins.
 */
const [GOD, TRIALS, FINISHED, OWN] = [86004, 902244, 2, 1];

/** Incense for a god, the trials that bring it, and the lock whose digits all players know together. */
export class ActivityCizhouGodBlessingGameModel {
  static get instance(): ActivityCizhouGodBlessingGameModel {
    return ModulesUtil.getInstance(ActivityCizhouGodBlessingGameModel);
  }

  private state: GodState | null = null;
  private trials: Trials | null = null;
  activityWorldLogInfo: readonly Win[] = [];
  activityPersonLogInfo: readonly Win[] = [];

  /**
   * Ties the two function ids to the property names that checkRp and setTrials set. The names must
   * match there, or the dots stop following the data.
   */
  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(GOD, "cizhouGodGameRp");
    RedPointCtrl.instance.registerFuncIDProperty(TRIALS, "cizhouGodTaskRp");
  }

  get templateId(): number {
    return this.state?.[0] ?? 0;
  }

  get totleVal(): number {
    return this.state?.[1] ?? 0;
  }

  get triesLeft(): number {
    return this.state?.[2] ?? 0;
  }

  /**
   * Before the first state this looks up id 0, so callers must be ready for null.
   */
  get row(): RowOf<"operation_game_god"> | null {
    return DataCfg.getCfgById("operation_game_god", this.templateId);
  }

  get endTime(): number {
    return ActivityOpenModel.instance.getEndTime(GOD);
  }

  get taskInfo(): readonly (readonly [row: number, task: TaskInfo])[] {
    return this.trials?.[0] ?? [];
  }

  get taskEndTime(): number {
    return this.trials?.[1] ?? 0;
  }

  /**
   * A position in the lock and its digit. The position is 0 as long as no trials have come.
   */
  get decryptionSecret(): Clue {
    return this.trials?.[2] ?? [0, 0];
  }

  /** The day's tries at the lock haven't been touched yet. */
  get checkPuzzleRp(): boolean {
    return this.triesLeft >= TRIES;
  }

  setState(state: GodState): void {
    // Stored before checkRp, which finds the ticket through the row and so through this state.
    this.state = state;
    this.checkRp();
    GlobalData.dispatcher.event("ActivityCizhouGodBlessingInfoUpdata");
  }

  setTrials(trials: Trials): void {
    this.trials = trials;
    // The dot shows if at least one trial is finished and not yet claimed. A trial with status 2
    // and claimed 1 no longer counts.
    const waits = trials[0].some(([, [task, claimed]]) => claimed === 0 && task[1] === FINISHED);
    RedPointCtrl.instance.setRPProperty("cizhouGodTaskRp", waits);
    GlobalData.dispatcher.event("ActivityCizhouGodTaskInfoUpdata");
  }

  setWins(kind: number, wins: readonly Win[]): void {
    // Kind 1 replaces the player's own list; any other kind lands in the world list.
    if (kind === OWN) this.activityPersonLogInfo = wins;
    else this.activityWorldLogInfo = wins;
    GlobalData.dispatcher.event("ActivityCizhouGodLogInfo");
  }

  checkRp(): void {
    // The ticket is the first item of the row's cost. Without a row or a cost it is 0, which turns
    // the dot off and skips the bag count.
    const ticket = this.row?.cost[0]?.[0] ?? 0;
    RedPointCtrl.instance.setRPProperty("cizhouGodGameRp", ticket > 0 && getPropCountById(ticket) > 0);
  }
}
