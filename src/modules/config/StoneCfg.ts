import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Gem = RowOf<"stone">;
type Master = RowOf<"stone_master">;

/** Gems as the pits of equipment see them, and their master. */
export class StoneCfg {
  static get instance(): StoneCfg {
    return accessor(StoneCfg);
  }

  readonly stoneMaxLv = Math.max(0, ...DataCfg.rows("stone").map(({ level }) => level));
  readonly maxLv = Math.max(0, ...DataCfg.rows("stone_master").map(({ level }) => level));

  getCfgById(gemId: number): Gem | null {
    return DataCfg.getCfgById("stone", gemId);
  }

  /** What a gem turns into when it rises. */
  nextOf(gemId: number): Gem | null {
    const gem = this.getCfgById(gemId);
    return DataCfg.rows("stone").find(({ type, level }) => type === gem?.type && level === gem.level + 1) ?? null;
  }

  getUpStoneByLev(masterLevel: number): Master | null {
    return DataCfg.getCfgById("stone_master", masterLevel);
  }

  /** At the last level what it has taken to get there. */
  sumNeededAt(masterLevel: number): number {
    return this.getUpStoneByLev(Math.min(masterLevel, this.maxLv - 1))?.sum ?? 0;
  }
}
