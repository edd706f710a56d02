/*
 * Declares tasks by id; each row names a deed, how much of it is needed and the points for it.
 */
import { ints, num, table, text } from "../table";

/** What brings happy points. */
const t = table(
  "happy_task",
  { key: ["id"] },
  { id: num(0), name: text(3), need: num(4), points: num(5), jump: ints(8), deed: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    happy_task: typeof t;
  }
}
