/*
 * Fetches the "item_smelt" row whose id is the furnace level, and a caller has to deal with null.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The furnace that smelts equipment. */
export class ItemSmeltCfg {
  static get instance(): ItemSmeltCfg {
    return accessor(ItemSmeltCfg);
  }

  getItemCfgByLevel(level: number): RowOf<"item_smelt"> | null {
    return DataCfg.getCfgById("item_smelt", level);
  }
}
