/*
 * Groups the units once per instance, first by turnId and then by roundId, so that later queries
 * are map lookups instead of scans. Single units are still fetched from the table by id.
 */
import type { RowOf } from "../../../content/table";
import { ascending, groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Unit = RowOf<"draw_turn_unit">;

/** What lies on the turn-tables, by table and round. */
export class DrawTurnUnitCfg {
  static get instance(): DrawTurnUnitCfg {
    return accessor(DrawTurnUnitCfg);
  }

  private readonly turns = new Map(
    [...groupBy(DataCfg.rows("draw_turn_unit"), (row) => row.turnId)].map(([turnId, units]) => [
      turnId,
      groupBy(units, (row) => row.roundId),
    ]),
  );

  getCfgById(id: number): Unit | null {
    return DataCfg.getCfgById("draw_turn_unit", id);
  }

  /**
   * Hands out the stored array itself, so sorting or changing it would alter what later callers
   * get.
   */
  getCfg(turnId: number, roundId: number): Unit[] | undefined {
    return this.turns.get(turnId)?.get(roundId);
  }

  getRounds(turnId: number): number[] {
    return ascending(this.turns.get(turnId)?.keys() ?? []);
  }

  getTurnIds(): number[] {
    return ascending(this.turns.keys());
  }
}
