/*
 * Groups the "marriage_child_skin" rows twice when an instance is built, by ID and by showId.
 * Level lookups then scan one group, and the two id lists are the sorted keys of the maps.
 */
import type { RowOf } from "../../../content/table";
import { ascending, groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Skin = RowOf<"marriage_child_skin">;

/** The skins of children, by skin and by what they show. */
export class MarriageChildSkinCfg {
  static get instance(): MarriageChildSkinCfg {
    return accessor(MarriageChildSkinCfg);
  }

  private readonly skins = groupBy(DataCfg.rows("marriage_child_skin"), (row) => row.ID);
  private readonly shown = groupBy(DataCfg.rows("marriage_child_skin"), (row) => row.showId);

  getHuanhuaCfgByIdAndLev(id: number, level: number): Skin | undefined {
    return this.skins.get(id)?.find((row) => row.level === level);
  }

  /**
   * This is the list held in the map and not a copy, so sorting it would change what later calls
   * see.
   */
  getCfgsById(id: number): Skin[] | undefined {
    return this.skins.get(id);
  }

  getCfgByShowid(showId: number, level: number): Skin | undefined {
    return this.shown.get(showId)?.find((row) => row.level === level);
  }

  getCfgsByShowid(showId: number): Skin[] | undefined {
    return this.shown.get(showId);
  }

  getShowids(): number[] {
    return ascending(this.shown.keys());
  }

  getIds(): number[] {
    return ascending(this.skins.keys());
  }
}
