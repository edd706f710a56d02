import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Tip = RowOf<"tips">;

/** How the player can grow stronger. */
export class TipCfg {
  static get instance(): TipCfg {
    return accessor(TipCfg);
  }

  /** For each function whether its offer applies now; the features that make the offers add theirs. */
  static readonly offers = new Map<number, () => boolean>();

  getCfgByType(type: number): Tip | null {
    return DataCfg.getCfgById("tips", type);
  }

  /** The first offer that applies now. */
  getStrongCfg(): Tip | undefined {
    return DataCfg.rows("tips").find(({ funcId }) => TipCfg.offers.get(funcId)?.() ?? false);
  }
}
