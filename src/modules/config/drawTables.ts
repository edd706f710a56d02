/*
 * Serves pools and their contents: a pool's id leads to its units through an index that is built
 * once, while the pools of a page are filtered on each call.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What can be drawn from. */
export const DrawPoolCfg = accessorOf(
  class {
    getConfig(poolId: number): RowOf<"draw_pool"> | null {
      return DataCfg.getCfgById("draw_pool", poolId);
    }

    /** The pools that a page offers. */
    getPoolsOf(funcId: number): readonly RowOf<"draw_pool">[] {
      // A funcId of 0 or less names no page, so it gets no pools even if rows carry it.
      return DataCfg.rows("draw_pool").filter((row) => row.funcId === funcId && funcId > 0);
    }
  },
);

/** What lies in the pools. */
export const DrawUnitCfg = accessorOf(
  class {
    private readonly pools = groupBy(DataCfg.rows("draw_unit"), (row) => row.pool);

    getConfig(unitId: number): RowOf<"draw_unit"> | null {
      return DataCfg.getCfgById("draw_unit", unitId);
    }

    getPool(poolId: number): readonly RowOf<"draw_unit">[] {
      return this.pools.get(poolId) ?? [];
    }
  },
);
