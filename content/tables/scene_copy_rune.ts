/*
 * Declares a list-shaped table keyed by level and adds its inferred type to the shared Tables
 * interface.
 */
import { num, pairs, table } from "../table";

/** The floors of the rune tower. */
const t = table(
  "scene_copy_rune",
  { key: ["level"], shape: "list" },
  { level: num(1), recommended: num(11), crushAt: num(12), rewards: pairs(), bigReward: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_rune: typeof t;
  }
}
