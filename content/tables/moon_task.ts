/*
 * Each row joins a deed and how much of it is needed to an award and a jump, found by id.
 */
import { num, pairs, table, text } from "../table";

/** The tasks of a festival. */
const t = table(
  "moon_task",
  { key: ["id"] },
  {
    id: num(),
    text: text(),
    deed: text(),
    need: num(),
    jump: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    moon_task: typeof t;
  }
}
