/*
 * Declares a list-shaped table whose key is occ, not mapId or level, so several rows may share a
 * map or a level; Tables gets its type by declaration merging.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "scene_home_boss",
  { key: ["occ"], shape: "list" },
  {
    mapId: num(0),
    level: num(1),
    occ: num(3),
    costItem: pairs(6),
    era: ints(7),
    bornLev: num(8),
    lockText: text(9),
    rewards: pairs(10),
    badge: text(11),
    fight: num(12),
    npcId: num(13),
    tempRewards: pairs(16),
    vip: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_home_boss: typeof t;
  }
}
