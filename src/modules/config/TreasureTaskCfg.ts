/*
 * Divides the task table once, by `deed`, into rewards sorted by id and tasks in table order.
 * Callers get the stored lists themselves, to read only.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type TreasureTask = RowOf<"treasure_task">;

/** What treasure hunters work towards. */
export class TreasureTaskCfg {
  static get instance(): TreasureTaskCfg {
    return accessor(TreasureTaskCfg);
  }

  private readonly rows = DataCfg.rows("treasure_task");
  /**
   * Sorts the new array that `filter` returns, so `rows` keeps its order.
   */
  private readonly rewards = this.rows.filter(({ deed }) => deed === "").sort((a, b) => a.id - b.id);
  private readonly tasks = this.rows.filter(({ deed }) => deed !== "");

  /** In the order in which they are claimed. */
  getRewardList(): readonly TreasureTask[] {
    return this.rewards;
  }

  getTaskList(): readonly TreasureTask[] {
    return this.tasks;
  }
}
