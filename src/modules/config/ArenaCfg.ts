import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What the ranks of the arena bring. */
export class ArenaCfg {
  static get instance(): ArenaCfg {
    return accessor(ArenaCfg);
  }

  /** Nothing for ranks outside the table: their holders aren't ranked. */
  getCfgByRank(rank: number): RowOf<"arena"> | null {
    return DataCfg.rows("arena").find(({ first, last }) => first <= rank && rank <= last) ?? null;
  }
}
