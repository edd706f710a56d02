import { num, pairs, table } from "../table";

/** Bosses that everybody meets alone, by level. */
const t = table(
  "scene_copy_single_boss",
  { shape: "list" },
  { era: num(4), needLevel: num(5), rewards: pairs(6), needsMonthPass: num(8) },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_single_boss: typeof t;
  }
}
