import { num, pairs, table } from "../table";

/** What a day's kills bring, grade after grade, by the level of rebirth: of minor monsters (0) and of bosses (1). */
const t = table(
  "daily_demon",
  { key: ["era", "grade", "kind"] },
  { era: num(), grade: num(), kind: num(), need: num(3), rewards: pairs(4) },
);
export default t;

declare module "../table" {
  interface Tables {
    daily_demon: typeof t;
  }
}
