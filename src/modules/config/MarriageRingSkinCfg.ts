import type { RowOf } from "../../../content/table";
import { indexBy, nestBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { SkinsByItem } from "./SkinsByItem";

type Skin = RowOf<"marriage_ring_skin">;

const ATTRS = 22010;

/** The skins of the wedding ring. */
export class MarriageRingSkinCfg extends SkinsByItem<Skin> {
  static get instance(): MarriageRingSkinCfg {
    return accessor(MarriageRingSkinCfg);
  }

  readonly huanhuaAttrIndices = BlendCfg.instance.getIntParam(ATTRS) ?? [];
  protected readonly skins = indexBy(DataCfg.rows("marriage_ring_skin"), (row) => row.showId);
  private readonly levels = nestBy(
    DataCfg.rows("marriage_ring_skin"),
    (row) => row.showId,
    (row) => row.level,
  );

  getSkinCfgs(): ReadonlyMap<number, ReadonlyMap<number, Skin>> {
    return this.levels;
  }

  getGroupList(): number[] {
    return [...new Set(DataCfg.rows("marriage_ring_skin").map(({ group }) => group))];
  }

  getHuanhuaCfgByIdAndLev(showId: number, level: number): Skin | undefined {
    return this.levels.get(showId)?.get(level);
  }

  protected itemOf(row: Skin): number | undefined {
    return row.items[0];
  }

  protected qualityOf(row: Skin): number {
    return row.quality;
  }
}
