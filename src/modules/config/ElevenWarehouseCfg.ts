import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type SetLevel = RowOf<"eleven_warehouse">;

/** The levels of all sets of appearances. */
export class ElevenWarehouseCfg {
  static get instance(): ElevenWarehouseCfg {
    return accessor(ElevenWarehouseCfg);
  }

  private readonly bySet = groupBy(DataCfg.rows("eleven_warehouse"), (row) => row.Id);
  private readonly byType = groupBy(DataCfg.rows("eleven_warehouse"), (row) => row.uiType);

  getCfgByKeyId(keyId: number): SetLevel | null {
    return DataCfg.getCfgById("eleven_warehouse", keyId);
  }

  /** All levels of a set. */
  getCfgByID(setId: number): readonly SetLevel[] {
    return this.bySet.get(setId) ?? [];
  }

  getCfgByType(uiType: number): readonly SetLevel[] {
    return this.byType.get(uiType) ?? [];
  }

  /** The sets of a window in the order of their first levels. */
  getSetIds(uiType: number): number[] {
    return [...new Set(this.getCfgByType(uiType).map(({ Id }) => Id))];
  }
}
