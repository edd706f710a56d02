/*
 * Keeps the player's tasks, awards and points for both events and answers what is done, taken or
 * due. The rows come from the config table, the states from the server, and the two meet by task
 * id. Everything arrives through update, which stores it, recomputes the red points and only then
 * tells the views, so listeners see a consistent state.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { CenboSevendayCfg } from "../config/CenboSevendayCfg";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { AwardState, TaskState } from "./messages";

export type DayTask = RowOf<"cenbo_sevenday">;

export const EVENTS = [410, 474] as const;
export const REACHED = 2;

/** How far the player is with tasks that open day by day. Their ids are unique over both editions. */
export class CenbotresModel {
  static get instance(): CenbotresModel {
    return ModulesUtil.getInstance(CenbotresModel);
  }

  private readonly tasks = new Map<number, TaskState>();
  private readonly awards = new Map<number, AwardState>();
  private readonly points = new Map<number, number>();

  /** The points that were collected in an edition. */
  activeOf(func: number): number {
    return this.points.get(func) ?? 0;
  }

  update(func: number, points: number, tasks: readonly TaskState[], awards: readonly AwardState[]): void {
    // States are merged by id: a message with only the changed tasks leaves the others as they
    // were. The points are replaced.
    for (const state of tasks) this.tasks.set(state[0], state);
    for (const state of awards) this.awards.set(state[0], state);
    this.points.set(func, points);
    this.checkActivityRP();
    GlobalData.dispatcher.event("CENBOTRES_EVENT_AWARDUPDATE");
  }

  getTask(taskId: number): TaskState | null {
    return this.tasks.get(taskId) ?? null;
  }

  isTaken(taskId: number): boolean {
    // An award that isn't known counts as not taken, just like state 0.
    return (this.awards.get(taskId)?.[1] ?? 0) > 0;
  }

  isDue({ id, day }: DayTask): boolean {
    // Three conditions: the day is open, the task is reached, and its award hasn't been taken. Red
    // points and milestone claims both rest on this.
    return day <= PlayerModel.instance.openDay && this.getTask(id)?.[1] === REACHED && !this.isTaken(id);
  }

  rowsOf(func: number, day: number): readonly DayTask[] {
    // Day 0 stands for the milestones of all days, higher numbers for the tasks of one day.
    return CenboSevendayCfg.instance.getArrByTypeDay(func, day) ?? [];
  }

  daysOf(func: number): readonly number[] {
    // Leaves out the milestones of day 0. Rows with days 2, 0, 1, 2 give [1, 2].
    const days = CenboSevendayCfg.instance.cfgs.filter((row) => row.func === func && row.day > 0).map(({ day }) => day);
    return [...new Set(days)].sort((a, b) => a - b);
  }

  /** How many of a day's tasks are done. */
  doneOn(func: number, day: number): number {
    // Goes by the task state alone, so claiming a reward doesn't lower the number.
    return this.rowsOf(func, day).filter(({ id }) => this.getTask(id)?.[1] === REACHED).length;
  }

  hasDue(func: number, day: number): boolean {
    return this.rowsOf(func, day).some((row) => this.isDue(row));
  }

  private checkActivityRP(): void {
    for (const func of EVENTS) {
      // daysOf leaves out day 0, so it is added here for the milestones to light the red point
      // too.
      const isLit = [0, ...this.daysOf(func)].some((day) => this.hasDue(func, day));
      RedPointCtrl.instance.setRPProperty(`cenbotresRP${func}`, isLit);
    }
  }
}
