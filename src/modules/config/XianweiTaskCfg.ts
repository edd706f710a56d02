/*
 * Looks up one prestige task by its id in DataCfg, through an instance that is made at first use.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The tasks that bring prestige. */
export class XianweiTaskCfg {
  static get instance(): XianweiTaskCfg {
    return accessor(XianweiTaskCfg);
  }

  getXianweiTaskDataById(id: number): RowOf<"position_task"> | null {
    return DataCfg.getCfgById("position_task", id);
  }
}
