/*
 * Looks up a refining row by its level in the shared DataCfg tables; the result is typed null for
 * none.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The master of refining. */
export class XiLianRiseCfg {
  static get instance(): XiLianRiseCfg {
    return accessor(XiLianRiseCfg);
  }

  getCfgByLv(level: number): RowOf<"xilian_rise"> | null {
    return DataCfg.getCfgById("xilian_rise", level);
  }
}
