/*
 * Gives access to the guide rows, either as the whole list in table order or one at a time by id.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type GuideRow = RowOf<"guide">;

export class GuideCfg {
  static get instance(): GuideCfg {
    return accessor(GuideCfg);
  }

  get cfgs(): readonly GuideRow[] {
    return DataCfg.rows("guide");
  }

  getCfgById(id: number): GuideRow | null {
    return DataCfg.getCfgById("guide", id);
  }
}
