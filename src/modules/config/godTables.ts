/*
 * Finds the row of a god by its grade, and the tasks that belong to the same grade.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The five ancient gods. */
export class GuShenCfg {
  static get instance(): GuShenCfg {
    return accessor(GuShenCfg);
  }

  getCfgBytype(grade: number): RowOf<"gushen"> | null {
    return DataCfg.getCfgById("gushen", grade);
  }
}

/** What they ask for. */
export class GuShenTaskCfg {
  static get instance(): GuShenTaskCfg {
    return accessor(GuShenTaskCfg);
  }

  /**
   * Several rows can share a grade; one without tasks gives an empty array, not null.
   */
  getCfgBytype(grade: number): RowOf<"gushen_task">[] {
    return DataCfg.rows("gushen_task").filter((row) => row.grade === grade);
  }
}
