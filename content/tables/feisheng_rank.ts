/*
 * Declares rows that are found by type and grade together, and merges their type into Tables, so
 * that a changed column reaches typed readers.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "feisheng_rank",
  { key: ["type", "grade"] },
  {
    type: num(0),
    grade: num(4),
    score: num(5),
    rewards: pairs(6),
    exteriorId: num(9),
    funcId: num(10),
    entryKind: num(11),
    range: ints(14),
    scoreItem: num(15),
    floats: num(17),
    tip: text(18),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    feisheng_rank: typeof t;
  }
}
