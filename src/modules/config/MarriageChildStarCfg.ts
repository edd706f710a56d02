/*
 * Groups the star rows by childId for the plain lookups and by showId for the appearance lookups.
 * The second map holds wrapped rows that also answer to `fighting`.
 */
import type { RowOf } from "../../../content/table";
import { ascending, groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Star = RowOf<"marriage_child_star">;

/** Appearance views call a child's fight value `fighting`. */
type Appearance = Star & { readonly fighting: number };

/** The children of a marriage by their stars. */
export class MarriageChildStarCfg {
  static get instance(): MarriageChildStarCfg {
    return accessor(MarriageChildStarCfg);
  }

  private readonly children = groupBy(DataCfg.rows("marriage_child_star"), (row) => row.childId);
  /**
   * Each wrapper has the table row as its prototype, so columns are read through it and the row
   * stays untouched. Only `fighting` is an own property, so spreading a wrapper would lose the
   * other columns.
   */
  private readonly appearances = groupBy(
    DataCfg.rows("marriage_child_star").map(
      (row): Appearance => Object.create(row, { fighting: { value: row.fight, enumerable: true } }),
    ),
    (row) => row.showId,
  );

  getCfgById(childId: number, star: number): Star | undefined {
    return this.children.get(childId)?.find((row) => row.star === star);
  }

  getCfgsById(childId: number): Star[] | undefined {
    return this.children.get(childId);
  }

  /**
   * Groups come in order of first appearance, so 2, 1, 2 gives [2, 1].
   */
  getGroupList(): number[] {
    return [...new Set(DataCfg.rows("marriage_child_star").map(({ group }) => group))];
  }

  getIds(): number[] {
    return ascending(this.children.keys());
  }

  getHuanhuaCfgByIdAndLev(showId: number, star: number): Appearance | undefined {
    return this.appearances.get(showId)?.find((row) => row.star === star);
  }
}
