/*
 * Reads gifts and boxes of the draws straight from DataCfg, without indexes of its own. Lists are
 * filtered or mapped anew on each call and keep the table's order; single rows are looked up by
 * id.
 */
import type { RowOf } from "../../../content/table";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

export type DrawGift = RowOf<"draw_gift">;
export type SpaceGift = RowOf<"space_gift">;

/** What the counters of the card draw bring. */
export const DrawGiftCfg = accessorOf(
  class {
    getGiftArray(type: number): readonly DrawGift[] {
      // An unknown type gives an empty list, so callers need no check for undefined.
      return DataCfg.rows("draw_gift").filter((row) => row.type === type);
    }
  },
);

/** What draws for spirits unlock. */
export const SpaceGiftCfg = accessorOf(
  class {
    getPools(page: number): readonly SpaceGift[] {
      return DataCfg.rows("space_gift").filter(({ type }) => type === page);
    }

    getConfig(id: number): SpaceGift | null {
      return DataCfg.getCfgById("space_gift", id);
    }
  },
);

/** The boxes of the card draw. */
export const DrawBoxCfg = accessorOf(
  class {
    getIds(): readonly number[] {
      return DataCfg.rows("draw_box").map(({ id }) => id);
    }

    getConfig(id: number): RowOf<"draw_box"> | null {
      return DataCfg.getCfgById("draw_box", id);
    }
  },
);
