/*
 * Looks up the row of a wheel and round and works out its draw prices from the first cost entry
 * and a percentage by number of draws.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

const TEN = 10;

/** What the rounds of the wheels cost. */
export class DrawTurnCfg {
  static get instance(): DrawTurnCfg {
    return accessor(DrawTurnCfg);
  }

  getCfg(turnId: number, roundId: number): RowOf<"draw_turn"> | null {
    return DataCfg.getCfgByKeys("draw_turn", turnId, roundId);
  }

  /** The price of one draw, and of ten at once. */
  getCost(turnId: number, roundId: number) {
    const { costItem = [], drawDiscount = [] } = this.getCfg(turnId, roundId) ?? {};
    const [[item, price] = [0, 0]] = costItem;
    // Without an entry for exactly this number of draws the full 100 percent is paid.
    const percentFor = (draws: number): number => drawDiscount.findLast(([count]) => count === draws)?.[1] ?? 100;
    return {
      oneItem: item,
      oneCount: Math.floor((price * percentFor(1)) / 100),
      tenItem: item,
      tenCount: Math.floor((price * percentFor(TEN)) / TEN),
    };
  }
}
