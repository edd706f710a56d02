/*
 * Serves two kinds of rows from one table, so an id is matched together with its kind and never
 * alone.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Row = RowOf<"retrieve">;
const [ACTIVITIES, EXERCISES] = [1, 2];

/** What can be fetched back. */
export class RetrieveCfg {
  static get instance(): RetrieveCfg {
    return accessor(RetrieveCfg);
  }

  getResCfgById(id: number): Row | undefined {
    return this.get(ACTIVITIES, id);
  }

  getLilianCfgById(id: number): Row | undefined {
    return this.get(EXERCISES, id);
  }

  /**
   * Scans in table order and stops at the first match; undefined when no row has both values.
   */
  get(kind: number, id: number): Row | undefined {
    return DataCfg.rows("retrieve").find((row) => row.kind === kind && row.id === id);
  }
}
