import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The levels of the nine-door clan. */
export class FactionCfg {
  static get instance(): FactionCfg {
    return accessor(FactionCfg);
  }

  getCfgByLv(level: number): RowOf<"faction"> | null {
    return DataCfg.getCfgById("faction", level);
  }
}

/** What the damage of a day at the clan's boss brings. */
export class FactionBossAwardCfg {
  static get instance(): FactionBossAwardCfg {
    return accessor(FactionBossAwardCfg);
  }

  getCfgBylv(level: number): RowOf<"faction_boss_award"> | null {
    return DataCfg.getCfgById("faction_boss_award", level);
  }
}

/** The skills of the clan, each level in a row of its own. */
export class FactionSkillCfg {
  static get instance(): FactionSkillCfg {
    return accessor(FactionSkillCfg);
  }

  getCfgById(id: number): RowOf<"faction_skill"> | null {
    return DataCfg.getCfgById("faction_skill", id);
  }
}
