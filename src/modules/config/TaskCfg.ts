import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class TaskCfg {
  static get instance(): TaskCfg {
    return accessor(TaskCfg);
  }

  getTaskCfgById(id: string): RowOf<"task"> | null {
    return DataCfg.getCfgById("task", id);
  }

  /** The last task of the table comes back every day. */
  isDaily(id: string): boolean {
    return DataCfg.rows("task").at(-1)?.id === id;
  }
}
