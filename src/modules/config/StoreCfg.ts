/*
 * Lists wares by type and then by child type, from groups built once at construction; a single
 * ware is looked up in `DataCfg` by its id.
 */
import type { RowOf } from "../../../content/table";
import { ascending, groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Ware = RowOf<"mall">;

/** What the shops sell. */
export class StoreCfg {
  static get instance(): StoreCfg {
    return accessor(StoreCfg);
  }

  private readonly byType = groupBy(DataCfg.rows("mall"), (row) => row.type);

  /** Takes the id of the ware, not of the item. */
  getCfgByitemId(mallId: number): Ware | null {
    return DataCfg.getCfgById("mall", mallId);
  }

  getTypeStoreCfgMallType(): number[] {
    return [...this.byType.keys()];
  }

  getChildMallTypeListByType(type: number): number[] {
    // The set drops repeated child types, and an unknown type makes it empty, so the result is an
    // empty list.
    return ascending(new Set(this.byType.get(type)?.map((row) => row.child)));
  }

  getTypeStoreCfgByChildType(type: number, childType: number): Ware[] {
    return this.byType.get(type)?.filter((row) => row.child === childType) ?? [];
  }
}
