/*
 * Finds rune recipes, either one by its id or a whole mClass at once.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type RuneRecipe = RowOf<"rune_compose">;

/** What runes can be forged of, by their class and their colour. */
export class runeComposeCfg {
  static get instance(): runeComposeCfg {
    return accessor(runeComposeCfg);
  }

  getCfg(id: number): RuneRecipe | null {
    return DataCfg.getCfgById("rune_compose", id);
  }

  /**
   * Keyed by sClass and grouped anew at each call; an mClass without recipes gives an empty map.
   */
  getType(mClass: number): Map<number, RuneRecipe[]> {
    return groupBy(
      DataCfg.rows("rune_compose").filter((row) => row.mClass === mClass),
      ({ sClass }) => sClass,
    );
  }
}
