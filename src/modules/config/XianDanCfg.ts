/*
 * Groups the xiandan rows once, when the shared instance is made, and serves ids by kind from that
 * grouping.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Elixirs by their kinds: first those of pills, then those of tonics. */
export class XianDanCfg {
  static get instance(): XianDanCfg {
    return accessor(XianDanCfg);
  }

  /**
   * The last two digits of an id are its kind: 203 falls under 3.
   */
  private readonly byKind = groupBy(DataCfg.rows("xiandan"), ({ id }) => id % 100);

  /**
   * Has to stand below byKind, as fields are set in order.
   */
  readonly sIds: readonly number[] = [...this.byKind.keys()].sort((a, b) => a - b);

  getIdsBySId(kind: number): number[] {
    return (this.byKind.get(kind) ?? []).map(({ id }) => id);
  }

  getCfgById(id: number): RowOf<"xiandan"> | null {
    return DataCfg.getCfgById("xiandan", id);
  }
}
