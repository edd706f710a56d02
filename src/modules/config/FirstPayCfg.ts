/*
 * Fetches the first_pay row whose key is the given tier, directly from the table on each call.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class FirstPayCfg {
  static get instance(): FirstPayCfg {
    return accessor(FirstPayCfg);
  }

  getCfgById(tier: number): RowOf<"first_pay"> | null {
    return DataCfg.getCfgById("first_pay", tier);
  }
}
