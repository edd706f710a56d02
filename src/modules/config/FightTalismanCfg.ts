/*
 * Collects the fight talisman rows that belong to one funcId, scanning the table anew on each
 * call.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What the fight talismans offer. */
export class FightTalismanCfg {
  static get instance(): FightTalismanCfg {
    return accessor(FightTalismanCfg);
  }

  /**
   * Keeps table order, and gives an empty array when no row matches.
   */
  getopen(funcId: number): RowOf<"fight_talisman">[] {
    return DataCfg.rows("fight_talisman").filter((row) => row.funcId === funcId);
  }
}
