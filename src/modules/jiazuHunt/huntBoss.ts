/*
 * Finds the hunt's row by HUNT_MAP and level, then the monster by that row's occ; without a row it
 * gives null.
 */
import type { RowOf } from "../../../content/table";
import { FamilyHuntCfg } from "../config/huntTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { HUNT_MAP } from "../jiazu/params";

/** Whom a guild hunts at a level. */
export function huntBoss(level: number): RowOf<"monster_res"> | null {
  const row = FamilyHuntCfg.instance.getConfig(HUNT_MAP, level);
  return row ? MonsterResCfg.instance.getCfgById(row.occ) : null;
}
