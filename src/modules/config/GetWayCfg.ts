/*
 * Fetches one get_way row by its id, reading the table on each call and storing nothing.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Where things can be got. */
export class GetWayCfg {
  static get instance(): GetWayCfg {
    return accessor(GetWayCfg);
  }

  getCfgById(id: number): RowOf<"get_way"> | null {
    return DataCfg.getCfgById("get_way", id);
  }
}
