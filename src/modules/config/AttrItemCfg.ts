import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What the attribute ids mean and how their values are written. */
export class AttrItemCfg {
  static get instance(): AttrItemCfg {
    return accessor(AttrItemCfg);
  }

  getCfgById(id: number): RowOf<"attr_item"> | null {
    return DataCfg.getCfgById("attr_item", id);
  }
}
