/*
 * Finds level rows by aiId and level, and remembers the highest level of each aiId, gathered in
 * one pass at construction.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The levels of players, who are beings of kind 1. */
export class HumanCfg {
  static get instance(): HumanCfg {
    return accessor(HumanCfg);
  }

  private readonly maxLevels = new Map<number, number>();

  constructor() {
    for (const { aiId, level } of DataCfg.rows("human")) {
      // Comparing with the maximum so far makes the result independent of the order of rows.
      this.maxLevels.set(aiId, Math.max(level, this.maxLevels.get(aiId) ?? 0));
    }
  }

  getMaxLvByAiId(aiId: number): number {
    return this.maxLevels.get(aiId) ?? 0;
  }

  getHumanCfgByAiIdAndLv(aiId: number, level: number): RowOf<"human"> | null {
    return DataCfg.getCfgByKeys("human", aiId, level);
  }
}
