/*
 * Declares tasks by id, with the same column names as happy_task except that name is text here.
 */
import { ints, num, table, text } from "../table";

const t = table(
  "lilian_task",
  { key: ["id"] },
  { id: num(0), text: text(2), need: num(3), points: num(4), jump: ints(7), deed: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    lilian_task: typeof t;
  }
}
