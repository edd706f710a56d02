import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Jewel = RowOf<"gauntlet">;

const KIND = 1000;

/** The jewels of the gauntlet: kind × 1000 + level. */
export class GauntletCfg {
  static get instance(): GauntletCfg {
    return accessor(GauntletCfg);
  }

  getCfg(jewelId: number): Jewel | null {
    return DataCfg.getCfgById("gauntlet", jewelId);
  }

  /** What the next level costs; an empty slot is filled for the price that stands at the first level. Null at the last. */
  costOf(jewelId: number): Jewel["cost"] | null {
    const row = this.getCfg(jewelId % KIND === 0 ? jewelId + 1 : jewelId);
    return row && this.getCfg(row.id + 1) ? row.cost : null;
  }
}
