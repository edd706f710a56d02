import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class OnhookIncomeCfg {
  static get instance(): OnhookIncomeCfg {
    return accessor(OnhookIncomeCfg);
  }

  getIncomeCfgByLv(level: number): RowOf<"onhook_income"> | null {
    return DataCfg.getCfgById("onhook_income", level);
  }
}
