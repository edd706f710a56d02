/*
 * Passes on the complete first_kill table as a list in table order, without filtering or copying
 * here.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class FirstKillCfg {
  static get instance(): FirstKillCfg {
    return accessor(FirstKillCfg);
  }

  getCfgs(): readonly RowOf<"first_kill">[] {
    return DataCfg.rows("first_kill");
  }
}
