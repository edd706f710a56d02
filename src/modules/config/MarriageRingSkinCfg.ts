/*
 * Keeps two views of "marriage_ring_skin", both keyed by showId: one row per skin for the parent
 * class, and the rows of each skin by level. The attribute ids come from a BlendCfg parameter, or
 * are an empty list when it has none.
 */
import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { indexBy, nestBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { SkinTable } from "./SkinTable";

type Skin = RowOf<"marriage_ring_skin">;

const ATTRS = 22010;

/** The skins of the wedding ring. */
export class MarriageRingSkinCfg extends SkinTable<Skin> {
  static get instance(): MarriageRingSkinCfg {
    return accessor(MarriageRingSkinCfg);
  }

  readonly huanhuaAttrIndices = BlendCfg.instance.getIntParam(ATTRS) ?? [];
  /** The last level costs nothing any more, and knows no item. */
  protected readonly skins = indexBy(
    DataCfg.rows("marriage_ring_skin").filter(({ items }) => items.length > 0),
    (row) => row.showId,
  );
  /**
   * Rows without items stay in here, so the last level can still be looked up.
   */
  private readonly levels = nestBy(
    DataCfg.rows("marriage_ring_skin"),
    (row) => row.showId,
    (row) => row.level,
  );

  getSkinCfgs(): ReadonlyMap<number, ReadonlyMap<number, Skin>> {
    return this.levels;
  }

  getHuanhuaCfgByIdAndLev(showId: number, level: number): Skin | null {
    return this.levels.get(showId)?.get(level) ?? null;
  }

  /** Each row says all that its level gives. */
  override getSkinAttr(row: Skin | null | undefined): AttrPair[] {
    // The list is new but its pairs are shared with the row; no row gives an empty list.
    return [...(row?.attrs ?? [])];
  }
}
