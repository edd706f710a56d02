/*
 * Narrows the shared skin table to one system. The inherited lookups work on its rows of level 0,
 * while other levels are fetched by key.
 */
import type { RowOf } from "../../../content/table";
import { DataCfg } from "./DataCfg";
import { SkinTable } from "./SkinTable";

export type Skin = RowOf<"appearance_skin">;

/** The skins of one appearance system. */
export class SkinCfg extends SkinTable<Skin> {
  protected readonly skins: ReadonlyMap<number, Skin>;

  constructor(
    /** The function of the skins. */
    private readonly system: number,
  ) {
    super();
    const rows = DataCfg.rows("appearance_skin").filter((row) => row.system === system && row.level === 0);
    // `filter` has made a new array, so sorting leaves the table's order alone; the map then keeps
    // the sorted order.
    this.skins = new Map(rows.sort((a, b) => a.sort - b.sort).map((row) => [row.showId, row]));
  }

  getHuanhuaCfgByIdAndLev(showId: number, level: number): Skin | null {
    const row = DataCfg.getCfgByKeys("appearance_skin", showId, level);
    return row?.system === this.system ? row : null;
  }
}
