/*
 * Looks up a single recharge row by its index; callers have to be ready for null.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What can be bought for money. */
export class RechargeCfg {
  static get instance(): RechargeCfg {
    return accessor(RechargeCfg);
  }

  getRecharCfgByIndex(index: number): RowOf<"recharge"> | null {
    return DataCfg.getCfgById("recharge", index);
  }
}
