/*
 * Describes tasks by `id` alone; `cycle` and `round` are no part of the key, so ids must differ
 * across rounds.
 */
import { num, pairs, table, text } from "../table";

const t = table(
  "carnival_task",
  { key: ["id"] },
  {
    id: num(),
    cycle: num(),
    isFresh: num(),
    round: num(),
    text: text(),
    deed: text(),
    need: num(),
    rewards: pairs(),
    jump: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    carnival_task: typeof t;
  }
}
