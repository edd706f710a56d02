/*
 * Fetches one fairy row by its id, with null as the declared result for no row.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The kinds of escorts. */
export class FairyCfg {
  static get instance(): FairyCfg {
    return accessor(FairyCfg);
  }

  getCfgById(id: number): RowOf<"fairy"> | null {
    return DataCfg.getCfgById("fairy", id);
  }
}
