/*
 * Finds the text of a result code in the loaded table, or in the built-in texts while that table
 * has no rows.
 */
import { configStore } from "../../base/config/ConfigStore";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { BUILT_IN } from "./errorTexts";

/** The texts of the server's result codes. */
export class ErrorCodeCfg {
  static get instance(): ErrorCodeCfg {
    return accessor(ErrorCodeCfg);
  }

  getErrorCfgById(id: number): { readonly 0: number; readonly 1: string } | null {
    if (configStore.rows("erorr_code").length > 0) return DataCfg.getCfgById("erorr_code", id);
    // The pair has the code at 0 and the text at 1, like a table row.
    const text = BUILT_IN[id];
    return text === undefined ? null : [id, text];
  }
}
