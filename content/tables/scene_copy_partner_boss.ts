/*
 * Declares a list-shaped table whose key joins areaId and level, so the same level can recur in
 * different areas; Tables takes its type from the definition.
 */
import { num, pairs, table } from "../table";

const t = table(
  "scene_copy_partner_boss",
  { key: ["areaId", "level"], shape: "list" },
  {
    level: num(),
    group: num(),
    areaId: num(),
    bigAward: pairs(),
    recommendFighting: num(),
    mapId: num(),
    monsterId: num(),
    rewards: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_partner_boss: typeof t;
  }
}
