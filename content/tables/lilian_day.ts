/*
 * Declares rewards keyed by id alone; era, grade and need are ordinary columns beside it.
 */
import { num, pairs, table } from "../table";

const t = table(
  "lilian_day",
  { key: ["id"] },
  { id: num(0), era: num(1), grade: num(2), need: num(3), rewards: pairs(4) },
);
export default t;

declare module "../table" {
  interface Tables {
    lilian_day: typeof t;
  }
}
