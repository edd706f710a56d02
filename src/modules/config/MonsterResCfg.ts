/*
 * Fetches one "monster_res" row by its id; the result can be null and has to be checked before
 * use.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** How monsters look and what they say. */
export class MonsterResCfg {
  static get instance(): MonsterResCfg {
    return accessor(MonsterResCfg);
  }

  getCfgById(id: number): RowOf<"monster_res"> | null {
    return DataCfg.getCfgById("monster_res", id);
  }
}
