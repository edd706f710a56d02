/*
 * Looks up artefact rows by id and counts them. Both calls go to `DataCfg` each time, so the class
 * holds no state.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Artefact records by their ids, which count from 0. */
export class ShenqiCfg {
  static get instance(): ShenqiCfg {
    return accessor(ShenqiCfg);
  }

  get count(): number {
    return DataCfg.rows("shenqi").length;
  }

  getCfgById(id: number): RowOf<"shenqi"> | null {
    return DataCfg.getCfgById("shenqi", id);
  }
}
