import type { RowOf } from "../../../content/table";
import { EXPERIENCE } from "../player/currencies";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class OnhookIncomeCfg {
  static get instance(): OnhookIncomeCfg {
    return accessor(OnhookIncomeCfg);
  }

  getIncomeCfgByLv(level: number): RowOf<"onhook_income"> | null {
    return DataCfg.getCfgById("onhook_income", level);
  }

  /** The experience of an hour, and how much more that is than at the level before. */
  getExpInfo(level: number): readonly [itemId: number, perHour: number, more: number] | null {
    const row = this.getIncomeCfgByLv(level);
    return row && [EXPERIENCE, row.exp, row.exp - (this.getIncomeCfgByLv(level - 1)?.exp ?? 0)];
  }
}
