/*
 * Finds function effects either by the full key of function and effect, or by the effect id alone.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class FunctionEffectCfg {
  static get instance(): FunctionEffectCfg {
    return accessor(FunctionEffectCfg);
  }

  /** Where the effect's own id says enough. */
  getFunctionByID(effectId: number): RowOf<"function_effect"> | null {
    // The key needs both parts, so this scans the rows; the first match in table order wins.
    return DataCfg.rows("function_effect").find(({ id }) => id === effectId) ?? null;
  }

  getFunction(funcId: number, effectId: number): RowOf<"function_effect"> | null {
    return DataCfg.getCfgByKeys("function_effect", funcId, effectId);
  }
}
