/*
 * Declares a table keyed by id alone, so several rows may share a type, and merges its inferred
 * type into Tables.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "sprint_rank_task",
  { key: ["id"] },
  { id: num(0), type: num(1), name: text(5), target: ints(6), rewards: pairs(7) },
);
export default t;

declare module "../table" {
  interface Tables {
    sprint_rank_task: typeof t;
  }
}
