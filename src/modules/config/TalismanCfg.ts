import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Refine = RowOf<"amulet_refine">;

/** Amulets: how each is refined, and how all of them rise. */
export class TalismanCfg {
  static get instance(): TalismanCfg {
    return accessor(TalismanCfg);
  }

  private readonly byQuality = groupBy(
    DataCfg.rows("amulet_refine").filter(({ level }) => level === 0),
    (row) => row.quality,
  );

  getRiseCfgByLevel(level: number): RowOf<"amulet_rise"> | null {
    return DataCfg.getCfgById("amulet_rise", level);
  }

  /** The unrefined amulets of a quality. */
  getCfgByQuality(quality: number): Refine[] | undefined {
    return this.byQuality.get(quality);
  }

  getCfgByIdLevel(id: number, level: number): Refine | null {
    return DataCfg.getCfgByKeys("amulet_refine", id, level);
  }
}
