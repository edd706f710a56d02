import { MonsterCfg } from "./MonsterCfg";
import { NpcCfg } from "./NpcCfg";

/** The kind by which the role goes for a boss, or a place to gather at, by itself. */
export const bossTypeOf = (occ: number): number =>
  MonsterCfg.instance.getCfgById(occ)?.bossType ?? NpcCfg.instance.getCfgById(occ)?.kind ?? 0;
