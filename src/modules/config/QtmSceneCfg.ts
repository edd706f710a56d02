/*
 * Finds the units of a level by scanning qtm_monster anew on each call, and picks the boss out of
 * that same list.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Unit = RowOf<"qtm_monster">;

/** Who waits on which level behind the bronze gate. */
export class QtmSceneCfg {
  static get instance(): QtmSceneCfg {
    return accessor(QtmSceneCfg);
  }

  getMonster(id: number): Unit | null {
    return DataCfg.getCfgById("qtm_monster", id);
  }

  getMonstersByLevelId(levelId: number): readonly Unit[] {
    return DataCfg.rows("qtm_monster").filter((unit) => unit.levelId === levelId);
  }

  /**
   * Takes the first unit whose boss is 1; a level without one gives 0, which callers must not use
   * as an id.
   */
  getBossByLevelId(levelId: number): number {
    return this.getMonstersByLevelId(levelId).find(({ boss }) => boss === 1)?.id ?? 0;
  }
}
