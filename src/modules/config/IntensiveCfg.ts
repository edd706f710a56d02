/*
 * Looks up rows in two tables, "intensive" by part and level together and "intensive_master" by
 * level alone. Nothing is kept here, and either lookup can answer null.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Strengthening by parts of the body, and its masters. */
export class IntensiveCfg {
  static get instance(): IntensiveCfg {
    return accessor(IntensiveCfg);
  }

  getCfgByPart(part: number, level: number): RowOf<"intensive"> | null {
    return DataCfg.getCfgByKeys("intensive", part, level);
  }

  getCfgBy_DASHI_Lev(level: number): RowOf<"intensive_master"> | null {
    return DataCfg.getCfgById("intensive_master", level);
  }
}
