/*
 * Reads the acient_tomb table by floor; a floor without a row has monster 0 and no rewards.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The tower that a team climbs. */
export class AcientTombCfg {
  static get instance(): AcientTombCfg {
    return accessor(AcientTombCfg);
  }

  /**
   * Counts rows, so it equals the top floor only while floors run from 1 without gaps.
   */
  readonly maxLevel = DataCfg.rows("acient_tomb").length;

  getMonsterShow(floor: number): number {
    return DataCfg.getCfgById("acient_tomb", floor)?.monster ?? 0;
  }

  getLevelReward(floor: number): RowOf<"acient_tomb">["rewards"] {
    return DataCfg.getCfgById("acient_tomb", floor)?.rewards ?? [];
  }
}
