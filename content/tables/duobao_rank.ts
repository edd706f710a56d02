/*
 * Holds rewards by set, type and grade together, so a grade number may recur in another set.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "duobao_rank",
  { key: ["set", "type", "grade"] },
  { set: num(0), type: num(1), grade: num(2), rewards: pairs(6), range: ints(7) },
);
export default t;

declare module "../table" {
  interface Tables {
    duobao_rank: typeof t;
  }
}
