/*
 * Picks the rows of the ranking tables that belong to one server type, then narrows them by rank
 * type. Both classes filter the table anew at each call and keep nothing between calls.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type RankSign = RowOf<"rank_sign">;
export type RankTop = RowOf<"rank_top">;

/** The categories of the ranking windows. */
export class RankSignCfg {
  static get instance(): RankSignCfg {
    return accessor(RankSignCfg);
  }

  getCfgByType(serverType: number): readonly RankSign[] {
    return DataCfg.rows("rank_sign").filter((row) => row.serverType === serverType);
  }

  /**
   * The server type is matched first, so one rankType can have a different name in each; no match
   * gives an empty string.
   */
  getRankName(rankType: number, serverType: number): string {
    return this.getCfgByType(serverType).find((row) => row.rankType === rankType)?.name ?? "";
  }
}

/** The milestones of the rankings. */
export class RankTopCfg {
  static get instance(): RankTopCfg {
    return accessor(RankTopCfg);
  }

  /** By rank type, in table order. */
  getCfgByServerType(serverType: number): ReadonlyMap<number, readonly RankTop[]> {
    const rows = DataCfg.rows("rank_top").filter((row) => row.serverType === serverType);
    return groupBy(rows, ({ rankType }) => rankType);
  }
}
