/*
 * Declares a table keyed by grade, in which each row sets a needed amount against its rewards.
 */
import { num, pairs, table } from "../table";

/** What happy points bring. */
const t = table("happy_grade", { key: ["grade"] }, { grade: num(2), need: num(3), rewards: pairs(4) });
export default t;

declare module "../table" {
  interface Tables {
    happy_grade: typeof t;
  }
}
