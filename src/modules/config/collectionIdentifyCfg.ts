/*
 * Answers which items a key lists and which row an item belongs to, from two maps that are built
 * once from the same table. Appraisal levels have an index of their own.
 */
import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Appraisal = RowOf<"collection_identify">;

/** What can be appraised. */
export class collectionIdentifyCfg {
  static get instance(): collectionIdentifyCfg {
    return accessor(collectionIdentifyCfg);
  }

  /**
   * Sorts a copy, since sort would reorder the shared table rows. A Map keeps insertion order, so
   * callers go through the keys in ascending order.
   */
  private readonly ids: ReadonlyMap<number, readonly number[]> = new Map(
    [...DataCfg.rows("collection_identify")].sort((a, b) => a.key - b.key).map(({ key, items }) => [key, items]),
  );
  /**
   * An item listed in several rows belongs to the last of them.
   */
  private readonly byItem = new Map(
    DataCfg.rows("collection_identify").flatMap((row) => row.items.map((id) => [id, row] as const)),
  );

  getIds(): ReadonlyMap<number, readonly number[]> {
    return this.ids;
  }

  getCfgByItem(itemId: number): Appraisal | null {
    return this.byItem.get(itemId) ?? null;
  }
}

export class collectionIdentifyLevelCfg {
  static get instance(): collectionIdentifyLevelCfg {
    return accessor(collectionIdentifyLevelCfg);
  }

  private readonly levels = indexBy(DataCfg.rows("collection_identify_level"), ({ level }) => level);

  getCfg(level: number): RowOf<"collection_identify_level"> | null {
    return this.levels.get(level) ?? null;
  }
}
