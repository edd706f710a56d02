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

  /** The tasks of the table follow each other. */
  comesBefore(id: string, other: string): boolean {
    const ids = DataCfg.rows("task").map((row) => row.id);
    return ids.includes(id) && ids.indexOf(id) < ids.indexOf(other);
  }

  /** The last task of the table comes back every day. */
  isDaily(id: string): boolean {
    return DataCfg.rows("task").at(-1)?.id === id;
  }
}
