import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What monsters are worth in a fight. */
export class MonsterCfg {
  static get instance(): MonsterCfg {
    return accessor(MonsterCfg);
  }

  getCfgById(id: number): RowOf<"monster"> | null {
    return DataCfg.getCfgById("monster", id);
  }

  /** Whether its drops lie in a coffin first. */
  checkMonsterShowCoffin(id: number): boolean {
    return this.getCfgById(id)?.coffin === 1;
  }
}
