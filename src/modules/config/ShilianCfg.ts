import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The daily copies by difficulty, which counts from 1. */
export class ShilianCfg {
  static get instance(): ShilianCfg {
    return accessor(ShilianCfg);
  }

  getCfgByLv(difficulty: number): RowOf<"shilian"> | null {
    return DataCfg.getCfgById("shilian", difficulty);
  }
}
