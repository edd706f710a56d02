/*
 * Sorts the tasks of an activity by showID: above 0 marks a main task, the rest are ordinary ones.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Task = RowOf<"operation_set">;

/** The tasks of timed activities; some days have a main task. */
export class OperationSetCfg {
  static get instance(): OperationSetCfg {
    return accessor(OperationSetCfg);
  }

  getTaskList(funcID: number, day: number): Task[] | undefined {
    const tasks = this.tasksOf(funcID).filter((task) => task.day === day);
    // Undefined means the day has no tasks, while a day with only a main task gives an empty list.
    return tasks.length > 0 ? tasks.filter((task) => task.showID <= 0) : undefined;
  }

  getMainTask(funcID: number, day: number): Task | undefined {
    return this.tasksOf(funcID).findLast((task) => task.day === day && task.showID > 0);
  }

  /**
   * Days are counted, not rows: main tasks on days 1, 1 and 3 give 2.
   */
  getMainTaskNumber(funcID: number): number {
    const main = this.tasksOf(funcID).filter((task) => task.showID > 0);
    return new Set(main.map((task) => task.day)).size;
  }

  getOperationSetCfgById(taskID: number): Task | null {
    return DataCfg.getCfgById("operation_set", taskID);
  }

  private tasksOf(funcID: number): Task[] {
    return DataCfg.rows("operation_set").filter((task) => task.funcId === funcID);
  }
}
